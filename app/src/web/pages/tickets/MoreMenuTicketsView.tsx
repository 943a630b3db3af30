import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SplitTest } from '@/core/featureData/SplitTest';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { TicketPassList } from './TicketPassList';
import { TicketsPage } from './TicketsPage';

const { T_TICKET_STORE_PASS_TAB_IN_MORE_MENU_CLICKED, T_TICKET_STORE_TICKETS_TAB_IN_MORE_MENU_CLICKED } =
  TaxonomyEvents.TICKET_STORE;

const tabs = [
  {
    key: 'ticket',
    title: 'Ticket',
    Page: TicketsPage,
    event: T_TICKET_STORE_TICKETS_TAB_IN_MORE_MENU_CLICKED,
  },
  { key: 'pass', title: 'Pass', Page: TicketPassList, event: T_TICKET_STORE_PASS_TAB_IN_MORE_MENU_CLICKED },
] as const;
type TabKey = (typeof tabs)[number]['key'];

/** Tickets and passes side by side. Each is built when it is first shown, and stays. */
function TicketTabs() {
  const [selected, setSelected] = useState<TabKey>('ticket');
  const [visited, setVisited] = useState<TabKey[]>(['ticket']);
  const show = (key: TabKey, event: (typeof tabs)[number]['event']) => {
    if (key === selected) return;
    Taxonomy.queue(event);
    setSelected(key);
    setVisited([...visited, key]);
  };
  return (
    <View style={styles.screen}>
      <View role="tablist" style={styles.bar}>
        {tabs.map(({ key, title, event }) => {
          const isActive = key === selected;
          return (
            <Pressable
              key={key}
              {...setTestIdPlatform(key, title)}
              role="tab"
              aria-selected={isActive}
              onPress={() => show(key, event)}
              style={[styles.tab, isActive && styles.activeTab]}
            >
              <CardText
                weight={isActive ? 'bold' : 'regular'}
                size={14}
                color={isActive ? colors.textRedDarker3 : colors.textGray}
                style={styles.label}
              >
                {title}
              </CardText>
            </Pressable>
          );
        })}
      </View>
      {tabs.map(({ key, Page }) =>
        visited.includes(key) ? (
          <View key={key} style={[styles.page, key !== selected && styles.hidden]}>
            <Page />
          </View>
        ) : null,
      )}
    </View>
  );
}

export function MoreMenuTicketsView() {
  const [hasPasses] = useState(() => !!SplitTest.getTicketStoreAB());
  return hasPasses ? <TicketTabs /> : <TicketsPage />;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgWhite },
  bar: {
    flexDirection: 'row',
    backgroundColor: colors.bgWhite,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter7,
  },
  tab: {
    flex: 1,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 4,
    borderBottomColor: 'transparent',
  },
  activeTab: { borderBottomColor: colors.bgRed },
  label: { paddingTop: 4 },
  page: { flex: 1 },
  hidden: { display: 'none' },
});
