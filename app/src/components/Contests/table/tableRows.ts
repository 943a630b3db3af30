/*
 * Works out the rows of the contest table from plain data, without touching the store. `nextOrder`
 * turns a tap into the next order; `tableRows` filters by tab, sorts, and only then inserts the
 * cards, so sorting never moves them.
 */
import type { NicZoneItem } from '@/core/notifier/zoneTypes';
import type { ContestRecord } from '@/core/records/contests';
import { insertZoneCards } from '../../Commons/zoneTemplates/insertZoneCards';

/**
 * `as const` keeps the keys literal, so `ColumnKey` follows this list. A key has to name a numeric
 * contest field, since `tableRows` subtracts the values.
 */
export const columns = [
  { title: 'Total Winnings', key: 'totalPrizeAmount' },
  { title: 'Winners', key: 'noOfWinners' },
  { title: 'Entry Fee', key: 'entryFee' },
] as const;

export type ColumnKey = (typeof columns)[number]['key'];
export type TableOrder = { sortBy?: ColumnKey; isAscending: boolean };

/** A new column starts ascending; the same one turns round. */
export const nextOrder = ({ sortBy, isAscending }: TableOrder, key: ColumnKey): TableOrder => ({
  sortBy: key,
  isAscending: sortBy === key ? !isAscending : true,
});

type Wanted = {
  contests: readonly ContestRecord[];
  order: TableOrder;
  /** Only the contests and cards of one tab; without it all of them and no cards. */
  tab?: number;
  matchId: number;
  cards: readonly NicZoneItem[];
};

export function tableRows({ contests, order: { sortBy, isAscending }, tab, matchId, cards }: Wanted) {
  // `filter` returns a new array, so the in-place sort and reverse below leave the store's list
  // alone.
  const rows = contests.filter(({ contestTabNumber }) => tab === undefined || contestTabNumber === tab);
  // A missing value counts as 0 and so comes first when ascending.
  if (sortBy) rows.sort((one, other) => (one[sortBy] ?? 0) - (other[sortBy] ?? 0));
  // Reversing also turns ties round: fees 50, 5, 50 of contests 1, 2, 3 give 2, 1, 3 upwards and
  // 3, 1, 2 downwards.
  if (sortBy && !isAscending) rows.reverse();
  const own = cards.filter(
    ({ contesttabofDisplay, matchofDisplay }) =>
      tab !== undefined && contesttabofDisplay === tab && matchofDisplay?.includes(matchId),
  );
  return insertZoneCards(
    rows.map((contest) => ({ contest })),
    own,
  );
}
