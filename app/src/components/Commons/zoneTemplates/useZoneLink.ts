/*
 * Gives a card the function that its presses call. A page link puts an Html modal in the store's
 * queue, a deep link goes to the manager, and the click is reported in either case.
 */
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import type { NicZoneItem } from '@/core/notifier/zoneTypes';
import { useAppDispatch } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { isTrustedPage } from '@/ui/web/trustedPage';

type ZoneLink = {
  ctatype?: number;
  text?: string;
  linktype?: number;
  linkurl?: string;
};

/** Messages come from outside: a page opens over a safe connection, or when it is the service's own. */
const mayOpen = (address: string | undefined): address is string =>
  !!address && (/^https:\/\//i.test(address.trim()) || isTrustedPage(address));

const PAGE = 1;
const DEEP_LINK = 2;

/** What a press on a card's button does. */
export function useZoneLink(item: NicZoneItem, zoneType: string) {
  const dispatch = useAppDispatch();
  // A refused address or an unknown link type opens nothing, yet the click is still reported.
  return (link: ZoneLink) => {
    const { linktype, linkurl } = link;
    if (linktype === PAGE && mayOpen(linkurl)) {
      dispatch(
        showModalWithQueue({
          modalType: ModalTypes.Html,
          priority: ModalPriority.HIGH,
          viewProps: { link: linkurl },
        }),
      );
    }
    if (linktype === DEEP_LINK) {
      // Later spreads win: fields of the link replace the two defaults, those of the item replace
      // the link's, and zoneType is fixed last.
      const asked = { landingPageURL: linkurl, source: 'NIC-Zone-Click', ...link };
      DeepLinkManager.processDeeplink({ ...asked, ...item, zoneType });
    }
    Taxonomy.queue(TaxonomyEvents.GENERIC.EDS_CLICK, { ...link, ...item, zoneType });
  };
}
