import { Match } from '@/core/constants/Match';
import { Message } from '@/core/constants/Message';
import { rupeesRounded } from '@/core/helpers/money';
import type { JoinedTeamEntry } from '@/core/records/contests';
import type { MatchOfContests } from '../Contests/contestPlace';

/** What a match's result means for contests whose prizes it can multiply. */

const { COMPLETED, ABANDONED } = Match.MATCH_STATUS;

/** An offer for a draw names no side, and a match without a result no winner: the two must not meet. */
export function hasOfferedSideWon({ addInfo }: MatchOfContests): boolean {
  const { wngTid } = addInfo?.dYWProps ?? {};
  const { isDraw, winnerTid } = addInfo?.matchResult ?? {};
  return !isDraw && !!wngTid && wngTid === winnerTid;
}

export function offeredSide({ team1, team2, addInfo }: MatchOfContests) {
  const wngTid = addInfo?.dYWProps?.wngTid;
  return [team1, team2].find((team) => team && team.id === wngTid);
}

export function resultText(match: MatchOfContests): string {
  if (match.addInfo?.matchResult?.isDraw) return 'Match declared as Draw!';
  return hasOfferedSideWon(match) ? `${offeredSide(match)?.dName ?? ''} won the match!` : '';
}

type Joined = { isEmpty: boolean; hasDoubled: boolean };

/** What stands above the joined contests of a match that has begun. */
export function joinedHeading(match: MatchOfContests, { isEmpty, hasDoubled }: Joined): string {
  if (match.matchStatus === COMPLETED && hasDoubled) return resultText(match);
  if (match.matchStatus === ABANDONED) return Message.ABANDONED_MY_MATCH_MSG;
  if (isEmpty) return Message.EMPTY_MY_JOINED_CONTEST_HEADER;
  return hasDoubled ? '' : 'JOINED CONTESTS';
}

/** "You won ₹100 x 2 = ₹200", the last sum apart; nothing for who has won nothing. */
export function doubledWinnings(match: MatchOfContests, teams: readonly JoinedTeamEntry[]) {
  const sumOf = (field: 'prizeAmount' | 'additionalDYWWinning') =>
    teams.reduce((sum, team) => sum + (team[field] ?? 0), 0);
  const prize = sumOf('prizeAmount');
  if (prize <= 0) return null;
  const { wngMult, drawMult } = match.addInfo?.dYWProps ?? {};
  const isDraw = match.addInfo?.matchResult?.isDraw;
  const multiplier = isDraw ? drawMult : hasOfferedSideWon(match) ? wngMult : undefined;
  return multiplier
    ? {
        text: `You won ${rupeesRounded(prize)} x ${multiplier} = `,
        amount: rupeesRounded(prize + sumOf('additionalDYWWinning')),
        isMultiplied: true,
      }
    : { text: 'You won ', amount: rupeesRounded(prize), isMultiplied: false };
}
