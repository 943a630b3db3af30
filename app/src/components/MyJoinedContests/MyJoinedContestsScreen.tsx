/*
 * Shows the joined contests of one match under a top bar, or an offer of another match when the
 * route asks for it. useMatchOfPage supplies the match and whether it has begun, and the inner
 * component loads the list through useJoinedList. The match's status then picks the view: one for
 * an upcoming match, another for the rest. The marquee branch never mounts the inner component, so
 * no joined list is loaded there.
 */
import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Match } from '@/core/constants/Match';
import { Screen } from '@/core/constants/Screen';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { ScreenError } from '@/ui/common/ScreenError';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { MatchHeaderTitle } from '../Commons/matchHeader/MatchHeaderTitle';
import { MatchTopBar } from '../Commons/matchHeader/MatchTopBar';
import { useMatchEnd, useMatchFollowed } from '../Commons/useMatchEnd';
import { useMatchOfPage } from '../ContestDetail/useMatchOfPage';
import type { MatchOfContests } from '../Contests/contestPlace';
import { JoinedBeforeMatch } from './JoinedBeforeMatch';
import { JoinedContestLiveCompleted } from './JoinedContestLiveCompleted';
import { MarqueeOffer } from './marquee/MarqueeOffer';
import { useJoinedList } from './useJoinedList';

export type MyJoinedContestsParams = {
  matchId: number;
  /**
   * The view is picked from the match that useMatchOfPage returns, not from this value, which
   * travels on to the header title with the route.
   */
  matchStatus?: number;
  /** The user has nothing in this match: another one is offered. */
  isMarquee?: boolean;
};

type JoinedContestsProps = {
  matchId: number;
  match: MatchOfContests;
  hasBegun: boolean;
  hasNewerCards?: boolean;
};

function JoinedContests({ matchId, match, hasBegun, hasNewerCards }: JoinedContestsProps) {
  const { isReady, failure, retry, catchUp } = useJoinedList(matchId);
  useMatchEnd(match.matchStatus, catchUp);
  useEffect(() => {
    // This runs on mount if the match has already begun, and again when hasBegun turns true while
    // the list is open.
    if (hasBegun) catchUp();
  }, [hasBegun]);
  // Failure is asked before readiness, so a failed load shows its error and not an endless
  // spinner. Only null means no failure: an empty message still counts as one.
  if (failure !== null) return <ScreenError errorMessage={failure} onPress={retry} />;
  if (!isReady) {
    return <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.area} />;
  }
  // The status picks the view, while hasBegun only sets off the catching up. A missing status is
  // not UPCOMING either and so lands in this branch.
  if (match.matchStatus !== Match.MATCH_STATUS.UPCOMING) {
    return <JoinedContestLiveCompleted matchId={matchId} match={match} />;
  }
  return <JoinedBeforeMatch matchId={matchId} match={match} hasNewerCards={hasNewerCards} />;
}

type MyJoinedContestsScreenProps = StaticScreenProps<MyJoinedContestsParams> & { hasNewerCards?: boolean };

/** What the user has joined in one match: before it, while it runs and when it is over. */
export function MyJoinedContestsScreen({ route, hasNewerCards }: MyJoinedContestsScreenProps) {
  const { matchId, isMarquee } = route.params;
  const navigation = useNavigation();
  const { match, hasBegun } = useMatchOfPage(matchId);
  useMatchFollowed(matchId, match);

  // A layout effect sets the title before the screen is painted, so no other title flashes up
  // first.
  useLayoutEffect(() => {
    const header = Screen.LABELS.JOINED_CONTESTS_NEW;
    const testid = ['header', TestIds.Contests.matchStatus];
    navigation.setOptions({
      headerTitle: () => <MatchHeaderTitle header={header} testid={testid} state={route} />,
    });
  }, [navigation, route]);
  useEffect(() => {
    Taxonomy.queue(TaxonomyEvents.CONTESTS.T_JOINED_CONTEST_LOADED, { matchId });
  }, []);

  return (
    <View style={styles.area}>
      <MatchTopBar matchId={matchId} />
      {isMarquee ? (
        <MarqueeOffer matchId={matchId} match={match} />
      ) : (
        <JoinedContests matchId={matchId} match={match} hasBegun={hasBegun} hasNewerCards={hasNewerCards} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, backgroundColor: colors.liightShadedGray } });

/**
 * The same screen with the flag raised. It reaches only the view before the match, so the two
 * variants no longer differ once the status leaves UPCOMING.
 */
export const MyContestsScreenOldViewNewTiles = (props: StaticScreenProps<MyJoinedContestsParams>) => (
  <MyJoinedContestsScreen {...props} hasNewerCards />
);
