/*
 * Shows the promotions page, alone or as one of two tabs beside the ticket store. The split test
 * and the build decide which, once per opening. A link can choose the tab through the route's
 * data: that choice is applied while rendering, then the data is cleared so that later taps count.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { SplitTest } from '@/core/featureData/SplitTest';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { forwardMessagesScript, postMessagePatchScript } from '@/ui/web/pageScripts';
import { TicketStore } from '@/wallet/ticketStore/TicketStore';
import { accountPageRows } from './accountPageRows';
import { HostedPage } from './HostedPage';
import { PageTabs } from './PageTabs';

export type PromotionsParams =
  { data?: { loadPromotionsView?: boolean; ticketId?: number | string } | null } | undefined;

/**
 * The line break keeps the end of one script from running into the start of the next.
 */
const script = `${postMessagePatchScript}\n${forwardMessagesScript}`;
/**
 * A function, so the address is looked up when the page opens and not when this module is first
 * imported.
 */
const address = () => UrlRegistry.urls[isPlaystoreBuild ? 'promotionsWVLite' : 'promotionsWV'];

const PromotionsPage = ({ isShown = true }: { isShown?: boolean }) => (
  <HostedPage address={address} script={script} rows={accountPageRows} isShown={isShown} />
);

const tabs = [
  { key: 'ticketStore', title: 'Ticket Store', render: () => <TicketStore /> },
  {
    key: 'promotionsWV',
    title: 'Promotions',
    // The web page stays mounted behind the store, so it has to be told when it is covered.
    render: (isShown: boolean) => <PromotionsPage isShown={isShown} />,
  },
] as const;

type TabKey = (typeof tabs)[number]['key'];

/** `linked`: the tab that a link has asked for. */
function PromotionTabs({ linked }: { linked: TabKey | null }) {
  // With linked set, a tap on the other tab would be undone by the next render. Clearing the data
  // turns linked into null and ends that.
  const navigation = useNavigation();
  const [selected, setSelected] = useState<TabKey>(linked ?? 'ticketStore');
  // At once: the store has to be there while the link still names its pass.
  if (linked && linked !== selected) setSelected(linked);
  // A link is followed once; after that the user goes where they like.
  useEffect(() => {
    // Child effects run before this one, so what the tabs do on mounting still finds the link's
    // data.
    if (linked) navigation.setParams({ data: null } as never);
  }, [linked, navigation]);
  return (
    <PageTabs
      tabs={tabs}
      selected={selected}
      height={56}
      fontSize={15}
      onSelect={(key) => {
        // Counts taps only: a link changes the selection without coming through here, and a tap on
        // the active tab is not reported.
        if (key === 'ticketStore') Taxonomy.queue(TaxonomyEvents.TICKET_STORE.T_TICKET_STORE_CLICKED);
        setSelected(key);
      }}
    />
  );
}

/** Offers, and beside them the passes that are on sale. */
export function PromotionsWebView({ route }: StaticScreenProps<PromotionsParams>) {
  // Kept in state so that a later change of the split test cannot swap the layout under the user.
  // A Play Store build does not ask the test at all.
  const [hasStore] = useState(() => !isPlaystoreBuild && !!SplitTest.getTicketStoreAB());
  if (!hasStore) return <PromotionsPage />;
  const data = route.params?.data;
  // Data without loadPromotionsView means the store, as with a bare ticketId. No data at all means
  // no link, and the user's own tab stays.
  const linked = data?.loadPromotionsView ? 'promotionsWV' : 'ticketStore';
  return <PromotionTabs linked={data ? linked : null} />;
}
