/*
 * Checks `nextOrder` and `tableRows` together on four small contests and one zone card: the
 * direction of the sort, the order of ties, the place of the card and the tab filter.
 */
import type { NicZoneItem } from '@/core/notifier/zoneTypes';
import type { ContestRecord } from '@/core/records/contests';
import { isCardRow } from '../../Commons/zoneTemplates/insertZoneCards';
import { nextOrder, type TableOrder, tableRows } from './tableRows';

const contest = (contestId: number, entryFee: number, contestTabNumber = 1) =>
  ({ contestId, entryFee, contestTabNumber }) as ContestRecord;
/**
 * Contests 1 and 3 tie at 50 to show how equal rows move; contest 4 sits in tab 2.
 */
const contests = [contest(1, 50), contest(2, 5), contest(3, 50), contest(4, 9, 2)];
const card = {
  id: 7,
  indexofdisplay: 1,
  contesttabofDisplay: 1,
  matchofDisplay: [10],
} as unknown as NicZoneItem;

const shown = (order: TableOrder, tab?: number) =>
  tableRows({ contests, order, tab, matchId: 10, cards: [card] }).map((row) =>
    isCardRow(row) ? 'card' : row.contest.contestId,
  );

test('a column sorts up, then down; equal rows turn round with it, and the cards stay', () => {
  const up = nextOrder({ isAscending: false }, 'entryFee');
  expect(shown({ isAscending: false }, 1)).toEqual([1, 'card', 2, 3]);
  expect(shown(up, 1)).toEqual([2, 'card', 1, 3]);
  expect(shown(nextOrder(up, 'entryFee'), 1)).toEqual([3, 'card', 1, 2]);
  // Without a tab, contest 4 joins in by its fee of 9 and the card is gone.
  expect(shown(up)).toEqual([2, 4, 1, 3]);
});
