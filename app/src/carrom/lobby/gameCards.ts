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

/** The cash card to begin with: the service's choice, else that of a link. */
export function defaultCard(map: CarromGameMap, gameId: string | number | null | undefined): number {
  const { gameCards = [], defGameCardIdx } = map['2'] ?? {};
  const linked = gameCards.findLastIndex(({ contestConfig }) => String(contestConfig.id) === String(gameId));
  return Math.max(0, Math.min(gameCards.length - 1, defGameCardIdx || linked));
}
