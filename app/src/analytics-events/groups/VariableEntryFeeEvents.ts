/*
 * Builds the events of the entry-fee overlay under the contest journey. All but the last take
 * their slots from `feeOverlay`, which looks up contest and match through the reader, or from
 * `tileChosen`, which adds the tapped tile to that result.
 */
import type { Slots } from '../definition';
import { eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { contest, match, paramsInStr2 } from '../slots';

const event = eventsOf(TaxonomyJourneys.CONTEST);

const feeOverlay: Slots = (reader, params) => {
  // An unknown contest gives an empty record: `totalTeams` is then undefined, but `str6` is still
  // an object.
  const form = contest(reader, params);
  return { str2: { totalTeams: form.user_joined_teams }, str4: match(reader, params), str6: form };
};

const tileChosen: Slots = (reader, params) => {
  const slots = feeOverlay(reader, params);
  const chosen = { tile_number_selected: params.tileNum, tile_value_selected: params.tileValue };
  // Merges into a new `str6`, so the record that `contest` returned stays unchanged.
  return { ...slots, str6: { ...(slots.str6 as object), ...chosen } };
};

export const VariableEntryFeeEvents = {
  T_ENTRY_FEE_BLOCK_CLICK: event('click_on_entry_fee_block_on_the_bte_contest_tile', feeOverlay),
  T_VARIABLE_POPUP_LOAD: event('load_of_entry_fee_selection_overlay', feeOverlay),
  T_VARIABLE_TILE_CLICK: event('click_on_tile_on_bte_variable_entry_fee_pop_up', tileChosen),
  T_CUSTOM_AMOUNT_CLICKED: event('click_on_custom_amount_field_on_bte_variable_entry_fee_pop_up', feeOverlay),
  T_JOIN_CTA_CLICK: event('click_on_join_cta_on_bte_variable_entry_fee_pop_up', feeOverlay),
  T_CLOSE_EFEE_POPUP: event('click_on_cross_on_bte_variable_entry_fee_pop_up', feeOverlay),
  EXPERT_TEAM_CLICK: event('experts_team_clicked', paramsInStr2),
};
