/*
 * Decides which notes a contest card prints, and in which order. Small helpers each return the
 * rows of one topic, or an empty list when it doesn't apply, and two calculators spread them into
 * one array. The order of the spreads is the order of the rows.
 */
import { Contest } from '@/core/constants/Contest';
import type { CardContest } from './CardContest';

const { ENTRY_TYPE, PRIZE_POOL_TYPE, PRIZE_TYPE } = Contest;

/** `name` tells a card which note to print, `kind` is the note's detail. */
type DescriptionRow = { name: string; kind?: number | boolean };

/** The contest's own notes, which the service sends as JSON text. */
export function entryFeeNotes({ entryFeeDesc }: CardContest): string[] {
  // Damaged JSON gives no notes instead of an error, so the other rows of the card survive.
  try {
    const notes: unknown = JSON.parse(entryFeeDesc || '[]');
    // Valid JSON may still be an object or hold other values; texts alone are kept.
    return Array.isArray(notes) ? notes.filter((note) => typeof note === 'string') : [];
  } catch {
    return [];
  }
}

function ticketRows({ entryType, ticketName }: CardContest): DescriptionRow[] {
  // A ticket has to be accepted and also named, or there is no row.
  const takesTicket = entryType === ENTRY_TYPE.TICKET || entryType === ENTRY_TYPE.BOTH;
  return takesTicket && ticketName ? [{ name: 'ticket' }] : [];
}

function coinsRows({ entryType, prizeType, usrVip, efParts }: CardContest): DescriptionRow[] {
  // A contest without a `prizeType` passes as one that pays cash.
  const paysCash = prizeType !== PRIZE_TYPE.PRACTICE && prizeType !== PRIZE_TYPE.PROMOTIONAL;
  const takesCoins = entryType === ENTRY_TYPE.CASH && !usrVip && (efParts?.vbonus ?? 0) > 0;
  return paysCash && takesCoins ? [{ name: 'coinsInfo' }] : [];
}

const boosterRows = ({ displayAttributes }: CardContest): DescriptionRow[] =>
  (displayAttributes?.boosterDetails ?? []).map(({ boosterMultiplier }) => ({
    name: 'booster',
    kind: boosterMultiplier,
  }));

/**
 * `kind` is the position in the filtered list of `entryFeeNotes`, not in the raw JSON: for
 * ["a",1,"b"] the note "b" has 1.
 */
const noteRows = (contest: CardContest): DescriptionRow[] =>
  entryFeeNotes(contest).map((_, position) => ({ name: 'entryFeeDesc', kind: position }));

export function contestDescriptionLengthCalculator(
  contest: CardContest,
  isLBOnAllContests?: boolean,
  showBoosters?: boolean,
  hasVipInfo?: boolean,
): DescriptionRow[] {
  const { prizePoolType, prizeType, isPrivate, lbDetails, multiTeamJoinAllowed } = contest;
  const isGuaranteed =
    prizePoolType === PRIZE_POOL_TYPE.GURANTEED || prizePoolType === PRIZE_POOL_TYPE.ULTIMATE_GUARANTEED;
  // Practice and private contests are left out even when all contests count for a leaderboard.
  const countsForLeaderboard =
    (isLBOnAllContests || lbDetails) && prizeType !== PRIZE_TYPE.PRACTICE && !isPrivate;
  return [
    ...(isGuaranteed ? [{ name: 'prizePoolType', kind: prizePoolType }] : []),
    { name: 'multiTeamJoinAllowed', kind: multiTeamJoinAllowed },
    ...(countsForLeaderboard ? [{ name: 'leaderboardInfo' }] : []),
    ...ticketRows(contest),
    ...coinsRows(contest),
    ...(showBoosters ? boosterRows(contest) : []),
    ...noteRows(contest),
    ...(hasVipInfo ? [{ name: 'vipDesc' }] : []),
  ];
}

/**
 * The shorter variant: boosters come first, and the prize pool, entry, leaderboard and VIP rows
 * are absent.
 */
export const contestDescriptionLengthCalculatorV2 = (
  contest: CardContest,
  showBoosters?: boolean,
): DescriptionRow[] => [
  ...(showBoosters ? boosterRows(contest) : []),
  ...coinsRows(contest),
  ...ticketRows(contest),
  ...noteRows(contest),
];
