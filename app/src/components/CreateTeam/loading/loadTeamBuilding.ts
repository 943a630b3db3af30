import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { MatchSquad, TeamDetail } from '@/core/records/teams';
import { sideIds } from '../matchSides';
import type { OnlyStep, TeamJourney } from '../teamJourney';
import { selectionOf } from '../teamSelection';

type Loaded = {
  /** Each is absent when its own request failed; a new team asks for none. */
  squad?: MatchSquad;
  team?: TeamDetail;
  hasTeamFailed: boolean;
  errorMessage?: string;
};

/** Squad and saved team at once. The squad's failure is the one to tell. */
export async function loadTeamBuilding({ matchId, teamId, edit, duplicate }: TeamJourney): Promise<Loaded> {
  const { Api } = ApiWrapper;
  const [squad, team] = await Promise.all([
    Api.getMatchSquad(matchId),
    teamId !== undefined && (edit || duplicate) ? Api.getTeamDetail(matchId, teamId) : undefined,
  ]);
  const failed = [squad, team].find((reply) => reply && isApiError(reply));
  return {
    squad: isApiError(squad) ? undefined : squad,
    team: !team || isApiError(team) ? undefined : team,
    hasTeamFailed: !!team && isApiError(team),
    errorMessage: failed && isApiError(failed) ? failed.errorMessage : undefined,
  };
}

type Pictured = Pick<TeamJourney, 'isDYW'> & { dywBackGroundImageUrl?: string };

/** A saved team goes straight to its substitutes. */
export function getDataforSubstituteScren(
  squad: MatchSquad,
  team: TeamDetail,
  { isDYW, dywBackGroundImageUrl }: Pictured,
): OnlyStep {
  const { userTeamId, players, captainIds, viceCaptainIds } = team;
  return {
    matchId: squad.matchId,
    teamId: userTeamId,
    teamIds: sideIds(squad.players),
    edit: true,
    editSubstitutes: true,
    duplicate: false,
    selectedCaptainVC: { captainIds, viceCaptainIds },
    selectedPlayers: { players: selectionOf(players, squad) },
    isDYW: !!isDYW,
    dywBackGroundImageUrl: dywBackGroundImageUrl ?? null,
  };
}
