import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { TeamChoice } from '@/core/api/operations/teams';
import type { MatchSquad } from '@/core/records/teams';

/**
 * The players of a refused team who have left the squad since it was loaded, and the squad as it is now. Null
 * when the refusal has another reason.
 */
export async function findLeavers({ matchId, playerIds, substituteIds }: TeamChoice, known: MatchSquad) {
  const squad = await ApiWrapper.Api.getMatchSquad(matchId);
  if (isApiError(squad)) return null;
  const here = new Set(squad.players.map(({ id }) => id));
  const leavers = known.players.filter(
    ({ id }) => !here.has(id) && (playerIds.includes(String(id)) || substituteIds.includes(id)),
  );
  return leavers.length ? { squad, leavers } : null;
}

export function leaversText(leavers: readonly { name: string }[]) {
  const names = leavers.map(({ name }) => name);
  const last = names.pop();
  return names.length
    ? `${names.join(', ')} and ${last} have left the squad. Please choose other players`
    : `${last} has left the squad. Please choose another player`;
}
