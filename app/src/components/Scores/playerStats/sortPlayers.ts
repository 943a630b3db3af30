import type { CompletedPlayer } from '@/core/records/players';

export type SortKey = 'name' | 'selectPerc' | 'points';
export type Sorting = { sortBy?: SortKey; isAscending: boolean };

/** The same column again turns the order round; another one starts with its lowest. */
export const nextSorting = ({ sortBy, isAscending }: Sorting, key: SortKey) => ({
  sortBy: key,
  isAscending: key === sortBy ? !isAscending : true,
});

const nameOf = (player: CompletedPlayer) => String(player.name ?? '').toLowerCase();

/** Descending is ascending reversed, also among equals. */
export function sortPlayers(players: readonly CompletedPlayer[], key: SortKey, isAscending: boolean) {
  const sorted = [...players].sort((one, other) =>
    key === 'name' ? nameOf(one).localeCompare(nameOf(other)) : Number(one[key]) - Number(other[key]),
  );
  return isAscending ? sorted : sorted.reverse();
}
