/*
 * Fills the lobby with empty blocks until the sports are known. The heights and bar styles come
 * from the real tabs, so a change there moves the placeholder too and the page doesn't jump when
 * they appear.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';
import { MatchListSkeleton } from './matchLists/MatchListSkeleton';
import { MATCH_TAB_BAR } from './matchTabs/MatchTabBar';
import { SPORTS_TABS_HEIGHT } from './sportsTabs/SportsTabsNew';

/** Everything below the banners, in the places where it will stand. */
export function LobbySkeleton() {
  return (
    <View style={styles.area}>
      <View style={styles.sports} />
      <View style={MATCH_TAB_BAR.bar}>
        <View style={MATCH_TAB_BAR.tabs} />
      </View>
      <MatchListSkeleton />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  sports: { height: SPORTS_TABS_HEIGHT, backgroundColor: colors.bgWhite },
});
