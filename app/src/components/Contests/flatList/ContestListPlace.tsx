/*
 * Provides the context that tiles, footer and other descendants read through useContestPlace: the
 * match, the leaderboard settings and the actions. Leaderboard values come from the store, the
 * actions from useContestActions. With newer cards the same set of actions is used, except that
 * opening a contest leads to another page.
 */
import type { ReactNode } from 'react';
import { Screen } from '@/core/constants/Screen';
import { useAppSelector } from '@/core/store/hooks';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { type ContestActions, ContestPlaceProvider, type MatchOfContests } from '../contestPlace';
import { useContestActions } from '../useContestActions';

type ContestListPlaceProps = {
  matchId: number;
  match: MatchOfContests;
  hasNewerCards?: boolean;
  children: ReactNode;
};

/**
 * Takes the match of the list first and returns the action. A contest that names no match opens
 * under the list's own: in the list of match 12, { contestId: 5 } opens contest 5 of match 12.
 */
const openNewerPage =
  (shown: number): ContestActions['openContest'] =>
  ({ contestId, matchId = shown }) =>
    NavigationService.navigate(Screen.LEADERBOARD_V2, { matchId, contestId });

/** Around a screen with a match's contests: what their tiles know and do. */
export function ContestListPlace(props: ContestListPlaceProps) {
  const { matchId, match, hasNewerCards, children } = props;
  const isLBOnAllContests = useAppSelector(({ contests }) => !!contests.list.isLBOnAllContests);
  const lbDetails = useAppSelector(({ contests }) => contests.list.lbDetails);
  const actions = useContestActions(matchId, match);
  return (
    <ContestPlaceProvider
      matchId={matchId}
      match={match}
      isLBOnAllContests={isLBOnAllContests}
      // The older tiles know only the leaderboard that their contest names.
      lbDetails={hasNewerCards ? lbDetails : undefined}
      hasNewerCards={hasNewerCards}
      actions={hasNewerCards ? { ...actions, openContest: openNewerPage(matchId) } : actions}
    >
      {children}
    </ContestPlaceProvider>
  );
}
