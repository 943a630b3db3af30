import type { UserTeam } from '@/core/records/teams';
import type { Slots } from '../definition';
import { eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { boosterMatch, match, paramsInStr2 } from '../slots';

const event = eventsOf(TaxonomyJourneys.CONTEST);

const teamAndMatch: Slots = (reader, params) => {
  const team = params.team as UserTeam & { players?: unknown };
  return {
    str2: {
      team_name: team.userTeamName,
      players: team.players,
      captain_name: team.captainName[0],
      vice_captain_name: team.viceCaptainName[0],
    },
    str4: match(reader, params),
  };
};

const switchedTeam: Slots = (reader, params) => ({
  ...teamAndMatch(reader, params),
  str6: params.contestData,
});

type PerkInfo = { name?: string; cost?: number; boosterMultiplier?: number };

const boosterApplied: Slots = (reader, params) => {
  const { name, cost, boosterMultiplier } = params.perkInfo as PerkInfo;
  return {
    ...boosterMatch(reader, params),
    str3: {
      booster_name: name,
      coin_for_booster: `${cost} coins`,
      perkid: params.perk,
      booster_multiplier_value: `${boosterMultiplier}X`,
    },
    str6: { contest_id: params.contestId, teamid: params.teamId },
  };
};

const paramsInStr5: Slots = (_reader, params) => ({ str5: params });

export const MyTeamsEvents = {
  T_SWITCH_TEAM_SELECT: event('switch_team_select', switchedTeam),
  T_SWITCH_TEAM_DESELECT: event('switch_team_deselect', switchedTeam),
  T_CREATE_TEAM_DURING_SWITCH: event('create_team_clicked_on_switch_team', (_reader, params) =>
    params.errorMessage ? { str8: params } : { str2: params },
  ),
  T_SWITCH_TEAM_ERROR: event('switch_team_error', paramsInStr2),
  T_MY_TEAM_LOADED: event('my_teams_loaded', paramsInStr2),
  T_SWITCH_TEAM_LOADED: event('switch_team_loaded'),
  T_TEAM_SELECT_DURING_JOIN_LOADED: event('team_select_on_join_loaded', paramsInStr5),
  T_TEAM_EDIT_CLICKED: event('edit_team_clicked', teamAndMatch),
  T_TEAM_PREVIEW_CLICKED: event('preview_team_clicked', teamAndMatch),
  T_TEAM_DUPLICATE_CLICKED: event('duplicate_team_clicked', teamAndMatch),
  T_TEAM_JOIN_CLICKED: event('click_join_from_choose_team', paramsInStr5),
  T_CREATE_NEW_TEAM_CLICKED: event('create_new_team_clicked', (_reader, params) => {
    if (params.errorMessage) return { str8: params };
    return params.inBundleJourney ? { str5: params } : { str2: params };
  }),
  T_SWITCH_TEAM_CTA_CLICKED: event('switch_team_cta_clicked'),
  T_SWITCH_TEAM_CONFIRM_CTA_CLICKED: event('switch_team_confirm_cta_clicked'),
  T_SWITCH_TEAM_CANCEL_CTA_CLICKED: event('switch_team_cancel_cta_clicked'),
  T_LOAD_OF_SELECT_TEAM_FOR_BOOSTER: event('Load_of_select_team_for_booster', boosterMatch),
  T_CLICK_ON_APPLY_CTA_UNDER_TEAM_SELECTION: event('click_on_apply_CTA_under_team_selection', boosterApplied),
};
