import { Match } from '@/core/constants/Match';
import type { ContestRecord } from '@/core/records/contests';
import { isPractice } from '../../Contests/contestFacts';
import { hasWon, type Winnings, winningsOf } from '../../MyJoinedContests/joinedTeams';

type Outcome =
  | ({ kind: 'won' } & Winnings)
  /** What somebody who was in could have won. */
  | { kind: 'missed'; prize: number };

/** What a contest has brought the user, once its match has been played to the end. */
export function outcomeOf(contest: ContestRecord, matchStatus: number | undefined): Outcome | null {
  if (matchStatus !== Match.MATCH_STATUS.COMPLETED || isPractice(contest)) return null;
  const { userJoinedTeams, isPrivate, totalPrizeAmount } = contest;
  if (!userJoinedTeams.length) {
    return isPrivate || !totalPrizeAmount ? null : { kind: 'missed', prize: totalPrizeAmount };
  }
  const winnings = winningsOf(userJoinedTeams);
  return hasWon(winnings) ? { kind: 'won', ...winnings } : null;
}
