import type { ReactNode } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { ContestPlaceProvider, type MatchOfContests } from '../Contests/contestPlace';
import type { Milestone } from '../JoinContest/joinCall';
import { usePageActions } from './usePageActions';

type ContestPagePlaceProps = {
  matchId: number;
  match: MatchOfContests;
  milestone?: Milestone;
  children: ReactNode;
};

/** Around a contest's page: what its card knows and does. */
export function ContestPagePlace({ matchId, match, milestone, children }: ContestPagePlaceProps) {
  // A link can open a contest while the list is still another match's.
  const isListed = useAppSelector(({ contests }) => contests.list.matchId === matchId);
  const { isLBOnAllContests, lbDetails } = useAppSelector(({ contests }) => contests.list);
  const actions = usePageActions(matchId, match);
  return (
    <ContestPlaceProvider
      matchId={matchId}
      match={match}
      isLBOnAllContests={isListed && !!isLBOnAllContests}
      lbDetails={isListed ? lbDetails : undefined}
      milestone={milestone}
      actions={actions}
    >
      {children}
    </ContestPlaceProvider>
  );
}
