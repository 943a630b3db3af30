/*
 * Builds the free and the cash lists of carrom cards from one fixed table. gameMap splits the
 * table by fee, asks offerOf for the discount that a card has at the moment and lets cardData
 * merge the two into a record. Nothing is remembered between calls: the used promo codes and both
 * times come from the caller.
 */
import type { CarromCardData, CarromGameMap } from '@/core/records/carrom';
import type { Millis } from '@/core/records/units';
import { HOUR, MINUTE } from './fixtures';

type Offer = { fee: number; promoCodeId: number };
export type Card = {
  id: number;
  fee: number;
  prize: number;
  pucks: number;
  hasQueen: boolean;
  offer?: Offer;
};

export const cards: Card[] = [
  { id: 801, fee: 0, prize: 100, pucks: 4, hasQueen: false },
  { id: 802, fee: 0, prize: 250, pucks: 9, hasQueen: true },
  { id: 811, fee: 10, prize: 18, pucks: 4, hasQueen: false },
  { id: 812, fee: 25, prize: 45, pucks: 6, hasQueen: false, offer: { fee: 15, promoCodeId: 72 } },
  { id: 813, fee: 50, prize: 90, pucks: 9, hasQueen: true },
  { id: 814, fee: 100, prize: 180, pucks: 9, hasQueen: true, offer: { fee: 0, promoCodeId: 73 } },
  { id: 815, fee: 500, prize: 900, pucks: 9, hasQueen: true },
];

const OFFERED_EVERY = 2 * HOUR;
const OFFERED_FOR = 110 * MINUTE;

/** For how much less the game is offered, and until when; nothing between two offers, nor after it was used. */
export function offerOf({ offer }: Card, usedPromoCodes: Set<number>, begunAt: Millis, now: Millis) {
  // The remainder is the time since the current two-hour round began. Five hours after begunAt it
  // is one hour, so the round began at 4:00 and its offer ends at 5:50, which leaves ten minutes
  // without one.
  const endsAt = now - ((now - begunAt) % OFFERED_EVERY) + OFFERED_FOR;
  return offer && !usedPromoCodes.has(offer.promoCodeId) && now < endsAt ? { ...offer, endsAt } : undefined;
}

function cardData(card: Card, offer: ReturnType<typeof offerOf>, now: Millis): CarromCardData {
  const { id, fee, prize, pucks, hasQueen } = card;
  // The player count swings between 0.5 and 2.5 times a base taken from the id: 801 gives 3 * 9 +
  // 4 = 31, so 16 to 78. A discounted fee of 0 survives the `??`, as only a missing offer turns
  // into null.
  return {
    activePlayers: Math.round((4 + (id % 7) * 9) * (1.5 + Math.sin(now / (5 * MINUTE) + id))),
    contestConfig: {
      id,
      userPromoCodeId: offer?.promoCodeId,
      entryFee: fee,
      discEntryFee: offer?.fee ?? null,
      discEndTime: offer?.endsAt,
      winPrize: prize,
      puckCount: pucks,
      queenPresent: hasQueen,
      gameFormat: 100,
      serviceFeeType: 1,
      serviceFee: 10,
    },
  };
}

/** An offer holds for one game. */
export function gameMap(usedPromoCodes: Set<number>, begunAt: Millis, now: Millis): CarromGameMap {
  const shown = (isForCash: boolean) =>
    cards
      .filter(({ fee }) => fee > 0 === isForCash)
      .map((card) => cardData(card, offerOf(card, usedPromoCodes, begunAt, now), now));
  const forCash = shown(true);
  // Keeps the order of the cash cards, so an index means the same card in both lists; index 2 is
  // the one for 50.
  const eFeeSlider = forCash.map(({ contestConfig }) => contestConfig.entryFee);
  return { '1': { gameCards: shown(false) }, '2': { gameCards: forCash, eFeeSlider, defGameCardIdx: 2 } };
}
