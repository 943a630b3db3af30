import type { ApiError } from '@/core/api/ApiError';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { SavedTeams, TeamChoice } from '@/core/api/operations/teams';
import { deepEqual } from '@/core/helpers/deepEqual';
import type { AppState } from '@/core/store/appStore';
import { savedChoice } from './teamChoice';

/** The user's teams of the match that the client has heard of. */
export function knownTeamIds({ contests, team }: Pick<AppState, 'contests' | 'team'>, matchId: number) {
  const { list } = contests;
  const listed = list.matchId === matchId ? list.userTeams : undefined;
  return [...(listed ?? []), ...(team.myTeams[matchId] ?? [])].map(({ userTeamId }) => userTeamId);
}

/** Whether the service has taken a new team whose answer is lost; null when it hasn't. */
export async function findSavedTeam(
  team: TeamChoice,
  knownIds: readonly number[],
): Promise<SavedTeams | ApiError | null> {
  const { Api } = ApiWrapper;
  const { matchId } = team;
  const reply = await Api.getMyTeams(matchId);
  if (isApiError(reply)) return reply;
  const { userTeams } = reply;
  for (const { userTeamId } of userTeams) {
    if (knownIds.includes(userTeamId)) continue;
    const detail = await Api.getTeamDetail(matchId, userTeamId);
    if (isApiError(detail)) return detail;
    const { substituteIds } = team;
    if (deepEqual({ ...savedChoice(matchId, detail), substituteIds }, team))
      return { matchId, userTeams, teamIdModified: userTeamId };
  }
  return null;
}

/** Whether a change of a saved team, its substitutes included, has reached the service; null when it hasn't. */
export async function findChangedTeam(
  team: TeamChoice,
  userTeamId: number,
): Promise<SavedTeams | ApiError | null> {
  const { Api } = ApiWrapper;
  const { matchId } = team;
  const detail = await Api.getTeamDetail(matchId, userTeamId);
  if (isApiError(detail)) return detail;
  if (!deepEqual(savedChoice(matchId, detail), team)) return null;
  const reply = await Api.getMyTeams(matchId);
  return isApiError(reply) ? reply : { matchId, userTeams: reply.userTeams, teamIdModified: userTeamId };
}
