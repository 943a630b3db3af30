/*
 * Serves the account of a user who hosts contests: balance, history of postings and the PAN
 * details. Balance and history both come from the hosting amounts in the ledger, while
 * savePanDetails only sets a mark on the user, which getPanInfo reads afterwards.
 */
import type { HostTransaction } from '@/core/records/offers';
import { type Answers, operation, Refusal } from '../http/operation';
import { number, optional, text } from '../http/shape';
import type { User } from '../world/users';
import type { World } from '../world/World';

const WRONG_PAN = 402;
const ON_FILE = 2;
const MISSING = 0;
const GAME = 1;
const WITHDRAWAL = 2;

function transactions({ ledger }: World, { id }: User): HostTransaction[] {
  // The balance is carried from the oldest posting to the newest, so sorting has to come first and
  // turning the list round last. Postings of 100 and then -40 give balances of 100 and 60, and the
  // -40 is listed on top.
  let balance = 0;
  const postings = ledger.of(id).sort((a, b) => a.at - b.at);
  const all = postings.flatMap((posting) => {
    const { hosting = 0 } = posting.amounts;
    if (!hosting) return [];
    // Rounded to hundredths at each step, so that 0.1 + 0.2 shows as 0.3 and errors don't add up.
    balance = Math.round((balance + hosting) * 100) / 100;
    const txnType = hosting > 0 ? GAME : WITHDRAWAL;
    const { id: txnId, at, note } = posting;
    return [{ id: txnId, updateTime: at, txnHead: note, amount: hosting, txnType, updatedBal: balance }];
  });
  return all.reverse();
}

export const hostAccountAnswers = {
  '/api/myAccountApi/v1/getContestHostBalance': operation({}, ({ world, user }) => ({
    balance: world.ledger.balance(user.id).hosting,
    tdsDeductedBalance: 0,
    creationDate: user.hostSince ?? null,
  })),

  '/api/myAccountApi/v1/getContestHostTransactions': operation(
    { offset: number, limit: number },
    ({ world, user, body: { offset, limit } }) => ({
      transactions: transactions(world, user).slice(offset, offset + limit),
    }),
  ),

  '/api/myAccountApi/v1/getPanInfo': operation({}, ({ user }) => ({
    userPanInfo: user.hasPan ? ON_FILE : MISSING,
  })),

  '/api/withdrawApi/v1/savePanDetails': operation(
    { panNumber: text, panFatherName: text, panDOB: text, panName: text, email: optional(text) },
    ({ user, body: { panNumber, panDOB, panName } }) => {
      // Only the form is checked: five letters, four digits and a letter in either case, and a
      // date written as 01/02/1990. A name of nothing but spaces is refused as well.
      const isComplete = /^[A-Z]{5}\d{4}[A-Z]$/i.test(panNumber) && /^\d\d\/\d\d\/\d{4}$/.test(panDOB);
      if (!isComplete || !panName.trim()) throw new Refusal(WRONG_PAN, 'Please check your PAN details');
      user.hasPan = true;
      return { success: true };
    },
  ),
} satisfies Answers;
