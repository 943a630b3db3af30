/*
 * Sends a team switch through sendOnce and supplies the means to find out, from the teams in the
 * contest, whether it took effect.
 */
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { sendOnce } from '@/core/api/sendOnce';
import type { TeamSwitch } from './teamSwitch';

const UNCLEAR =
  'Your connection broke off before we heard whether your teams are switched. Please switch again: it will not happen twice.';

export type ContestSwitch = TeamSwitch & { matchId: number; contestId: number };

/** Puts one team in the place of another. When the answer is lost, the teams in the contest tell. */
export function switchOnce(change: ContestSwitch) {
  const { matchId, contestId, oldTeamId, newTeamId } = change;
  return sendOnce<object>({
    send: async () => {
      const reply = await ApiWrapper.Api.switchTeam(change);
      return isApiError(reply) ? reply : {};
    },
    async find() {
      const reply = await ApiWrapper.Api.getMyTeams(matchId, contestId);
      if (isApiError(reply)) return reply;
      const joined = reply.userTeams.map(({ userTeamId }) => userTeamId);
      // For 3 replaced by 4, joined teams 1 and 4 mean done. With 1 and 3, or with 3 and 4, the
      // result is null: no switch is seen.
      return joined.includes(newTeamId) && !joined.includes(oldTeamId) ? {} : null;
    },
    unclear: UNCLEAR,
  });
}
