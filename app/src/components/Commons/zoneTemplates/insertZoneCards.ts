import type { NicZoneItem } from '@/core/notifier/zoneTypes';

/** A promotional card among the rows of a list. */
export type CardRow = { card: NicZoneItem; isJoined?: false };

export const isCardRow = (row: object): row is CardRow => 'card' in row;

/** A card that was sent again with another text stands beside the first one, under the same id. */
export const cardKey = ({ card }: CardRow) => `card-${card.id}-${card.indexofdisplay}`;

/**
 * Puts each card at the position that the service chose for it. Of two cards for one position the later
 * one stays, and a card whose position lies past the end comes last.
 */
export function insertZoneCards<Row extends object>(
  rows: readonly Row[],
  cards: readonly NicZoneItem[],
): (Row | CardRow)[] {
  const placed: (Row | CardRow)[] = [...rows];
  for (const card of cards) {
    const position = card.indexofdisplay;
    if (position == null) continue;
    const there = placed[position];
    if (there) placed.splice(position, isCardRow(there) ? 1 : 0, { card });
    else placed.push({ card });
  }
  return placed;
}
