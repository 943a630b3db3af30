import { CreateTeam } from '@/core/constants/CreateTeam';
import type { MatchSquad, SquadPlayer } from '@/core/records/teams';
import type { SelectionMap } from '../teamSelection';

const { POINTS, PLAYER } = CreateTeam.SORTBY;

export type CandidateSort = { key: typeof POINTS | typeof PLAYER; isAscending: boolean };
/** A player, or the heading of those that follow. */
export type CandidateRow = { title: string; player?: SquadPlayer };

export const firstSort: CandidateSort = { key: POINTS, isAscending: false };

export const nextSort = (key: CandidateSort['key'], last: CandidateSort): CandidateSort => ({
  key,
  isAscending: key === last.key && !last.isAscending,
});

const compareTexts = (one: string, other: string) => Number(one > other) - Number(one < other);

/** Names that aren't ascending run from A to Z, credits from the highest. */
const compare = (one: SquadPlayer, other: SquadPlayer, key: CandidateSort['key']) =>
  key === PLAYER ? compareTexts(one.dName, other.dName) : other.credits - one.credits;

/** Who isn't in the team, under a heading for each role. Equals keep the squad's order. */
export function candidateRows(
  { players, teamRule }: Pick<MatchSquad, 'players' | 'teamRule'>,
  team: SelectionMap,
  { key, isAscending }: CandidateSort,
): CandidateRow[] {
  const sign = isAscending ? -1 : 1;
  return teamRule.playerRoleRule.flatMap(({ role }) => {
    const free = players.filter((player) => player.role === role && !team[player.id]);
    const sorted = free.sort((one, other) => sign * compare(one, other, key));
    const title = CreateTeam.PLAYER_ROLES_STRING[role] ?? '';
    return sorted.length ? [{ title }, ...sorted.map((player) => ({ title, player }))] : [];
  });
}
