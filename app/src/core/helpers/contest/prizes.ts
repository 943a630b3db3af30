/*
 * Derives the prize highlights of a card from the contest's prize structure and its counts of
 * winners and places, and builds the addresses of prize pictures.
 */
import { Contest } from '@/core/constants/Contest';
import { formatPrizeMoneyInCrores } from '../money';
import type { CardContest } from './CardContest';

const { PROMINENT } = Contest.WINNER_DETAIL;

/**
 * Accepts "1" and a range such as "1-3", but not "10", which a bare prefix test would let in.
 */
const isFirstRank = ({ rank }: { rank: string }) => rank === '1' || rank.startsWith('1-');

function firstPrizeText(contest: CardContest): string {
  const amount = contest.prizeStructure?.find(isFirstRank)?.amount;
  return amount ? formatPrizeMoneyInCrores(amount) : '';
}

/** What the contest's card should highlight. */
export function getWinnerDetailInfo(contest: CardContest) {
  const { displayAttributes, prizeStructure, noOfWinners = 0, maxJoinees = 0 } = contest;
  // Requiring `maxJoinees` above 0 also keeps the division below from running on zero.
  const hasShare = displayAttributes?.showWinPct === PROMINENT && noOfWinners > 0 && maxJoinees > 0;
  return {
    firstPrizeAmount:
      displayAttributes?.showFirstPz === PROMINENT && prizeStructure ? firstPrizeText(contest) : undefined,
    winnersPercentage: hasShare ? `${Math.ceil((noOfWinners / maxJoinees) * 100)}% Winners` : undefined,
  };
}

/** Cash and the worth of the ticket together. */
export function calculateFirstPrizeForSuperMegaContest(contest: CardContest): number | undefined {
  const first = contest.prizeStructure?.[0];
  if (!first) return 0;
  // Negative amounts count as 0 and can't reduce the other part.
  const worth = Math.max(first.amount ?? 0, 0) + Math.max(first.ticketAmount ?? 0, 0);
  // A first prize worth nothing gives undefined, whereas a missing prize structure gives 0.
  return worth || undefined;
}

export const getPrizeImageUrl = (first: string | null | undefined, second: string | null | undefined) =>
  first || second || '';

/**
 * Steps count from 0 and pictures from 1: step 2 asks for "-3", no step for "-1".
 */
export const getWCWinStepUrl = (prefix: string, extension: string, step?: number) =>
  `${prefix}-${(step || 0) + 1}${extension}`;
