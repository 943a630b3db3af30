import type { ContestRecord } from '@/core/records/contests';
import { boosterOf } from './ownTerms';
import type { Terms } from './terms';
import type { User } from './users';
import type { World } from './World';

export type Wish = {
  /** Free, with cash, with a ticket. */
  pays: 0 | 1 | 2;
  entryFee?: number | null;
  promoCodeId?: number | null;
  winDiscIds?: readonly number[] | null;
  /** Coins that take the place of cash. */
  coins?: number | null;
  perkId?: number | null;
  multiplier?: number | null;
};

export type Fault = { code: number; text: string };

const NOT_ON_OFFER = 201;
const NO_TICKET = 202;
export const TOO_FEW_COINS = 203;
export const TOO_LITTLE_CASH = 102;

const fault = (code: number, text: string): Fault => ({ code, text });
const inPaise = (rupees: number) => Math.round(rupees * 100);

/** What the user's discounts leave of the fee. */
function discountedFee(contest: ContestRecord, wish: Wish, now: number) {
  const { entryFee, discountedEntryFee, userPromoCodeId, discountEndTime = 0, winDiscInfo } = contest;
  const holds = !!userPromoCodeId && wish.promoCodeId === userPromoCodeId && now <= discountEndTime;
  const fee = holds ? (discountedEntryFee ?? entryFee) : entryFee;
  const winDiscIds = (wish.winDiscIds ?? []).filter((id) => winDiscInfo?.winDiscIds.includes(id));
  // More wins than the fee is worth wait for the next team.
  const perWin = inPaise(winDiscInfo?.perWinDisc ?? 0);
  const used = perWin ? winDiscIds.slice(0, Math.ceil(inPaise(fee) / perWin)) : [];
  const left = Math.max(0, inPaise(fee) - used.length * perWin) / 100;
  return { left, winDiscIds: used, promoCodeId: holds ? userPromoCodeId : undefined };
}

/** The price of a place under a user's wishes; `contest` is the record as that user sees it. */
export function termsOf(world: World, user: User, contest: ContestRecord, wish: Wish): Terms | Fault {
  const now = world.now();
  const { contestCategoryType: kind, entryType, entryFeeDetails, mileStoneDetails, efParts, perks } = contest;
  const { pays, entryFee, coins = 0, perkId } = wish;
  const milestone = mileStoneDetails?.find(({ multiplier }) => multiplier === wish.multiplier);
  if (kind === 4 && !milestone) return fault(NOT_ON_OFFER, 'Choose a target first');

  const booster = perkId ? boosterOf(perkId) : undefined;
  if (perkId && !(booster && perks?.some(({ id }) => id === perkId))) {
    return fault(NOT_ON_OFFER, 'This contest has no such booster');
  }
  const more = { milestone, perkIds: booster && [booster.id] };
  const purse = world.ledger.balance(user.id);
  const held = purse.coins;

  if (entryType === '0') return { fee: 0, cash: 0, coins: booster?.cost ?? 0, ...more };
  if (!entryType.split(',').includes(`${pays}`)) {
    return fault(NOT_ON_OFFER, 'One cannot join this contest in this way');
  }
  if (pays === 2) {
    const pass = world.passes.withTicket(user.id, contest.ticketName ?? '', now);
    if (!pass) return fault(NO_TICKET, `You have no "${contest.ticketName}" left`);
    return { fee: contest.entryFee, cash: 0, coins: 0, pass, ...more };
  }

  if (kind === 3 && entryFeeDetails) {
    const { minEntryFee, maxEntryFee, tileNumVsEfeeMap } = entryFeeDetails;
    const fee = entryFee ?? contest.entryFee;
    const isOffered = Object.values(tileNumVsEfeeMap).includes(fee);
    if (!isOffered && !(Number.isInteger(fee) && fee >= minEntryFee && fee <= maxEntryFee)) {
      return fault(NOT_ON_OFFER, `Choose an entry fee from ₹${minEntryFee} to ₹${maxEntryFee}`);
    }
    return { fee, cash: fee, coins: 0, ...more };
  }
  if (entryFee != null && entryFee !== contest.entryFee) {
    return fault(NOT_ON_OFFER, 'The entry fee of this contest has changed. Please try again');
  }
  const { left, ...discounts } = discountedFee(contest, wish, now);
  const inCoins = coins ?? 0;
  if (inCoins < 0 || inCoins > Math.min(efParts?.bonus ?? 0, left)) {
    return fault(NOT_ON_OFFER, 'Coins cannot pay so much of this fee');
  }
  const price = inCoins + (booster?.cost ?? 0);
  if (price > held) return fault(TOO_FEW_COINS, 'You have too few coins');
  return {
    fee: contest.entryFee,
    cash: (inPaise(left) - inPaise(inCoins)) / 100,
    coins: price,
    ...more,
    ...discounts,
  };
}
