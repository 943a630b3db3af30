/*
 * Builds the pages on which users see and move their money: balance, history, bonuses,
 * withdrawals, tickets and payments. Most take a visit, read the world's ledger, bonuses or passes
 * for its user, and return a title and a body, some with the name of a script. Nothing is written
 * here; the forms only carry the choices onwards. The two history pages share one function, and
 * the form for adding cash leads to the payment page through its query.
 */
import { RELEASE_NOTE } from '../world/bonuses';
import { html } from './html';
import { amount, follow, moment, type Page, rows, rupees, send, type Visit } from './page';

/**
 * These numbers go out with the buttons as messages to send, so they have to match what the
 * receiver expects.
 */
const CLOSE = 7;
const PAGE_BACK = 5;
const MOST_LINES = 200;
const status = html`<p role="status"></p>`;

/**
 * Newest first. toSorted makes a new array, so the ledger's own order is not disturbed.
 */
const postings = ({ world, user }: Visit) =>
  world.ledger.of(user.id).toSorted((one, other) => other.at - one.at);

function history(visit: Visit, note?: string) {
  const list = postings(visit).flatMap((posting) => {
    const { deposit = 0, winnings = 0, bonus = 0 } = posting.amounts;
    // Pockets that a posting does not name count as 0. Coins are no part of this sum.
    const cash = deposit + winnings + bonus;
    // Leaves out postings without an effect on the sum, such as coins alone or 50 moved from one
    // pocket to another. With a note, only postings with exactly that text remain.
    if (!cash || (note && posting.note !== note)) return [];
    // A little is released with every contest: the page's script makes one line a day of it.
    const isDaily = posting.note === RELEASE_NOTE;
    // Whole paise, so 0.35 becomes 35 and the script can add without fractions. Only gains get a
    // plus sign added.
    const sum = html`<span class="${cash > 0 && 'plus'}" ${isDaily && html`data-paise="${Math.round(cash * 100)}"`}>${cash > 0 && '+'}${rupees(cash)}</span>`;
    return [[posting.note, sum, moment(posting.at, isDaily ? 'day' : 'time')] as const];
  });
  // Cut after filtering, so the newest 200 lines that belong on the page are shown.
  return list.length ? rows(list.slice(0, MOST_LINES)) : html`<p class="card centred">Nothing here yet.</p>`;
}

export const account = ({ world, user }: Visit): Page => {
  // The coins are shown as a plain amount and not in rupees.
  const { deposit, winnings, bonus, coins } = world.ledger.balance(user.id);
  return {
    title: 'My Account',
    body: html`
<div class="card hero">Total balance<strong>${rupees(world.ledger.cash(user.id))}</strong>${user.loginId}</div>
${rows([
  ['Deposits', rupees(deposit)],
  ['Winnings', rupees(winnings), 'Can be withdrawn'],
  ['Promo cash', rupees(bonus)],
  ['Bonus cash', amount(coins)],
])}
${rows([
  ['Mobile', `+91 ${user.mobile}`],
  ['E-mail', user.email],
  ['Address', user.hasAddress ? 'Given' : 'Missing'],
])}
${send(CLOSE, 'Back to the lobby', undefined, 'plain')}`,
  };
};

export const transactions = (visit: Visit): Page => ({ title: 'Transactions', body: history(visit) });

export const bonus = (visit: Visit): Page => {
  const { world, user } = visit;
  // What is left is the total less what has been released: 100 with 30 released shows 70.
  const bonuses = world.bonuses
    .of(user.id, world.now())
    .map(
      ({ total, released, expiryTime }) =>
        [
          `Bonus of ${rupees(total)}`,
          `${rupees(total - released)} left`,
          html`Until ${moment(expiryTime)}`,
        ] as const,
    );
  // Takes just the bonus part of each posting, so one that also touches other pockets shows only
  // its promo cash. Postings without such a part are dropped.
  const promoCash = postings(visit).flatMap(({ amounts, note, at }) =>
    amounts.bonus ? [[note, rupees(amounts.bonus), moment(at)] as const] : [],
  );
  return {
    title: 'Bonus Summary',
    body: html`${
      bonuses.length ? rows(bonuses) : html`<p class="card centred">You have no bonus at the moment.</p>`
    }<p><small>A part of your bonus becomes your own with every contest that you play.</small></p>
${promoCash.length > 0 && html`<h2>Promo cash</h2>${rows(promoCash)}`}
${follow('lobby/bonuscash', 'See your bonus cash')}`,
  };
};

