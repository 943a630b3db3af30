/*
 * Shows the scorecard screen: it takes the match id from the route, lets useFullScore fetch the
 * card, and hands the card to the board of its sport. Until there is a card, a spinner, a notice
 * or an error with a retry stands in its place beneath the top bar. The end of the match and a
 * regained socket connection both lead to a silent reload through catchUp.
 */
import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { MatchHeaderTitle } from '@/components/Commons/matchHeader/MatchHeaderTitle';
import { MatchTopBar } from '@/components/Commons/matchHeader/MatchTopBar';
import { useMatchEnd, useMatchFollowed } from '@/components/Commons/useMatchEnd';
import { useMatchStatus } from '@/components/Commons/useOpenedMatch';
import { Match } from '@/core/constants/Match';
import type { FullScorecard } from '@/core/records/scores';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { ScreenError } from '@/ui/common/ScreenError';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';
import { colors } from '@/ui/theme/LegacyTheme';
import { CricketScoreboard } from './CricketScoreboard';
import { NoScorecard } from './NoScorecard';
import { TeamsScoreboard } from './TeamsScoreboard';
import { useFullScore } from './useFullScore';

export type FullScoreBoardParams = { matchId: number };

const { CRICKET, KABADDI, FOOTBALL } = Match.SPORTS_TAB_ID;
/**
 * Kept outside the component so that the array stays the same one from render to render.
 */
const testid = ['Scorecard', 'match-status'];

/**
 * The time is sent from the effect's cleanup, on leaving the screen or when the match id changes,
 * which also starts a new count.
 */
function useTimeOnScreen(matchId: number) {
  useEffect(() => {
    const openedAt = Date.now();
    return () =>
      Taxonomy.queue(TaxonomyEvents.SCORE_BOARD.T_SCOREBOARD_DURATION, {
        duration: Date.now() - openedAt,
        matchId,
      });
  }, [matchId]);
}

type BoardProps = { matchId: number; card: FullScorecard; refreshing: boolean; onRefresh: () => void };

/** The card tells its own sport. */
function Board({ card, ...cricket }: BoardProps) {
  // The remaining props, the match id and the pull to refresh, go to cricket alone; the boards of
  // the other two sports do not take them.
  const { sportsType, fullScoreCard, kabaddiFullScoreboard, footballFullScoreboard } = card;
  if (sportsType === CRICKET) {
    // Without innings the list is empty but still there, so it can still be pulled.
    return <CricketScoreboard {...cricket} innings={fullScoreCard?.teamScoreInfo ?? []} />;
  }
  if (sportsType === KABADDI) return <TeamsScoreboard sport="kabaddi" board={kabaddiFullScoreboard} />;
  if (sportsType === FOOTBALL) return <TeamsScoreboard sport="football" board={footballFullScoreboard} />;
  return null;
}

/** The whole scorecard of a match that has begun. */
export function FullScoreBoard({ route }: StaticScreenProps<FullScoreBoardParams>) {
  const { matchId } = route.params;
  const navigation = useNavigation();
  const { isLoading, card, isMissing, failure, load, refreshing, refresh, catchUp } = useFullScore(matchId);
  const match = useMatchStatus(matchId);
  useMatchFollowed(matchId, match);
  useMatchEnd(match.matchStatus, catchUp);
  useSocketMessage(RECONNECTED, catchUp);
  useTimeOnScreen(matchId);

  // A layout effect sets the title before the screen is painted, so the header does not flash
  // another one first.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => <MatchHeaderTitle header="Scorecard" testid={testid} state={route} />,
    });
  }, [navigation, route]);

  // At most one of the four parts below shows, because the hook replaces its answer as a whole.
  // The failure is compared with undefined so that an empty message still brings up the error and
  // its retry.
  return (
    <View style={styles.screen}>
      <MatchTopBar matchId={matchId} />
      {isLoading ? (
        <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.waiting} />
      ) : null}
      {isMissing ? <NoScorecard /> : null}
      {failure !== undefined ? <ScreenError errorMessage={failure} onPress={load} /> : null}
      {card ? <Board matchId={matchId} card={card} refreshing={refreshing} onRefresh={refresh} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgGrayLighter7 },
  waiting: { flex: 1 },
});
