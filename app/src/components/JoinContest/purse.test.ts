/*
 * Checks that a dialog left open after a refusal drops a way to pay that is gone. Each case opens
 * a join on the old contest, looks into the purse through a played API and compares the payment
 * terms before and after.
 */
import { playApi } from '@/core/api/testing/playApi';
import { Contest } from '@/core/constants/Contest';
import { openedJoin, termsOf, withinMeans } from './choices';
import type { JoinOffer } from './openJoin';
import { lookIntoPurse } from './purse';

const { BOTH, CASH, TICKET } = Contest.ENTRY_TYPE;
const means = { isDiscountValid: false, coinsAsked: true, userCoins: 50, userCash: 100, perks: [] };

// Each row holds a name, the contest before, the contest as reloaded, and the terms before and
// after. In the second, 50 coins are at hand, yet the share falls from 20 to 12, so only 12 are
// used.
test.each([
  [
    'a ticket',
    { entryType: BOTH, ticketName: 'Daily' },
    { entryType: BOTH, ticketName: 'Daily' },
    { entryType: TICKET, coins: 0 },
    { entryType: CASH, coins: 0 },
  ],
  [
    'a share in coins',
    { entryType: CASH, efParts: { cash: 29, bonus: 20 } },
    { entryType: CASH, efParts: { cash: 37, bonus: 12 } },
    { entryType: CASH, coins: 20 },
    { entryType: CASH, coins: 12 },
  ],
])('%s that has gone is no way to pay after the refusal', async (_, then, now, chosen, left) => {
  playApi({
    getContestDetails: async () => ({ contestId: 7, ...now }) as never,
    // No tickets remain, so the contest that takes both falls back to cash.
    getUserTickets: async () => [{ ticketName: 'Daily', status: 1, ticketsRemaining: 0 }] as never,
    getUserCashAndCoins: async () => ({ balance: 100, coinInfo: { updatedCoins: 50 } }) as never,
  });
  const offer = { ...means, contest: { contestId: 7, entryFee: 49, ...then } } as unknown as JoinOffer;
  const hasTicket = then.entryType === BOTH;
  const choices = { entryType: hasTicket ? TICKET : CASH, useCoins: !hasTicket };
  const join = openedJoin(offer, choices);
  // The purse is spread last, so that its fresh values replace the old ones before the choices are
  // fitted to them.
  const next = withinMeans({ ...join, ...(await lookIntoPurse(join)) });
  expect([join, next].map((each) => JSON.parse(termsOf(each)))).toEqual([chosen, left]);
});
