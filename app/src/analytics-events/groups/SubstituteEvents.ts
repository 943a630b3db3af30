import type { Slots } from '../definition';
import { eventsOf } from '../eventKinds';
import { type TaxonomyJourney, TaxonomyJourneys } from '../journeys';
import { match } from '../slots';
import { playerSummary, teamJourneyWithNumber } from '../teamSlots';

/** Carries the match and the visit in which the team was built. */
const substituteEvents = (journey: TaxonomyJourney) => (label: string, slots?: Slots) => ({
  ...eventsOf(journey)(label, (reader, params) => ({
    str4: match(reader, params),
    ...slots?.(reader, params),
  })),
  pre: teamJourneyWithNumber,
});

const event = substituteEvents(TaxonomyJourneys.TEAM);
const teamPreviewEvent = substituteEvents(TaxonomyJourneys.TEAM_PREVIEW);

const substitute: Slots = (reader, params) => ({
  str3: { ...playerSummary(reader, params.playerId), substitute_level: params.subsLevel },
});

export const SubstituteEvents = {
  CLICK_ON_ADD_SUBSTITUTE_CHOOSE_CAPTAIN_SCREEN: event('click_on_add_substitute_from_CVC_screen'),
  LOAD_OF_SUBSTITUTE_OVERLAY: event('load_of_substitute_overlay'),
  CLICK_ON_OK_GOT_IT_CTA_SUBSTITUTE_OVERLAY: event('click_on_ok_got_it_CTA_substitute_overlay'),
  LOAD_OF_SUBSTITUTE_PAGE: event('load_of_substitute_page'),
  CLICK_ON_BACK_SUBSTITUTE_PAGE: event('click_on_back_substitute_page'),
  CLICK_ON_SUB_RULE_SUBSTITUTE: event('click_on_sub_rule_substitute'),
  SELECT_ON_SUBSTITUTE_RADIOBUTTON: event('select_on_substitute_radiobutton', substitute),
  DESELECT_ON_SUBSTITUTE_RADIOBUTTON: event('deselect_on_substitute_radiobutton', substitute),
  CLICK_ON_CLOSE_SUBSTITUTE_PLAYER: event('click_on_close_substitute_player', substitute),
  CLICK_ADD_EDIT_SUBSTITUTE_FROM_MY_TEAM: event(
    'click_add_edit_substitute_from_my_team',
    (_reader, { ctaText }) => ({ str3: { CTA_text: ctaText } }),
  ),
  CLICK_TEAM_PREVIEW_SUBSTITUTE_DRAWER: teamPreviewEvent(
    'click_team_preview_substitute_drawer',
    (_reader, { action, teamFlag }) => ({ str3: { action, team_flag: teamFlag || 'own' } }),
  ),
  SAVE_TEAM_SUCCESSFUL: event('save_team_successful', (_reader, { substitutePlayers }) => ({
    str3: { substitute_players: substitutePlayers },
  })),
  CLICK_ON_SAVE_TEAM: event('click_on_save_team', (_reader, { ctaText }) =>
    ctaText ? { str3: { CTA_text: ctaText } } : {},
  ),
};
