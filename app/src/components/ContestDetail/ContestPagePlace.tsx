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
  const isLBOnAllContests = useAppSelector(({ contests }) => !!contests.list.isLBOnAllContests);
  const lbDetails = useAppSelector(({ contests }) => contests.list.lbDetails);
  const actions = usePageActions(matchId, match);
  return (
    <ContestPlaceProvider
      matchId={matchId}
      match={match}
      isLBOnAllContests={isLBOnAllContests}
      lbDetails={lbDetails}
      milestone={milestone}
      actions={actions}
    >
      {children}
    </ContestPlaceProvider>
  );
}
