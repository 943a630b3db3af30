import type { CarromCardData, CarromTournament } from '@/core/records/carrom';
import type { Millis } from '@/core/records/units';
import { useAnswerInTime } from '@/ui/hooks/useSecondTick';

const isOver = (end: Millis | undefined, now: Millis) => !!end && end <= now;

/**
 * When the latest of these offers has ended, or 0. Judged by this time, each of them is over or still holds.
 */
export const useLastEnd = (ends: readonly (Millis | undefined)[]): Millis =>
  useAnswerInTime(ends.some(Boolean), (now) =>
    Math.max(0, ...ends.map((end) => (end && isOver(end, now) ? end : 0))),
  );

const nothing = { discEndTime: undefined, userPromoCodeId: undefined };

/**
 * The game as it is offered at that moment. Once its offer is over it costs the usual fee, without a promo
 * code. An offer without an end holds.
 */
export const gameAt = <Card extends CarromCardData>(now: Millis, card: Card): Card =>
  isOver(card.contestConfig.discEndTime, now)
    ? { ...card, contestConfig: { ...card.contestConfig, discEntryFee: null, ...nothing } }
    : card;

export const tournamentAt = (now: Millis, item: CarromTournament): CarromTournament =>
  isOver(item.discEndTime, now) ? { ...item, discEntryFee: undefined, ...nothing } : item;
