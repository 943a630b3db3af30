import type { MatchRecord } from '@/core/records/matches';
import type { SquadPlayer } from '@/core/records/teams';

type Sided = Pick<SquadPlayer, 'teamId' | 'teamName'>;
type MatchTeams = { [Team in 'team1' | 'team2']?: Pick<MatchRecord[Team], 'dName'> };

/** Both sides' ids, the lower one first: side 1 has the dark chip and the stock figures of its own. */
export const sideIds = (players: readonly Pick<Sided, 'teamId'>[]): number[] =>
  [...new Set(players.map(({ teamId }) => teamId))].sort((one, other) => one - other);

export const isFirstSide = (teamId: number, teamIds: readonly number[]) => teamId === teamIds[0];

/** Both sides' short names as the match has them; from the players where the match isn't known. */
export function sideNames(
  match: MatchTeams | null | undefined,
  players: readonly Sided[],
): [first: string | undefined, second: string | undefined] {
  if (match?.team1) return [match.team1.dName, match.team2?.dName];
  const [first, second] = sideIds(players);
  const nameOf = (id: number | undefined) => players.find(({ teamId }) => teamId === id)?.teamName;
  return [nameOf(first), nameOf(second)];
}
