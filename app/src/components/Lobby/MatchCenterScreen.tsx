/*
 * Lays out the home screen as a column: banners at the top, the sports and their matches in the
 * space left, and the scratch card bar at the foot. The store decides what fills the middle: real
 * tabs and lists once it holds at least one sport, otherwise a skeleton or an error. Choosing a
 * sport marks its tab first and changes the store after that paint.
 */
import { startTransition, useEffect, useOptimistic } from 'react';
import { StyleSheet, View } from 'react-native';
import { getInitialMatchList } from '@/core/actions/homeActions';
import type { Sport } from '@/core/records/matches';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { afterPaint } from '@/ui/common/afterPaint';
import { ScreenError } from '@/ui/common/ScreenError';
import { colors } from '@/ui/theme/LegacyTheme';
import { HubFloatingActionBar } from '@/web/switching/HubFloatingActionBar';
import { LobbyLeaderboardCta } from './badges/LobbyLeaderboardCta';
import { SmartWinZone } from './badges/SmartWinZone';
import { LobbySkeleton } from './LobbySkeleton';
import { MatchCenterNew } from './MatchCenterNew';
import { openVendorJourney } from './openVendorJourney';
import { SportsTabsNew } from './sportsTabs/SportsTabsNew';
import { TopZoneCarousel } from './topZone/TopZoneCarousel';
import { useHubMode } from './useHubMode';
import { useSportChange } from './useSportChange';

/** Until the sports are known there is nothing to choose from; without an answer the user may ask again. */
function NoSports() {
  // Compared with `false` itself: any other value, such as one not yet set, still counts as
  // waiting and shows the skeleton.
  const hasFailed = useAppSelector(({ match }) => match.matchesLoading === false);
  const dispatch = useAppDispatch();
  if (!hasFailed) return <LobbySkeleton />;
  return (
    <ScreenError errorMessage="Something went wrong" onPress={() => void dispatch(getInitialMatchList())} />
  );
}

function SportsTabs() {
  const sportsType = useAppSelector(({ match }) => match.sportsType);
  const tabs = useAppSelector(({ match }) => match.sportsTabsInfo);
  const allHMSData = useAppSelector((state) => state.allHMSData);
  const experimentData = useAppSelector(({ root }) => root.experimentData);
  const changeSport = useSportChange();
  // The tab answers the finger first: to change all lists takes longer than a frame.
  const [shown, show] = useOptimistic(sportsType);
  // `show` holds only while this transition runs. Afterwards the tab follows `sportsType` again,
  // so if the store's sport has not changed by then, the former tab is marked once more. Without
  // the wait, the heavy change could start before the mark is painted.
  const choose = (sport: Sport, highlighted?: 'yes' | 'no') =>
    startTransition(async () => {
      show(sport);
      await afterPaint();
      changeSport(sport, highlighted);
    });
  // Sorted in a copy, since `sort` works in place and would reorder the store's own array.
  const sportsData = [...tabs]
    .sort((one, other) => one.orderNum - other.orderNum)
    .map(({ sportsType: id, displayName: label, isHighlight, highlightCnt, assetUrl }) => ({
      id,
      label,
      isHighlight,
      highlightCnt,
      assetUrl,
    }));
  return (
    <SportsTabsNew
      sportsType={shown}
      sportsData={sportsData}
      handleTabChange={choose}
      allHMSData={allHMSData}
      experimentData={experimentData}
    />
  );
}

/** The home screen: banners, sports, and the matches of the shown sport. */
export function Lobby() {
  // Selects a boolean, so the whole screen redraws when the first sports arrive but not each time
  // their details change.
  const hasSports = useAppSelector(({ match }) => match.sportsTabsInfo.length > 0);
  useHubMode();
  useEffect(() => {
    void openVendorJourney();
  }, []);
  // `matches` takes the height that the others leave. When the scratch card bar makes room for
  // itself at the end of the column, it is this part that shrinks.
  return (
    <View style={styles.screen}>
      <TopZoneCarousel />
      <View style={styles.matches}>
        {hasSports ? (
          <>
            <SportsTabs />
            <LobbyLeaderboardCta />
            <MatchCenterNew />
          </>
        ) : (
          <NoSports />
        )}
      </View>
      <View style={styles.aboveScratchCard}>
        <HubFloatingActionBar comingFrom="MatchCenter" />
      </View>
      <SmartWinZone />
    </View>
  );
}

export { Lobby as MatchCenterScreen };

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.pcMianbg },
  matches: { flex: 1 },
  /** Takes no room itself: the hub's bar floats over whatever stands at the foot. */
  aboveScratchCard: { zIndex: 9999 },
});
