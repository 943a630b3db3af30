/*
 * Wraps a screen's children in a contest place, with the actions of useContestActions and the
 * store's leaderboard flag, so that tiles at any depth can read them without props.
 */
import type { ReactNode } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { ContestPlaceProvider, type MatchOfContests } from '../contestPlace';
import { useContestActions } from '../useContestActions';

type ContestListPlaceProps = { matchId: number; match: MatchOfContests; children: ReactNode };

/** Around a screen with a match's contests: what their tiles know and do. */
export function ContestListPlace({ matchId, match, children }: ContestListPlaceProps) {
  // The double negation turns a flag that is not set into false.
  const isLBOnAllContests = useAppSelector(({ contests }) => !!contests.list.isLBOnAllContests);
  const actions = useContestActions(matchId, match);
  return (
    <ContestPlaceProvider
      matchId={matchId}
      match={match}
      isLBOnAllContests={isLBOnAllContests}
      actions={actions}
    >
      {children}
    </ContestPlaceProvider>
  );
}