/**
 * The same for each user, so it needs no visit.
 */
export const limits = (): Page => ({
  title: 'Add Cash Limits',
  body: rows([
    ['For a day', rupees(10_000)],
    ['For a month', rupees(50_000)],
  ]),
});

export const withdraw = ({ world, user, query }: Visit): Page => {
  // Only the text '2' selects the earnings as a host. Any other value, or none, means the
  // winnings.
  const isHost = query.walletType === '2';
  // The same balance is shown on the page and sets the largest amount that the form accepts, and
  // the hidden pocket field names where it comes from.
  const balance = world.ledger.balance(user.id)[isHost ? 'hosting' : 'winnings'];
  return {
    title: 'Withdraw',
    body: html`
<div class="card hero">${isHost ? 'Earned as a host' : 'Your winnings'}<strong>${rupees(balance)}</strong></div>
<form data-action="withdraw">
<input type="hidden" name="pocket" value="${isHost ? 'hosting' : 'winnings'}">
<label>Amount in rupees<input name="amount" type="number" min="1" max="${balance}" step="0.01" required></label>
<button>Withdraw</button>
</form>${status}`,
  };
};

/**
 * The note has to equal the text that the ledger carries for withdrawals, or the page stays empty.
 */
export const withdrawHistory = (visit: Visit): Page => ({
  title: 'Withdrawal History',
  body: history(visit, 'Withdrawn'),
});

export const tickets = ({ world, user }: Visit): Page => {
  const now = world.now();
  // A pass stays while it has unused tickets and its expiry lies ahead; one that expires at this
  // very moment is gone. With 3 tickets and 1 use the line says 2 left.
  const usable = world.passes
    .of(user.id)
    .filter(({ uses, tickets, expiryTime }) => uses.length < tickets && expiryTime > now)
    .map(({ ticketName, uses, tickets, expiryTime }) => {
      return [ticketName, `${tickets - uses.length} left`, html`Until ${moment(expiryTime, 'day')}`] as const;
    });
  return {
    title: 'Tickets',
    body: html`${usable.length > 0 && rows(usable)}
<p class="card centred">Tickets that you win or buy wait here until you join a contest with them.</p>
${send(CLOSE, 'See the contests')}`,
  };
};

/**
 * The form has no method, so the browser sends the chosen amount in the query, where payment reads
 * it. 500 is chosen beforehand.
 */
export const addCash = ({ world, user }: Visit): Page => ({
  title: 'Add Cash',
  script: 'hello',
  body: html`
<button type="button" class="round" aria-label="Back" data-send="${PAGE_BACK}">×</button>
<div class="card hero">Current balance<strong>${rupees(world.ledger.cash(user.id))}</strong></div>
<form action="/pages/addcash/payment/index.html">
<div class="choices">${[100, 250, 500, 1000].map(
    (sum) =>
      html`<label><input type="radio" name="amount" value="${sum}" ${sum === 500 && 'checked'}><span>${rupees(sum)}</span></label>`,
  )}</div>
<button class="go">Continue</button>
</form>`,
});

/**
 * Makes a group of radio buttons with the first option checked, so the order of the options sets
 * the default. Keys that look like whole numbers would be moved to the front by Object.entries.
 */
const choices = (name: string, options: Record<string, string>) =>
  html`<div class="choices">${Object.entries(options).map(
    ([value, text], index) =>
      html`<label><input type="radio" name="${name}" value="${value}" ${!index && 'checked'}><span>${text}</span></label>`,
  )}</div>`;

export const payment = ({ query }: Visit): Page => {
  // A missing amount, or one that is no number, becomes 0, so the page still opens and shows zero
  // rupees. The same sum goes into the title and the hidden field.
  const sum = Number(query.amount) || 0;
  return {
    title: `Pay ${rupees(sum)}`,
    script: 'payment',
    body: html`
<button type="button" class="round" aria-label="Back" data-send="${PAGE_BACK}">×</button>
<form>
<input type="hidden" name="amount" value="${sum}">
<h2>Pay with</h2>
${choices('way', { wallet: 'Test wallet', app: 'Payment app', card: 'Card' })}
<h2>Your bank</h2>
${choices('outcome', { paid: 'Pays', declined: 'Declines', lost: 'Never answers' })}
<button class="go">Pay</button>
<button type="button" id="cancel" class="plain" hidden>Cancel the payment</button>
</form>${status}
${send(CLOSE, 'Done', undefined, 'plain')}`,
  };
};
