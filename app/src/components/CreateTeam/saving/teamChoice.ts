import type { TeamChoice } from '@/core/api/operations/teams';
import type { MatchSquad, TeamDetail } from '@/core/records/teams';
import { chosenPlayers, type SelectionMap } from '../teamSelection';

export type Captains = { captainIds: number[]; viceCaptainIds: number[] };

type Team = Captains & { players: SelectionMap; substituteIds: readonly number[] };

/** As the service wants a team's players: their ids as text, the lowest first. */
const idTexts = (players: readonly { id: number }[]) =>
  players
    .map(({ id }) => id)
    .sort((one, other) => one - other)
    .map(String);

/** A saved team, as it would be sent. */
export const savedChoice = (
  matchId: number,
  { players = [], captainIds = [], viceCaptainIds = [], substitutes = [] }: Partial<TeamDetail>,
): TeamChoice => ({
  matchId,
  captainIds,
  vcIds: viceCaptainIds,
  playerIds: idTexts(players),
  substituteIds: substitutes.map(({ id }) => id),
});

/** What is sent of a team. Whoever has left the squad since the team was saved is left out, in every place. */
export function teamChoice(
  squad: MatchSquad,
  { players, captainIds, viceCaptainIds, substituteIds }: Team,
): TeamChoice {
  const chosen = chosenPlayers(squad, players);
  const isChosen = (id: number) => chosen.some((player) => player.id === id);
  const isInSquad = (id: number) => squad.players.some((player) => player.id === id);
  return {
    matchId: squad.matchId,
    captainIds: captainIds.filter(isChosen),
    vcIds: viceCaptainIds.filter(isChosen),
    playerIds: idTexts(chosen),
    substituteIds: substituteIds.filter((id) => isInSquad(id) && !isChosen(id)),
  };
}
