/*
 * Chooses the content of the first tab by the contest's category and, for a contest against a
 * mark, by whether the match is still to come.
 */
import { PrizeStructure } from '@/appModals/prizes/PrizeStructure';
import { useContestPlace } from '@/components/Contests/contestPlace';
import { Contest } from '@/core/constants/Contest';
import type { ContestRecord } from '@/core/records/contests';
import { YourInformation } from './score/YourInformation';
import { YourPerformance } from './score/YourPerformance';

type FirstTabProps = { contest: ContestRecord; teamId?: number; isUpcoming: boolean };

/** What can be won; against a mark of one's own, how one's teams do. */
export function FirstTab({ contest, teamId, isUpcoming }: FirstTabProps) {
  const { match } = useContestPlace();
  // Every other category ends here, before and after the start, so isUpcoming and teamId matter
  // only below.
  if (contest.contestCategoryType !== Contest.CONTEST_CATEGORY.BEAT_THE_SCORE) {
    return <PrizeStructure contest={contest} match={match} />;
  }
  // With no known match isUpcoming is false, which leads to the performance view.
  return isUpcoming ? (
    <YourInformation contest={contest} />
  ) : (
    <YourPerformance contest={contest} teamId={teamId} />
  );
}
