import { StyleSheet, View } from 'react-native';
import { TabPages } from '../../Commons/TabPages';
import { CompletedMatchList, LiveMatchList } from '../matchLists/StartedMatchList';
import { UpcomingMatchList } from '../matchLists/UpcomingMatchList';
import { type MatchTab, MatchTabBar } from './MatchTabBar';

type MatchTabsProps = {
  tabData: readonly MatchTab[];
  selectedTab: number;
  handleTabChange: (index: number) => void;
};

/** Made once: a change of tab leaves the lists alone. */
const lists: Record<MatchTab['key'], React.ReactElement> = {
  upcoming: <UpcomingMatchList key="upcoming" />,
  live: <LiveMatchList key="live" />,
  completed: <CompletedMatchList key="completed" />,
};

/** The lists side by side. A finger turns the page, or a tab shows its list at once. */
export function MatchTabs({ tabData, selectedTab, handleTabChange }: MatchTabsProps) {
  return (
    <View style={styles.area}>
      <MatchTabBar tabs={tabData} selected={selectedTab} onPress={handleTabChange} />
      <TabPages
        pages={tabData.map(({ key }) => lists[key])}
        selected={selectedTab}
        onTurn={handleTabChange}
        isAtOnce
      />
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
