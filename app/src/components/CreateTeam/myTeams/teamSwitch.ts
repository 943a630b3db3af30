import type { UserTeam } from '@/core/records/teams';

/** The joined team that gives up its place, and the one that takes it. */
export type TeamSwitch = { oldTeamId: number; newTeamId: number };

/** The user may have switched on another device meanwhile. */
export const isPossible = ({ oldTeamId, newTeamId }: TeamSwitch, joined: readonly number[]) =>
  joined.includes(oldTeamId) && !joined.includes(newTeamId);

/** The team in question, or the one that has taken its place since. */
export const teamInPlace = (
  teamId: number | undefined,
  joined: readonly number[],
  joinedBefore: readonly number[],
) =>
  teamId === undefined || joined.includes(teamId)
    ? teamId
    : joined.find((each) => !joinedBefore.includes(each));

/** Against a score, the teams that are in beside the one in question have nothing to do with it. */
export const teamsToSwitch = (teams: readonly UserTeam[], joined: readonly number[], currentTeam?: number) =>
  teams.filter(({ userTeamId }) => userTeamId === currentTeam || !joined.includes(userTeamId));

type Joined = {
  /** The user's teams in the contest. */
  joined: readonly number[];
  /** The one to give up, where the user has said which. */
  currentTeam?: number;
};

/** What is chosen after a tap: a free team comes in, a tap on the team that would go keeps it. */
export function tapTeam(
  chosen: TeamSwitch | null,
  teamId: number,
  { joined, currentTeam }: Joined,
): TeamSwitch | null {
  if (joined.includes(teamId)) return teamId === chosen?.oldTeamId ? null : chosen;
  if (!joined.length || teamId === chosen?.newTeamId) return chosen;
  return { oldTeamId: currentTeam ?? Math.min(...joined), newTeamId: teamId };
}
