import type { SquadPlayer } from '@/core/records/teams';

export type SortKey = 'name' | 'points' | 'selectedBy' | 'credits';
export type Sort = { sortBy: SortKey; isAscending: boolean };

/** A value that is missing is neither smaller nor greater than another. */
function compare(one: string | number, other: string | number): number {
  if (typeof one === 'string' && typeof other === 'string') {
    return one.toLowerCase().localeCompare(other.toLowerCase());
  }
  return Number(one > other) - Number(one < other);
}

/** The first tap on a column sorts it upwards, a second one turns it. */
export const nextSort = (sort: Sort | null, sortBy: SortKey): Sort => ({
  sortBy,
  isAscending: sort?.sortBy === sortBy ? !sort.isAscending : true,
});

/**
 * Players of equal value keep the order that they had. Descending is the same list reversed, these players
 * included.
 */
export function sortPlayers(players: readonly SquadPlayer[], { sortBy, isAscending }: Sort): SquadPlayer[] {
  const sorted = [...players].sort((one, other) => compare(one[sortBy], other[sortBy]));
  return isAscending ? sorted : sorted.reverse();
}
