/*
 * Works out how much cash a user may still add, from the notes and times of their ledger postings.
 * Day and month begin at local midnight by the world's clock, so moving that clock can open a new
 * allowance.
 */
import type { AddCashLimits } from '@/core/records/addCash';
import type { User } from './users';
import type { World } from './World';

const A_DAY = 10_000;
/** What the user has chosen, and the most that they could choose. */
const A_MONTH = 50_000;
const HIGHEST_MONTH = 100_000;
const VERIFIED = 4;

/** What a user may still add, by what has come and gone today and this month. */
export function addCashLimits(world: World, { id }: User): AddCashLimits {
  const date = new Date(world.now());
  const today = new Date(date.getFullYear(), date.getMonth(), date.getDate()).getTime();
  const month = new Date(date.getFullYear(), date.getMonth(), 1).getTime();
  // Finds postings by their exact note, so a changed wording would make the sum 0. The absolute
  // value is taken because money that leaves may be posted as negative.
  const sum = (note: string, since: number) =>
    world.ledger
      .of(id)
      .filter((posting) => posting.note === note && posting.at >= since)
      .reduce((total, { amounts: { deposit = 0, winnings = 0 } }) => total + Math.abs(deposit + winnings), 0);
  // With 4,000 added today and 45,000 this month, 6,000 and 5,000 remain, and the smaller one
  // counts.
  const [addedToday, addedThisMonth] = [sum('Added cash', today), sum('Added cash', month)];
  const [withdrawnToday, withdrawnThisMonth] = [sum('Withdrawn', today), sum('Withdrawn', month)];
  return {
    maxLimit: HIGHEST_MONTH,
    dailyLimit: A_DAY,
    monthlyAddCashLimit: A_MONTH,
    netCashAddedThisMonth: addedThisMonth,
    netCashAddedToday: addedToday,
    amtWithdrawRequestedThisMonth: 0,
    amtWithdrawPickedUpThisMonth: 0,
    amountWithdrawnThisMonth: withdrawnThisMonth,
    amtWithdrawRequestedToday: 0,
    amtWithdrawPickedUpToday: 0,
    amountWithdrawnToday: withdrawnToday,
    balCumulativeCash: HIGHEST_MONTH,
    availableAmount: Math.max(0, Math.min(A_DAY - addedToday, A_MONTH - addedThisMonth)),
    last48HoursLimitChangedDate: null,
    newKycStatus: VERIFIED,
  };
}
