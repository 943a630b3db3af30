import { ContestCard } from '@/components/Contests/olderCards/ordinary/ContestCard';
import type { ContestRecord } from '@/core/records/contests';
import { ContestPlaceProvider, useContestPlace } from '../../Contests/contestPlace';
import { useJoinCall } from '../../Contests/useJoinCall';
import type { ValidateJoin } from '../../JoinContest/joinCall';

/** The ordinary card at the top of a contest's page. A join from here says that it comes from the page. */
export function ContestDetailCard({ contest }: { contest: ContestRecord }) {
  const place = useContestPlace();
  const joinContest = useJoinCall(contest);
  const join: ValidateJoin = (_match, _contest, _from, _force, joinData) => {
    const { joinLabel = '', perkToBeApplied = -1 } = joinData ?? {};
    joinContest(true, { joinLabel, initPoint: 'contestDetailCard', perkToBeApplied });
  };
  return (
    <ContestPlaceProvider {...place} actions={{ ...place.actions, validateJoin: join }}>
      <ContestCard contest={contest} mode="page" joinOnly />
    </ContestPlaceProvider>
  );
}
