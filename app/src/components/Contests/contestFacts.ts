import { Contest } from '@/core/constants/Contest';
import type { CardContest } from '@/core/helpers/contest/CardContest';
import { isDiscountPromoCodeValid } from '@/core/helpers/contest/discounts';
import { feeRounded, roundToTwoDecimal } from '@/core/helpers/money';
import type { LbDetails } from '@/core/records/contests';
import type { SeriesLeaderBoards } from '@/core/store/rootTypes';
import { feeOfTile } from '../JoinContest/dialog/variableFee';

/** What every card says of a contest, whatever the card looks like. */

const { BG_TYPE, CONTEST_CATEGORY, CREATION_TYPE, ENTRY_TYPE, PRIZE_POOL_TYPE, PRIZE_TYPE } = Contest;

export const isPractice = ({ prizeType }: CardContest) => prizeType === PRIZE_TYPE.PRACTICE;

/** Practice and promotional contests take no money. */
export const isFree = (contest: CardContest) =>
  isPractice(contest) || contest.prizeType === PRIZE_TYPE.PROMOTIONAL;

export const isEnhancedPrize = ({ displayAttributes }: CardContest) =>
  displayAttributes?.bgDesign === BG_TYPE.ENHANCED_FIRST_PRIZE;

export type EntryFee =
  | { kind: 'free' }
  /** The user names the fee in the join dialog. */
  | { kind: 'choice'; fee: number | undefined }
  /** Without a fee a ticket is the only way in. `formerFee` is the one that a discount has replaced. */
  | { kind: 'paid'; fee?: number; formerFee?: number; takesTicket: boolean };

/** A contest that costs cash but doesn't say how much can't be offered. */
export function hasPrice(contest: CardContest) {
  const { entryType, entryFee, entryFeeDetails } = contest;
  const takesCash = entryType === ENTRY_TYPE.CASH || entryType === ENTRY_TYPE.BOTH;
  return !takesCash || isFree(contest) || entryFee !== undefined || !!entryFeeDetails;
}

type FeeOptions = { isDiscounted: boolean; mayChoose?: boolean };

/** The order of these rules decides: a practice contest with a promotional code is free, not discounted. */
export function entryFeeOf(contest: CardContest, { isDiscounted, mayChoose }: FeeOptions): EntryFee {
  const { entryType, discountedEntryFee, contestCategoryType, entryFeeDetails: range } = contest;
  if (isFree(contest)) return { kind: 'free' };
  // Where the user names the fee, the service may leave out the one that the join dialog begins with.
  const entryFee = contest.entryFee ?? (range && feeOfTile(range, range.defaultTileNum));
  const isChoice = contestCategoryType === CONTEST_CATEGORY.BTE_VARIABLE_ENTRY && mayChoose;
  if (isChoice && !isDiscounted) return { kind: 'choice', fee: entryFee };
  const takesTicket = entryType !== ENTRY_TYPE.CASH;
  if (entryType === ENTRY_TYPE.TICKET) return { kind: 'paid', takesTicket };
  if (isDiscounted && discountedEntryFee != null) {
    return { kind: 'paid', fee: discountedEntryFee, formerFee: entryFee, takesTicket };
  }
  return { kind: 'paid', fee: entryFee, takesTicket };
}

/** The cards of the newer lobby count a discount for as long as the service sends one. */
export const isFeeLowered = ({ discountedEntryFee = 0 }: CardContest) => discountedEntryFee > 0;

export function feeText(contest: CardContest) {
  if (isFeeLowered(contest)) return feeRounded(contest.discountedEntryFee);
  return hasPrice(contest) ? feeRounded(contest.entryFee) : 'Join';
}

/** What their join button says: the sum, unless a ticket is the only way in. */
export const buttonFee = (contest: CardContest) =>
  contest.entryType === ENTRY_TYPE.TICKET && !isFree(contest) ? 'Ticket' : feeText(contest);

/** A contest over several matches may carry a discount of its own; the others need the user's code. */
export const hasDiscountedFee = (contest: CardContest, now: number) =>
  (!!contest.isParent && contest.discountedEntryFee !== undefined) ||
  isDiscountPromoCodeValid(contest, 0, now);

/** The user's share of the fee in coins, where coins are taken at all. */
export function coinsOf(contest: CardContest, isOnDetailPage: boolean) {
  const { efParts, entryType } = contest;
  const takesCoins = (efParts?.bonus ?? 0) > 0 || (efParts?.vbonus ?? 0) > 0;
  if (!efParts || !takesCoins || entryType !== ENTRY_TYPE.CASH) return null;
  if (isFree(contest) || isEnhancedPrize(contest)) return null;
  return isOnDetailPage
    ? { coins: efParts.vbonus, cash: efParts.vcash }
    : { coins: efParts.bonus, cash: efParts.cash };
}

