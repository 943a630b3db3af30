/*
 * Holds the sortable columns and the rules for ordering players by them. nextOrder turns a tap
 * into a direction, and orderPlayers applies the stored field and direction to a list.
 */
import type { SquadPlayer } from '@/core/records/teams';

export type SortOrder = 'asc' | 'dec';
export type SortField = 'name' | 'points' | 'selectedBy' | 'credits';

export const sortColumns: readonly { key: SortField; label: string; first: SortOrder }[] = [
  { key: 'name', label: 'Players', first: 'asc' },
  { key: 'points', label: 'Points', first: 'dec' },
  { key: 'selectedBy', label: 'Sel %', first: 'dec' },
  { key: 'credits', label: 'Credits', first: 'dec' },
];

export const reversed = (order?: SortOrder): SortOrder => (order === 'asc' ? 'dec' : 'asc');

type Sort = { sortField?: string; sortOrder?: SortOrder };

/** The order that a tap on a column's heading asks for. */
export function nextOrder(key: SortField, { sortField, sortOrder }: Sort): SortOrder {
  if (key === sortField) return reversed(sortOrder);
  return sortColumns.find((column) => column.key === key)?.first ?? 'asc';
}

/**
 * A missing number counts as 0.
 */
const compare = (one: SquadPlayer, other: SquadPlayer, key: SortField) =>
  key === 'name' ? one.name.localeCompare(other.name) : (one[key] ?? 0) - (other[key] ?? 0);

/** Players of equal value keep the squad's order, whichever way the list is turned. */
export function orderPlayers(players: readonly SquadPlayer[], { sortField, sortOrder }: Sort) {
  // An unknown or absent field returns the given array itself, not a copy.
  const key = sortColumns.find((column) => column.key === sortField)?.key;
  if (!key) return players;
  // Turning the sign, not the finished list, keeps equals in place: credits 8, 9, 8 for players 1,
  // 2, 3 give 2, 1, 3 with 'dec' and 1, 3, 2 with 'asc'.
  const sign = sortOrder === 'asc' ? 1 : -1;
  return [...players].sort((one, other) => sign * compare(one, other, key));
}
