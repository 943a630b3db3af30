/*
 * Gives the contest cards below it what they need from their surroundings: the match, two values
 * of the contest list in the store, and the contest actions. The actions come from
 * useContestActions, except that opening a contest goes through openContestPage.
 */
import type { ReactNode } from 'react';
import { openContestPage } from '@/components/ContestDetail/openContestPage';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { ContestPlaceProvider, type MatchOfContests } from '../contestPlace';
import { useContestActions } from '../useContestActions';

type SectionedPlaceProps = { matchId: number; match: MatchOfContests; children: ReactNode };

/** Around the screens of the newer lobby: a card leads to the contest's page in the form of the user's arm. */
export function SectionedPlace({ matchId, match, children }: SectionedPlaceProps) {
  const { getState } = useAppStore();
  const isLBOnAllContests = useAppSelector(({ contests }) => !!contests.list.isLBOnAllContests);
  const lbDetails = useAppSelector(({ contests }) => contests.list.lbDetails);
  const actions = useContestActions(matchId, match);
  return (
    <ContestPlaceProvider
      matchId={matchId}
      match={match}
      isLBOnAllContests={isLBOnAllContests}
      lbDetails={lbDetails}
      actions={{
        ...actions,
        // Stands after the spread so that it replaces any openContest that came with the actions.
        // A contest's own matchId wins, and the lobby's serves when it has none. The state is read
        // at the press and not at rendering, so the page opens by what the store holds at that
        // moment.
        openContest: ({ contestId, matchId: own = matchId }, milestone, sectionData) =>
          openContestPage(getState(), {
            matchId: own,
            contestId,
            details: true,
            sectionData,
            contestParams: milestone && { selectedMultiplierObj: milestone },
          }),
      }}
    >
      {children}
    </ContestPlaceProvider>
  );
}
