/*
 * Lists the passes on sale, lists those a user owns, and sells new ones. Offers have their times
 * in hours from `world.begunAt`, so what is on sale moves with the world's clock. Validation and
 * confirmation both rely on `passForSale`; confirmation then charges the ledger and issues the
 * pass. Issued passes feed back into the sold count of their offer.
 */
import type { TicketPass, UserPass } from '@/core/records/money';
import { pageUrl, pictureUrl } from '../http/addresses';
import { type Answers, operation, Refusal } from '../http/operation';
import { number } from '../http/shape';
import { HOUR } from '../world/fixtures';
import { type Pass, type PassOffer, passOffers, priceOf } from '../world/passes';
import type { User } from '../world/users';
import type { World } from '../world/World';

const TOO_LITTLE_CASH = 104;
const NOT_FOR_SALE = 601;

/**
 * Each use takes one ticket, so the remainder is derived: 5 tickets with 2 uses leave 3. A pass
 * expiring exactly now already has status 0, and one never used has null as its last use.
 */
const userPass = (pass: Pass, now: number): UserPass => ({
  name: pass.name,
  ticketName: pass.ticketName,
  issuedOn: pass.issuedOn,
  status: pass.expiryTime > now ? 1 : 0,
  lastUsedTime: pass.uses.at(-1) ?? null,
  ticketsIssued: pass.tickets,
  ticketsRemaining: pass.tickets - pass.uses.length,
  expiryTime: pass.expiryTime,
  contestName: pass.contestName,
});

/**
 * Adds invented sales by other users to the passes really issued here. With 100 sold at the start,
 * 2.5 an hour and 3 hours gone, others have 100 + floor(7.5) = 107. The inner `Math.max` stops a
 * time before the start from lowering the count, and the total never exceeds the offer's limit.
 */
function soldOf({ begunAt, passes }: World, offer: PassOffer, at: number) {
  const others = offer.sold + Math.max(0, Math.floor(((at - begunAt) / HOUR) * offer.hourly));
  const ours = passes.all.filter(({ offerId }) => offerId === offer.id).length;
  return Math.min(offer.most, others + ours);
}

const offered = (world: World, offer: PassOffer): TicketPass => ({
  id: offer.id,
  name: offer.name,
  ticketName: offer.ticketName,
  noOfTickets: offer.tickets,
  contestName: offer.contestName,
  imageUrl: offer.picture ? pictureUrl(offer.picture) : '',
  financialValueOfPass: offer.value,
  discountPercent: offer.discount,
  passesSold: soldOf(world, offer, world.now()),
  maxPasses: offer.most,
  offerStartTime: world.begunAt + offer.from * HOUR,
  offerEndTime: world.begunAt + offer.to * HOUR,
  tncLink: pageUrl('terms'),
  seriesDescription: 'For all series',
  contestDescription: `For contests that take a "${offer.ticketName}"`,
  teamsDescription: 'One team for each ticket',
});

/**
 * An offer drops out at the very moment its end time is reached.
 */
const onSale = (world: World) =>
  passOffers
    .filter(({ to }) => world.begunAt + to * HOUR > world.now())
    .map((offer) => offered(world, offer));

/** The pass, if this user can buy it now. */
function passForSale(world: World, user: User, id: number): PassOffer {
  const offer = passOffers.find((entry) => entry.id === id);
  // Searching the current list rules out ended offers and also supplies the sold count checked
  // below.
  const record = onSale(world).find((entry) => entry.id === id);
  if (!offer || !record) throw new Refusal(NOT_FOR_SALE, 'This offer is over');
  if (record.passesSold >= record.maxPasses) throw new Refusal(NOT_FOR_SALE, 'This pass is sold out');
  // Cash equal to the price is enough.
  if (world.ledger.cash(user.id) < priceOf(offer)) {
    throw new Refusal(TOO_LITTLE_CASH, `You need ₹${priceOf(offer)} for this pass`);
  }
  return offer;
}

/** A browser may send a purchase twice when its connection breaks. */
const SAME_PRESS = 3000;

export const passAnswers = {
  '/api/ticketPass/v1/list': operation({}, ({ world, query }) => {
    // A missing, non-numeric or zero limit falls back to 30, and a missing offset to 0.
    const offset = Number(query.offset) || 0;
    return onSale(world).slice(offset, offset + (Number(query.limit) || 30));
  }),
  '/api/ticketPass/v1/listUserPasses': operation({}, ({ world, user, query }) => {
    const offset = Number(query.offset) || 0;
    const own = world.passes.of(user.id).slice(offset, offset + (Number(query.limit) || 10));
    return own.map((pass) => userPass(pass, world.now()));
  }),
  '/api/ticketPass/v1/assignPassValidation': operation({ ticketPassId: number }, ({ world, user, body }) => {
    // Runs the same checks as the confirmation without spending anything; a failed check throws,
    // so the empty reply means the pass can be bought.
    passForSale(world, user, body.ticketPassId);
    return {};
  }),
  '/api/ticketPass/v1/assignPassConfirmation': operation(
    { ticketPassId: number },
    ({ world, user, body: { ticketPassId } }) => {
      const now = world.now();
      const bought = world.passes.of(user.id).find(({ offerId }) => offerId === ticketPassId);
      // A repeat soon after a purchase skips the sale but gets the same success message. With one
      // earlier pass of this offer, 2500 ms old, nothing is charged; at 3500 ms a second one is
      // bought.
      if (!bought || now - bought.issuedOn > SAME_PRESS) {
        // Comes before the spending, so a refusal leaves the ledger untouched.
        const offer = passForSale(world, user, ticketPassId);
        world.ledger.spend(user.id, now, `Bought: ${offer.name}`, priceOf(offer));
        // The offer's `id` is stored as `offerId`, which the repeat check above and `soldOf` look
        // for.
        const { id, name, ticketName, contestName, tickets } = offer;
        world.passes.issue(user.id, now, { name, ticketName, contestName, tickets, offerId: id });
      }
      return { message: 'Your tickets are ready' };
    },
  ),
} satisfies Answers;
