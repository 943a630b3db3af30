import type { Slots } from '../definition';
import { eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { contest, match } from '../slots';

const event = eventsOf(TaxonomyJourneys.CONTEST);

/** The match and the contest stand one slot lower than in the other events. */
const detailLoaded: Slots = (reader, params) => {
  const form = contest(reader, params);
  return { str2: match(reader, params), str3: { totalTeams: form.user_joined_teams }, str4: form };
};

/** Before the match is live such a team stays closed, with an error. */
const foreignTeam: Slots = (reader, params) => ({
  str2: params.data,
  str3: params.error,
  str4: match(reader, params),
});

export const LeaderboardEvents = {
  T_CONTEST_DETAIL_LOAD: event('contest_detail_load', detailLoaded),
  T_SWITCH_TEAM_INITIATOR: event('switch_team_clicked'),
  T_MY_TEAM_CLICKED: event('my_teams_clicked', (reader, params) => ({
    str2: params.data,
    str4: match(reader, params),
  })),
  T_OTHERS_TEAM_CLICKED: event('others_teams_clicked', foreignTeam),
  T_BTE_EXPERT_TEAM_CLICK: event('experts_team_clicked', foreignTeam),
};
