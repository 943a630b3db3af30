/*
 * Checks where cards land among five rows, written as a list of match ids and card names.
 */
import type { NicZoneItem } from '@/core/notifier/zoneTypes';
import { insertZoneCards, isCardRow } from './insertZoneCards';

const rows = [1, 2, 3, 4, 5].map((matchId) => ({ matchId }));
const card = (id: number, indexofdisplay?: number) => ({ id, indexofdisplay }) as NicZoneItem;
const order = (...cards: NicZoneItem[]) =>
  insertZoneCards(rows, cards).map((row) => (isCardRow(row) ? `card ${row.card.id}` : row.matchId));

test('cards take their positions among the rows', () => {
  // A position counts the rows before the card, so 2 puts it after the second.
  expect(order(card(7, 2))).toEqual([1, 2, 'card 7', 3, 4, 5]);
  // Positions include cards already placed: card 8 finds row 1 at index 1, right behind card 7,
  // and pushes it down.
  expect(order(card(7, 0), card(8, 1))).toEqual(['card 7', 'card 8', 1, 2, 3, 4, 5]);
  expect(order(card(7, 2), card(8, 2))).toEqual([1, 2, 'card 8', 3, 4, 5]);
  expect(order(card(7, 9))).toEqual([1, 2, 3, 4, 5, 'card 7']);
  // A card without a position is left out.
  expect(order(card(7))).toEqual([1, 2, 3, 4, 5]);
});
