import { Match } from '@/core/constants/Match';
import type { ContestRecord } from '@/core/records/contests';
import { isPractice } from '../../Contests/contestFacts';
import { winningsOf } from '../../MyJoinedContests/joinedTeams';

type Outcome =
  | { kind: 'won'; cash: number; ticketName?: string; goods?: string }
  /** What somebody who was in could have won. */
  | { kind: 'missed'; prize: number };

/** What a contest has brought the user, once its match has been played to the end. Not every page tells of goods. */
export function outcomeOf(
  contest: ContestRecord,
  matchStatus: number | undefined,
  withGoods = false,
): Outcome | null {
  if (matchStatus !== Match.MATCH_STATUS.COMPLETED || isPractice(contest)) return null;
  const { userJoinedTeams, isPrivate, totalPrizeAmount } = contest;
  if (!userJoinedTeams.length) {
    return isPrivate || !totalPrizeAmount ? null : { kind: 'missed', prize: totalPrizeAmount };
  }
  const { cash, ticketName } = winningsOf(userJoinedTeams);
  const goods = withGoods
    ? userJoinedTeams.findLast(({ whiteGoods }) => !!whiteGoods)?.whiteGoods
    : undefined;
  return cash > 0 || ticketName || goods ? { kind: 'won', cash, ticketName, goods } : null;
}
