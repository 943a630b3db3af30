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

const offerEnds = (now: Millis) => now - (now % (2 * HOUR)) + 2 * HOUR + 10 * MINUTE;

function cardData(
  { id, fee, prize, pucks, hasQueen, offer }: Card,
  hasUsed: boolean,
  now: Millis,
): CarromCardData {
  const isOffered = !!offer && !hasUsed;
  return {
    activePlayers: Math.round((4 + (id % 7) * 9) * (1.5 + Math.sin(now / (5 * MINUTE) + id))),
    contestConfig: {
      id,
      userPromoCodeId: isOffered ? offer.promoCodeId : undefined,
      entryFee: fee,
      discEntryFee: isOffered ? offer.fee : null,
      discEndTime: isOffered ? offerEnds(now) : undefined,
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
export function gameMap(usedPromoCodes: Set<number>, now: Millis): CarromGameMap {
  const shown = (isForCash: boolean) =>
    cards
      .filter(({ fee }) => fee > 0 === isForCash)
      .map((card) => cardData(card, usedPromoCodes.has(card.offer?.promoCodeId ?? 0), now));
  const forCash = shown(true);
  const eFeeSlider = forCash.map(({ contestConfig }) => contestConfig.entryFee);
  return { '1': { gameCards: shown(false) }, '2': { gameCards: forCash, eFeeSlider, defGameCardIdx: 2 } };
}
