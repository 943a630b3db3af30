import { startTransition, useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { afterPaint } from '@/ui/common/afterPaint';
import { windowSize } from '@/ui/theme/windowSize';
import { CompletedMatchList, LiveMatchList } from '../matchLists/StartedMatchList';
import { UpcomingMatchList } from '../matchLists/UpcomingMatchList';
import { type MatchTab, MatchTabBar } from './MatchTabBar';

type MatchTabsProps = {
  tabData: readonly MatchTab[];
  selectedTab: number;
  handleTabChange: (index: number, isSwiped?: boolean) => void;
};

function Scene({ tab }: { tab: MatchTab['key'] }) {
  if (tab === 'live') return <LiveMatchList />;
  if (tab === 'completed') return <CompletedMatchList />;
  return <UpcomingMatchList />;
}

/** A component of its own, so that a change of tab leaves the lists alone. */
function Page({ tab, isBuilt }: { tab: MatchTab['key']; isBuilt: boolean }) {
  return <View style={styles.page}>{isBuilt ? <Scene tab={tab} /> : null}</View>;
}

/** The lists side by side. A finger turns the page, or a tab; either way the selected tab follows. */
export function MatchTabs({ tabData, selectedTab, handleTabChange }: MatchTabsProps) {
  const pager = useRef<ScrollView>(null);
  const turningTo = useRef<number | null>(null);
  const page = useRef(selectedTab);
  // The first list is on the screen before the others are built.
  const [isWhole, setWhole] = useState(false);
  useEffect(() => startTransition(() => setWhole(true)), []);

  useEffect(() => {
    if (page.current === selectedTab) return;
    page.current = selectedTab;
    turningTo.current = selectedTab;
    const place = { x: selectedTab * windowSize.width, animated: true };
    // The tab answers the finger before the page begins to turn.
    void afterPaint().then(() => pager.current?.scrollTo(place));
  }, [selectedTab]);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.x / windowSize.width;
    const reached = Math.round(position);
    if (Math.abs(position - reached) > 0.01) return;
    if (turningTo.current !== null) {
      if (reached === turningTo.current) turningTo.current = null;
    } else if (reached !== page.current) {
      page.current = reached;
      handleTabChange(reached, true);
    }
  };

  return (
    <View style={styles.area}>
      <MatchTabBar tabs={tabData} selected={selectedTab} onPress={handleTabChange} />
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        onTouchStart={() => {
          turningTo.current = null;
        }}
        style={styles.area}
      >
        {tabData.map(({ key }, index) => (
          <Page key={key} tab={key} isBuilt={isWhole || index === selectedTab} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  page: { width: windowSize.width, height: '100%' },
});