export type JoinLabel = 'Join' | 'Join +';
export type JoinButtonState = {
  label: JoinLabel | 'Invite';
  joinedTeams: number;
  action: 'join' | 'invite' | null;
  /** The user can't add another team. */
  isPale: boolean;
};

/** The user is in with as many teams as one may have. */
export const hasAllTeams = ({ userJoinedTeams, maxJoinTeamCount }: CardContest) =>
  maxJoinTeamCount !== undefined && (userJoinedTeams?.length ?? 0) >= maxJoinTeamCount;

/** A contest that doubles its prizes by itself always takes another team. */
export const isJoinClosed = (contest: CardContest) =>
  hasAllTeams(contest) && !(contest.displayAttributes?.dyw && contest.creationType === CREATION_TYPE.AUTO);

/** Nobody can join any more. A contest without a limit is never full. */
export const isFull = ({ joinedTeamCount = 0, maxJoinees = 0 }: CardContest) =>
  maxJoinees > 0 && joinedTeamCount >= maxJoinees;

/** `joinOnly`: a private contest that was found by its code offers the join, not the invitation. */
export function joinButtonState(contest: CardContest, joinOnly = false): JoinButtonState {
  const { userJoinedTeams, isPrivate } = contest;
  const joinedTeams = userJoinedTeams?.length ?? 0;
  const hasNoPlace = !!isPrivate && isFull(contest);
  const isClosed = isJoinClosed(contest) || hasNoPlace;
  if (isPrivate && !joinOnly) {
    return {
      label: 'Invite',
      joinedTeams,
      action: hasNoPlace ? null : 'invite',
      isPale: hasNoPlace && joinedTeams > 0,
    };
  }
  return {
    label: joinedTeams ? 'Join +' : 'Join',
    joinedTeams,
    action: isClosed ? null : 'join',
    isPale: isClosed,
  };
}

/** Against an expert there are places for all, and the limit of teams holds without exception. */
export const expertJoinState = (contest: CardContest): JoinButtonState =>
  joinButtonState({ ...contest, maxJoinees: undefined, creationType: undefined });

/** "12/50", or "12" where there is room for everybody. */
export const joinedText = ({ joinedTeamCount = 0, maxJoinees = 0 }: CardContest, hidesSize = false) =>
  maxJoinees > 0 && !hidesSize ? `${joinedTeamCount}/${maxJoinees}` : String(joinedTeamCount);

/** "12/50 teams", as the newer cards say it. */
export const teamsText = (contest: CardContest, hidesSize = false) =>
  `${joinedText(contest, hidesSize)} teams`;

/** What a fee becomes when the expert is beaten, if the service tells all of it. */
export function expertWinnings({ prizeDetails }: CardContest) {
  const { multiplier, entryPerPlayer, winningPerPlayer } = prizeDetails ?? {};
  const isTold = [multiplier, entryPerPlayer, winningPerPlayer].every((sum) => sum !== undefined);
  return prizeDetails && isTold ? prizeDetails : undefined;
}

/** What a member of the VIP club wins against an expert: the service tells only what the others win. */
export const vipWinning = ({ prizeDetails }: CardContest) =>
  roundToTwoDecimal((prizeDetails?.entryPerPlayer ?? 0) * (prizeDetails?.vipMultiplier ?? 0));

/** From 0 to 1. A contest without a limit is never full. */
export const fillRatio = (joined = 0, places = 0) =>
  places > 0 ? Math.min(Math.max(joined / places, 0), 1) : 0;

export const isGuaranteed = ({ prizePoolType }: CardContest) => prizePoolType === PRIZE_POOL_TYPE.GURANTEED;
export const isUltimatelyGuaranteed = ({ prizePoolType }: CardContest) =>
  prizePoolType === PRIZE_POOL_TYPE.ULTIMATE_GUARANTEED;

export type LeaderboardBadge = {
  image?: string;
  lbId: number;
  seriesId: number;
  /** A leaderboard with a page of its own, not the sport's series. */
  isNew: boolean;
  isBlue?: boolean;
  totalPrize?: number;
};

/** The leaderboard that a contest counts for. */
export function leaderboardOf(
  contest: CardContest | undefined,
  lbDetails: LbDetails | undefined,
  seriesLeaderBoards: SeriesLeaderBoards | undefined,
): LeaderboardBadge | null {
  if (lbDetails) {
    const { lbId, lbIcon, defType, totalPrize } = lbDetails;
    return { image: lbIcon, lbId, seriesId: 0, isNew: true, isBlue: defType === 1, totalPrize };
  }
  const series = contest?.seriesLboardAppl ? seriesLeaderBoards?.[contest.sportsType ?? ''] : undefined;
  if (!series || !contest?.contestCardIcon) return null;
  return { image: contest.contestCardIcon, lbId: 0, seriesId: Number(series.seriesId), isNew: false };
}
