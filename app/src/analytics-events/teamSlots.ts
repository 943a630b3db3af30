import { CreateTeam } from '@/core/constants/CreateTeam';
import type { TaxonomyStoreReader } from '@/shell/services/analytics/TaxonomyStoreReader';
import type { EarlySlots, EventParams } from './definition';
import { TaxonomyJourneys } from './journeys';

/** The service's answer to a save. */
export type SaveResponse = {
  team_id?: number;
  teamIdModified?: number;
  userTeams?: { userTeamId: number; userTeamName: string }[];
};

export const roleCode = (role: unknown): string | undefined =>
  (CreateTeam.PLAYER_ROLE_KEYS as Record<string, string>)[String(role)];

type PlayerSummary = {
  player_name?: string;
  player_specailization_type?: string;
  player_team?: string;
  player_id?: number;
};

/** A player of the open match's squad; an empty record when the squad has no such player. */
export function playerSummary(reader: TaxonomyStoreReader, playerId: unknown): PlayerSummary {
  const player = reader.getPlayerFromMatchSquadById(playerId);
  if (!player) return {};
  return {
    player_name: player.name,
    player_specailization_type: roleCode(player.role),
    player_team: player.teamName,
    player_id: player.id,
  };
}

/** Counted from 1 among the user's teams. */
export function teamNumber(response: SaveResponse | undefined, teamId: unknown): number | undefined {
  const index = response?.userTeams?.findIndex(({ userTeamId }) => userTeamId === teamId) ?? -1;
  return index < 0 ? undefined : index + 1;
}

/** Ties the events of a team to the visit of the create-team screen in which it was built. */
export const teamJourney: EarlySlots = (reader, journeys) => ({
  str5: {
    team_creation_journey_id: journeys[TaxonomyJourneys.CREATE_TEAM_EVENTS]?.journeyId ?? '',
    first_team_flag: reader.getIsMatchSquadHavingFirstTeamFlag(),
  },
});

export const teamJourneyWithNumber: EarlySlots = (reader, journeys, params: EventParams | undefined) => {
  const response = (params?.teamDetails as { response?: SaveResponse } | undefined)?.response;
  const { str5 } = teamJourney(reader, journeys, params ?? {});
  return { str5: { ...(str5 as object), team_number: teamNumber(response, response?.team_id) } };
};
