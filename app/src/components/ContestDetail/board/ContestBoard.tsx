/*
 * Chooses the leaderboard by the contest's category and, for an ordinary contest, by the match
 * status too. Boards wrapped in RisingLeaderboard can raise the page on a drag; the table for
 * BEAT_THE_SCORE stands without that wrapper and is the one that receives teamId.
 */
import { Contest } from '@/core/constants/Contest';
import { Match } from '@/core/constants/Match';
import type { ContestRecord } from '@/core/records/contests';
import { useContestPlace } from '../../Contests/contestPlace';
import { BTELeaderboardTable } from '../../Leaderboard/expert/BTELeaderboardTable';
import { BTSLeaderboardTable } from '../score/BTSLeaderboardTable';
import { ContestDetailTabs } from './ContestDetailTabs';
import { RisingLeaderboard } from './RisingLeaderboard';

const { NORMAL, BTE, BTE_VARIABLE_ENTRY, BEAT_THE_SCORE } = Contest.CONTEST_CATEGORY;

/** Who is in, and how they rank. Until an ordinary contest has begun its prizes stand beside that. */
export function ContestBoard({ contest, teamId }: { contest: ContestRecord; teamId?: number }) {
  const { match } = useContestPlace();
  switch (contest.contestCategoryType) {
    case BTE:
    case BTE_VARIABLE_ENTRY:
      return <RisingLeaderboard contest={contest} Table={BTELeaderboardTable} />;
    case BEAT_THE_SCORE:
      return <BTSLeaderboardTable contest={contest} teamId={teamId} />;
    // When the match is not upcoming, this case leaves the switch without returning and ends at
    // the plain leaderboard below.
    case NORMAL:
      if (match?.matchStatus === Match.MATCH_STATUS.UPCOMING) return <ContestDetailTabs contest={contest} />;
  }
  return <RisingLeaderboard contest={contest} />;
}
