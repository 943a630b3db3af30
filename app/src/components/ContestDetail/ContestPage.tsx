/*
 * Loads one contest of a match and shows it under the match's top bar, with a spinner or an error
 * in its place until there is one. The state of the match drives the page: when it begins or ends,
 * the contest is fetched again through catchUp, and at the beginning the sections are also built
 * anew. The sections are replaceable, so another page can reuse the loading and following done
 * here.
 */
import { type ComponentType, useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { DYWWinAnimation } from '@/components/Contests/olderCards/doubled/DYWWinAnimation';
import { useWinAnimation } from '@/components/Contests/olderCards/doubled/useWinAnimation';
import { Match } from '@/core/constants/Match';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { ScreenError } from '@/ui/common/ScreenError';
import { colors } from '@/ui/theme/LegacyTheme';
import { MatchTopBar } from '../Commons/matchHeader/MatchTopBar';
import { useMatchEnd, useMatchFollowed } from '../Commons/useMatchEnd';
import { shownTeam } from '../MyJoinedContests/joinedTeams';
import { ContestPagePlace } from './ContestPagePlace';
import { ContestSections } from './ContestSections';
import type { ContestPageParams } from './contestPageParams';
import { useMatchOfPage } from './useMatchOfPage';
import { useNextContest } from './useNextContest';
import { useShownContest } from './useShownContest';

export type PageSectionsProps = { contest: ContestRecord; params: ContestPageParams };

type ContestPageProps = {
  params: ContestPageParams;
  /** What the page shows of its contest. */
  Sections?: ComponentType<PageSectionsProps>;
  /** False for the newer page, which reports only how its contest was loaded. */
  reportsOpening?: boolean;
};

export function ContestPage(props: ContestPageProps) {
  const { params, Sections = ContestSections, reportsOpening = true } = props;
  const { matchId, contestId } = params;
  const { match, hasBegun } = useMatchOfPage(matchId);
  const isUpcoming = match.matchStatus === Match.MATCH_STATUS.UPCOMING;
  // Of these results the contest is tested first, so once there is one it stays on screen even if
  // a failure is set.
  const { contest, failure, retry, catchUp } = useShownContest({ ...params, isUpcoming });
  useNextContest(matchId, contestId);
  useMatchFollowed(matchId, match);
  useMatchEnd(match.matchStatus, catchUp);
  // Also runs on the first render, so a page whose match has already begun by then catches up at
  // once.
  useEffect(() => {
    if (hasBegun) catchUp();
  }, [hasBegun]);
  const win = useWinAnimation(contest, match);

  // Runs once per mount, with the status of the first render: a page opened before the match
  // reports its opening, and one that sees the match begin later reports nothing more.
  // ContestDetailsScreen keys the page by match and contest, so another contest is reported anew.
  useEffect(() => {
    const event = TaxonomyEvents.LEADERBOARD.T_CONTEST_DETAIL_LOAD;
    if (isUpcoming && reportsOpening) Taxonomy.queue(event, { matchId, contestId });
  }, []);

  // The changing key discards the state of the sections when the match begins, and the details
  // they were opened with are dropped at the same moment. A teamId in the params wins over the
  // joined team. Only a null failure means loading, so even an empty message shows the error with
  // its retry. The win picture comes last, to be drawn over the page until its animation ends.
  return (
    <View style={styles.page}>
      <MatchTopBar matchId={matchId} />
      {contest ? (
        <ContestPagePlace
          matchId={matchId}
          match={match}
          milestone={params.contestParams?.selectedMultiplierObj}
        >
          <Sections
            key={hasBegun ? 'begun' : 'opened'}
            contest={contest}
            params={{
              ...params,
              details: hasBegun ? undefined : params.details,
              // Opened for joining, the page isn't told of a team.
              teamId: params.teamId ?? shownTeam(contest.userJoinedTeams)?.userTeamId,
            }}
          />
        </ContestPagePlace>
      ) : failure === null ? (
        <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.page} />
      ) : (
        <ScreenError errorMessage={failure} onPress={retry} />
      )}
      {win.picture ? <DYWWinAnimation imageUrl={win.picture} onComplete={win.end} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.liightShadedGray } });
