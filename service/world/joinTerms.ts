/*
 * Works out what a place in a contest costs a user, or why it can't be had. The target and the
 * booster are checked first, then the place is priced by ticket, chosen fee or discounted fee, and
 * at last the booster's coins are added and held against the balance. Refusals are returned as a
 * code with a text, not thrown, so callers have to tell the two results apart.
 */
import type { ContestRecord } from '@/core/records/contests';
import { inPaise, isWholePaise } from './prizes';
import { BEAT_THE_SCORE } from './rivals';
import type { Terms } from './terms';
import type { User } from './users';
import type { World } from './World';

export type Wish = {
  /** Free, with cash, with a ticket. */
  pays: 0 | 1 | 2;
  /**
   * The choice itself where the fee is chosen, otherwise the fee the user counts on; without it
   * the usual fee applies unchecked.
   */
  entryFee?: number | null;
  promoCodeId?: number | null;
  winDiscIds?: readonly number[] | null;
  /** Coins that take the place of cash. */
  coins?: number | null;
  perkId?: number | null;
  multiplier?: number | null;
  /** Only asks for the price: discounts that are over are left out. */
  isQuestion?: boolean;
};

export type Fault = { code: number; text: string };

const CHOSEN_FEE = 3;

const NOT_ON_OFFER = 201;
const NO_TICKET = 202;
export const TOO_FEW_COINS = 203;
export const TOO_LITTLE_CASH = 102;
const PRICE_CHANGED = 906;

const fault = (code: number, text: string): Fault => ({ code, text });

/** What the user's discounts leave of the fee. `isOver`: the user counts on one that doesn't hold any more. */
function discountedFee(contest: ContestRecord, wish: Wish, now: number) {
  const { entryFee, discountedEntryFee, userPromoCodeId, discountEndTime = 0, winDiscInfo } = contest;
  // A discount without an end time gets 0 and so never holds.
  const holds = !!userPromoCodeId && wish.promoCodeId === userPromoCodeId && now <= discountEndTime;
  const fee = holds ? (discountedEntryFee ?? entryFee) : entryFee;
  // Without duplicates, one win can't be used twice, and the comparison of lengths below finds
  // only ids that the contest doesn't know.
  const wins = [...new Set(wish.winDiscIds)];
  const winDiscIds = wins.filter((id) => winDiscInfo?.winDiscIds.includes(id));
  const isOver = (!!wish.promoCodeId && !holds) || winDiscIds.length < wins.length;
  // Wins beyond the fee are kept for the next team.
  const perWin = inPaise(winDiscInfo?.perWinDisc ?? 0);
  // With a fee of 100 and 30 per win, four of five wins are used and nothing is left to pay. A
  // discount of 0 uses none, which also avoids dividing by zero.
  const used = perWin ? winDiscIds.slice(0, Math.ceil(inPaise(fee) / perWin)) : [];
  const left = Math.max(0, inPaise(fee) - used.length * perWin) / 100;
  return { isOver, left, winDiscIds: used, promoCodeId: holds ? userPromoCodeId : undefined };
}

/** What the place itself costs, without a booster. */
function placeTerms(world: World, user: User, contest: ContestRecord, wish: Wish): Terms | Fault {
  const now = world.now();
  const { contestCategoryType: kind, entryType, entryFee: usualFee, entryFeeDetails, efParts } = contest;
  const { pays, entryFee } = wish;
  if (entryType === '0') return { fee: 0, cash: 0, coins: 0 };
  if (!entryType.split(',').includes(`${pays}`)) {
    return fault(NOT_ON_OFFER, 'One cannot join this contest in this way');
  }
  if (pays === 2) {
    const pass = world.passes.withTicket(user.id, contest.ticketName ?? '', now);
    return pass
      ? { fee: usualFee, cash: 0, coins: 0, pass }
      : fault(NO_TICKET, `You have no "${contest.ticketName}" left`);
  }
  if (kind === CHOSEN_FEE && entryFeeDetails) {
    const { minEntryFee, maxEntryFee, tileNumVsEfeeMap } = entryFeeDetails;
    const fee = entryFee ?? usualFee;
    // A fee shown on a tile is accepted even outside the range; any other has to be a whole number
    // within it.
    const isOffered = Object.values(tileNumVsEfeeMap).includes(fee);
    return isOffered || (Number.isInteger(fee) && fee >= minEntryFee && fee <= maxEntryFee)
      ? { fee, cash: fee, coins: 0 }
      : fault(NOT_ON_OFFER, `Choose an entry fee from ₹${minEntryFee} to ₹${maxEntryFee}`);
  }
  if (entryFee != null && entryFee !== usualFee) {
    return fault(PRICE_CHANGED, `The entry fee of this contest is ₹${usualFee} now`);
  }
  const { isOver, left, ...discounts } = discountedFee(contest, wish, now);
  // A question gets the price without the ended discount, but an actual entry is refused, so that
  // nobody pays more than expected.
  if (isOver && !wish.isQuestion) {
    return fault(PRICE_CHANGED, `This offer has ended: the entry fee is ₹${left} now`);
  }
  const coins = wish.coins ?? 0;
  // Coins are capped by the contest's bonus and by what is left, so cash can't fall below 0. With
  // 40 left and 5 coins, 35 is paid in cash.
  return coins >= 0 && coins <= Math.min(efParts?.bonus ?? 0, left) && isWholePaise(coins)
    ? { fee: usualFee, cash: (inPaise(left) - inPaise(coins)) / 100, coins, ...discounts }
    : fault(NOT_ON_OFFER, 'Coins cannot pay so much of this fee');
}

/** The price of a place under a user's wishes; `contest` is the record as that user sees it. */
export function termsOf(world: World, user: User, contest: ContestRecord, wish: Wish): Terms | Fault {
  const { contestCategoryType: kind, mileStoneDetails, perks = [] } = contest;
  const milestone = mileStoneDetails?.find(({ multiplier }) => multiplier === wish.multiplier);
  if (kind === BEAT_THE_SCORE && !milestone) return fault(NOT_ON_OFFER, 'Choose a target first');
  const booster = perks.find(({ id }) => id === wish.perkId);
  if (wish.perkId && !booster) return fault(NOT_ON_OFFER, 'This contest has no such booster');

  const terms = placeTerms(world, user, contest, wish);
  // The two results are told apart by this key alone, so Terms must never get a field of that
  // name.
  if ('code' in terms) return terms;
  // Coins in place of cash and the booster's cost come from one balance, so they are checked as a
  // sum.
  const coins = terms.coins + (booster?.cost ?? 0);
  if (coins > world.ledger.balance(user.id).coins) return fault(TOO_FEW_COINS, 'You have too few coins');
  return { ...terms, coins, milestone, perkIds: booster && [booster.id] };
}
