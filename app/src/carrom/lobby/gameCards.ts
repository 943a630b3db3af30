import type { CarromCardData, CarromGameMap } from '@/core/records/carrom';

/** `label`: its fee is written under the slider. */
export type CashCard = CarromCardData & { label?: boolean };
export type Games = { cash: readonly CashCard[]; practice: readonly CarromCardData[] };

export function gamesOf(map: CarromGameMap): Games {
  const { gameCards = [], eFeeSlider = [] } = map['2'] ?? {};
  return {
    cash: gameCards.map((card) =>
      eFeeSlider.includes(card.contestConfig.entryFee) ? { ...card, label: true } : card,
    ),
    practice: map['1']?.gameCards ?? [],
  };
}

/** Links have ids as text, the service as numbers. -1 without such a game. */
export const placeOfGame = (cards: readonly CarromCardData[] = [], id: string | number | undefined) =>
  cards.findLastIndex(({ contestConfig }) => String(contestConfig.id) === String(id));

/** The cash game to begin with: the service's choice, else that of a link. */
export function defaultCard(map: CarromGameMap, linkedId: string | undefined): number | undefined {
  const { gameCards = [], defGameCardIdx } = map['2'] ?? {};
  const at = Math.min(gameCards.length - 1, defGameCardIdx || placeOfGame(gameCards, linkedId));
  return gameCards[Math.max(0, at)]?.contestConfig.id;
}
