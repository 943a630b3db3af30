import { Contest } from '@/core/constants/Contest';
import { Match } from '@/core/constants/Match';
import { Msg } from '@/core/constants/Msg';
import type { CardContest } from '@/core/helpers/contest/CardContest';
import type { PrizeStructureEntry } from '@/core/records/contests';

/** What every break-up of a contest's prizes says, in whatever dialog or page. */

const { ENTRY_TYPE, PRIZE_POOL_TYPE, PRIZE_TYPE } = Contest;

export const isSurelyPaid = ({ prizePoolType }: CardContest) =>
  prizePoolType === PRIZE_POOL_TYPE.ULTIMATE_GUARANTEED;

export function prizeNote(contest: CardContest): string {
  if (isSurelyPaid(contest)) return Msg.PS_MODAL_ULTIMATE_GUARANTEED_NOTE;
  return contest.prizePoolType === PRIZE_POOL_TYPE.GURANTEED
    ? Msg.PS_MODAL_GUARANTEED_NOTE
    : Msg.PS_MODAL_NON_GUARANTEED_NOTE;
}

export const disclaimerOf = ({ prizeDetails }: CardContest): readonly string[] =>
  Array.isArray(prizeDetails?.prizeDescription) ? prizeDetails.prizeDescription : [];

export const hasTicket = ({ ticketId, ticketAmount }: PrizeStructureEntry) =>
  !!ticketId && (ticketAmount ?? 0) > 0;

/** `matchStatus` is given by screens that tell how many came, once a match has begun. */
export function contestSize(contest: CardContest, matchStatus?: number): number | 'N/A' {
  if (isSurelyPaid(contest)) return 'N/A';
  const hasBegun = matchStatus !== undefined && matchStatus !== Match.MATCH_STATUS.UPCOMING;
  return (hasBegun ? contest.joinedTeamCount : contest.maxJoinees) ?? 0;
}

/** Which ways in the fee's cell names. */
export function feeParts({ prizeType, entryType }: CardContest): { hasFee: boolean; hasTicket: boolean } {
  if (prizeType !== PRIZE_TYPE.CASH || entryType === ENTRY_TYPE.CASH)
    return { hasFee: true, hasTicket: false };
  return { hasFee: entryType !== ENTRY_TYPE.TICKET, hasTicket: true };
}
