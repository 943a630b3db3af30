/*
 * Reports that the teams screen was opened, first with a general event and then with one chosen by
 * purpose: switching, selecting or just looking.
 */
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import type { MyTeamParams } from './myTeamParams';

const { CREATE_TEAM, MY_TEAMS } = TaxonomyEvents;

/** Of the bundle, where the team is for one. */
export const bundleReport = (params: MyTeamParams) => {
  // Only the parameters of a join carry joinModal; for others the flag is false and both ids are
  // undefined.
  const { inBundleJourney = false, bundleId, triggerId } = 'joinModal' in params ? params : {};
  return { inBundleJourney, bundleId, triggerId };
};

export function reportOpening(params: MyTeamParams, totalTeams: number) {
  Taxonomy.queue(CREATE_TEAM.T_MY_TEAMS_INITIATOR);
  if (params.toSwitch) Taxonomy.queue(MY_TEAMS.T_SWITCH_TEAM_LOADED);
  else if (params.select) Taxonomy.queue(MY_TEAMS.T_TEAM_SELECT_DURING_JOIN_LOADED, bundleReport(params));
  else Taxonomy.queue(MY_TEAMS.T_MY_TEAM_LOADED, { totalTeams });
}
