/*
 * Shows one leaderboard with its banner, its related leaderboards and the tabs for prizes and
 * ranks, and lets the user switch to others of the same sport. The outer component remounts the
 * page for each lbId in the route and gives the sport's leaderboards back when the screen goes.
 * Inside, useLeaderboardPage supplies the ranks, the details and the selected id; once the sport
 * is known, the page takes that sport's leaderboards into the store, which feeds the selector.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Leaderboard } from '@/core/constants/Leaderboard';
import { Screen } from '@/core/constants/Screen';
import type { LBRankEntry } from '@/core/records/leaderboards';
import type { Sport } from '@/core/records/matches';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { ScreenError } from '@/ui/common/ScreenError';
import { colors } from '@/ui/theme/LegacyTheme';
import { AssociatedLeaderboards } from './banner/AssociatedLeaderboards';
import { LBBanner } from './banner/LBBanner';
import { LBSelector } from './page/LBSelector';
import { LBTabs } from './page/LBTabs';
import { giveLeaderboardsBack, takeLeaderboardsOf } from './page/leaderboardsOfSport';
import { leaderboardWays } from './page/leaderboardWays';
import { useLeaderboardPage } from './page/useLeaderboardPage';
import { LBPrizesTab } from './ranks/LBPrizesTab';
import { LBRankList } from './ranks/LBRankList';
import { VipGate } from './ranks/VipGate';

const { BONANZA } = TaxonomyEvents;
const { BLUE } = Leaderboard.DEFAULT_SCHEME;

type Props = StaticScreenProps<{ lbId: number; initPoint?: string; sportsType?: number }>;

/** A link may ask the page that is open for another leaderboard: it starts anew then. */
export function LeaderboardPageScreen({ route }: Props) {
  const dispatch = useAppDispatch();
  // Only the cleanup does anything. It sits out here and not in the keyed page, so that a new
  // lbId, which remounts the page, doesn't give the leaderboards back.
  useEffect(() => () => void dispatch(giveLeaderboardsBack()), []);
  return <LeaderboardPage key={route.params.lbId} {...route.params} />;
}

/** Prizes over several matches: one leaderboard of the sport at a time. */
function LeaderboardPage({ lbId, initPoint, sportsType: given }: Props['route']['params']) {
  const dispatch = useAppDispatch();
  const leaderboards = useAppSelector(({ root }) => root.newLeaderboards);
  const { ranks, facts, selectedId, load, loadMore, show } = useLeaderboardPage(lbId, initPoint);
  const lbDetails = facts?.lbDetails;
  // The loaded details win; the sport from the route serves until they arrive. With neither, the
  // effect below waits and takes nothing.
  const sportsType = lbDetails?.sportsType ?? (given as Sport | undefined);
  useEffect(() => {
    if (sportsType) void dispatch(takeLeaderboardsOf(sportsType));
  }, [sportsType]);

  // Switches inside the mounted page: the route keeps its lbId, so the key stays the same and the
  // page isn't built anew. The parameter hides the page's own lbId, and the report carries the one
  // just chosen.
  const select = (lbId: number) => {
    show(lbId);
    Taxonomy.queue(BONANZA.T_SERIES_TAB_CLICKED, {
      leaderboard_id: lbId,
      initiation_point: initPoint,
      sportsType,
    });
  };
  const openBreakup = (item: LBRankEntry, isOwn: boolean) => {
    // The breakup screen is handed the whole details, so a row can't open it before they are
    // loaded.
    if (!lbDetails) return;
    NavigationService.navigate('LBScoreBreakupScreen', { lbDetails, userId: item.userId, initPoint });
    // The user's own row opens the same screen, but isn't reported.
    if (!isOwn) Taxonomy.queue(BONANZA.T_CLICK_ON_USER_DETAIL_SCORE_CARD, { item, lbId: lbDetails.lbId });
  };
  const goToLobby = () => {
    Taxonomy.queue(BONANZA.T_CLICK_ON_GO_TO_LOBBY, {
      initiation_point: initPoint,
      leaderboardId: selectedId,
      sportsType,
    });
    NavigationService.resetAndNavigate(0, Screen.MAIN_TAB_BAR);
  };

  // The error takes the place of the banner and tabs only while there are no facts at all. If a
  // later load fails, the facts on hand keep the content up; before the first answer the banner
  // and tabs are drawn with undefined details. The selector and VipGate stand outside this choice.
  // AssociatedLeaderboards is keyed by the leaderboard, so its pager starts at the first item
  // after a switch.
  return (
    <View style={styles.screen}>
      {leaderboards?.length ? (
        <LBSelector leaderboards={leaderboards} selectedId={selectedId} onSelect={select} />
      ) : null}
      {facts || !ranks.error ? (
        <>
          <LBBanner lbDetails={lbDetails} {...leaderboardWays(lbDetails, initPoint)} />
          {facts?.associatedLBs?.length ? (
            <AssociatedLeaderboards
              key={facts.lbDetails.lbId}
              leaderboards={facts.associatedLBs}
              isBlue={facts.lbDetails.defType === BLUE}
            />
          ) : null}
          <LBTabs
            lbDetails={lbDetails}
            initPoint={initPoint}
            prizes={<LBPrizesTab key="prizes" details={lbDetails} />}
            ranks={
              <LBRankList
                key="ranks"
                lbId={lbDetails?.lbId}
                ranks={ranks}
                own={facts?.userdata}
                status={lbDetails?.status}
                onOpen={openBreakup}
                onRefresh={load}
                onEndReached={loadMore}
                onLobby={goToLobby}
              />
            }
          />
        </>
      ) : (
        <ScreenError errorMessage={ranks.error} onPress={load} />
      )}
      <VipGate lbId={selectedId} initPoint={initPoint} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.bgWhite } });
