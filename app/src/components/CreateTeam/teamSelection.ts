import type { MatchSquad, SquadPlayer } from '@/core/records/teams';

/** By player id. A player who was picked and dropped again stays, as false: only true counts. */
export type SelectionMap = Readonly<Record<string, boolean>>;

/** A team as the screens that build it hand it to each other. */
export type TeamSelection = {
  players: SelectionMap;
  captainIds?: number[];
  viceCaptainIds?: number[];
  /** In order of priority. */
  substitutes?: SquadPlayer[];
};

type Players = Pick<MatchSquad, 'players'>;

/** The picked players that the squad still holds, in its order. */
export const chosenPlayers = ({ players }: Players, selection: SelectionMap): SquadPlayer[] =>
  players.filter(({ id }) => selection[id] === true);

/** The team's players as a selection; whoever has left the squad since it was saved is left out. */
export function selectionOf(team: readonly { id: number }[], { players }: Players): SelectionMap {
  const inSquad = new Set(players.map(({ id }) => id));
  return Object.fromEntries(team.filter(({ id }) => inSquad.has(id)).map(({ id }) => [id, true]));
}
