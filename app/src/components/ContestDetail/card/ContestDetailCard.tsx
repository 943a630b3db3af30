import { Contest } from '@/core/constants/Contest';
import type { ContestRecord } from '@/core/records/contests';
import { ContestCard } from '../../Contests/contestCard/ContestCard';
import { ContestPlaceProvider, useContestPlace } from '../../Contests/contestPlace';
import type { ValidateJoin } from '../../JoinContest/joinCall';

const { JOIN_FROM, FORCE_JOIN } = Contest;

/** The ordinary card at the top of a contest's page. A join from here says that it comes from the page. */
export function ContestDetailCard({ contest }: { contest: ContestRecord }) {
  const place = useContestPlace();
  const { validateJoin } = place.actions;
  const join: ValidateJoin = (
    matchId,
    joined,
    _from,
    _force,
    { joinLabel = '', perkToBeApplied = -1 } = {},
  ) =>
    validateJoin?.(matchId, joined, JOIN_FROM.CONTEST_DETAILS, FORCE_JOIN.FALSE, {
      joinLabel,
      initPoint: 'contestDetailCard',
      perkToBeApplied,
    });
  return (
    <ContestPlaceProvider {...place} actions={{ ...place.actions, validateJoin: join }}>
      <ContestCard contest={contest} mode="page" joinOnly />
    </ContestPlaceProvider>
  );
}
