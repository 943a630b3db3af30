/*
 * Carries out what the user submits from a page's form, with one function for each action name.
 * Each takes the visit and the form's fields, which come as text or not at all, checks them where
 * money is at stake, changes the ledger or the user, and returns a `Reply`. The page shows `say`
 * first and then passes the messages in `send` on to the client in their order.
 */
import { addCashLimits } from '../world/addCashLimits';
import { isWholePaise } from '../world/prizes';
import { withdraw } from './accountPages';
import { type Page, rupees, type Visit } from './page';
import { scratchPrize } from './sheets';

type Reply = {
  say: string;
  hasFailed?: true;
  send?: { type: number; data?: object }[];
  /** What the page shows from then on, when that is something else. */
  page?: Page;
};
type Fields = Record<string, string | undefined>;

const ADD_CASH_COMPLETED = 29;
const ADDRESS_SAVED = 305;
const CLOSE = 7;
const DEPOSIT = 'Added cash';

const refused = (say: string): Reply => ({ say, hasFailed: true });

/** What the pages' forms change in the world, and what their page must then tell the client. */
export const actions: Record<string, (visit: Visit, fields: Fields) => Reply> = {
  deposit({ world, user }, fields) {
    if (fields.outcome === 'declined') return refused('Your bank has declined the payment');
    const amount = Number(fields.amount);
    // Written as a negated range so that a missing or unreadable amount is refused too:
    // `Number(undefined)` is NaN, and NaN fails every comparison.
    if (!(amount >= 1 && amount <= 10_000 && isWholePaise(amount)))
      return refused('Choose an amount up to ₹10,000');
    const { availableAmount } = addCashLimits(world, user);
    if (amount > availableAmount) return refused(`Your limits leave ${rupees(availableAmount)} for now`);
    // Must be read before the posting below, which would otherwise count as an earlier deposit.
    // The note is what marks a deposit, so both places share the constant.
    const firstDepositor = !world.ledger.of(user.id).some(({ note }) => note === DEPOSIT);
    world.ledger.post(user.id, world.now(), DEPOSIT, { deposit: amount });
    return { say: 'Paid', send: [{ type: ADD_CASH_COMPLETED, data: { amount, firstDepositor } }] };
  },
  withdraw({ world, user }, fields) {
    const amount = Number(fields.amount);
    const pocket = fields.pocket === 'hosting' ? 'hosting' : 'winnings';
    // The balance on the page may be from before another phone's withdrawal.
    const answer = (say: string) => {
      const query = { walletType: pocket === 'hosting' ? '2' : undefined };
      // This is the imported page builder, not the action of the same name. It runs when `answer`
      // is called, so after a posting it shows the reduced balance.
      return { say, page: withdraw({ world, user, query }) };
    };
    const hasEnough = amount > 0 && isWholePaise(amount) && amount <= world.ledger.balance(user.id)[pocket];
    if (!hasEnough) return { ...answer('That is more than you can withdraw'), hasFailed: true };
    world.ledger.post(user.id, world.now(), 'Withdrawn', { [pocket]: -amount });
    // After a lost answer another sum may stand in the form.
    return answer(`${rupees(amount)} is on its way to your bank`);
  },
  address({ user }) {
    user.hasAddress = true;
    return { say: 'Saved', send: [{ type: ADDRESS_SAVED }, { type: CLOSE }] };
  },
  scratch({ world, user }, { card = '' }) {
    const note = `Scratch card ${card}`;
    // The note is also the key: a card whose note is already in the user's ledger posts nothing
    // again.
    if (world.ledger.of(user.id).some((posting) => posting.note === note)) {
      return { say: 'You have this prize already' };
    }
    const coins = scratchPrize(card);
    world.ledger.post(user.id, world.now(), note, { coins });
    return { say: `${coins} bonus cash is yours` };
  },
  identity: () => ({ say: 'Thank you. We look at it today.', send: [{ type: CLOSE }] }),
};
