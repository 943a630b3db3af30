/*
 * Builds the contest page events on the CONTEST journey, pairing a label with a function that lays
 * out the payload from the store reader and the caller's params. Match data goes into str4, and
 * section or contest data into str6. Ids are mostly copied straight from params; two builders also
 * call match(reader, params), so their result depends on the store as well.
 */
import type { Slots } from '../definition';
import { eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { match, sectionId } from '../slots';

const event = eventsOf(TaxonomyJourneys.CONTEST);

/**
 * Shared by the events that report nothing beyond the match id. The id comes from params alone, so
 * a caller that leaves out matchId sends match_id as undefined.
 */
const matchId: Slots = (_reader, params) => ({ str4: { match_id: params.matchId } });

/**
 * T_LOAD_OF_SECTION_PAGE hands over params.sectionDetails as the whole of str6, so there the
 * caller decides the keys.
 */
export const ContestsV2Events = {
  T_CONTEST_VIEW_ALL_SECTION_VIEW: event('click_on_view_all_in_contest_section_view', (_reader, params) => ({
    str4: { match_id: params.matchId },
    str6: { section_id: params.sectionId },
  })),
  T_CLICK_ON_SORT_CONTEST_PAGE: event('click_on_sort_contest_page', (_reader, params) => ({
    str4: { match_id: params.matchId },
    str6: { section_id: params.sectionId, sort_type: params.sortType },
  })),
  T_CLICK_ON_FILTER_CONTEST_PAGE: event('click_on_filter_tag_contest_page', (_reader, params) => ({
    str4: { match_id: params.matchId },
    str6: { section_id: params.sectionId },
  })),
  T_CLICK_ON_ALL_CONTEST_TAB: event('click_on_all_contest_tab', matchId),
  T_CLICK_ON_MY_CONTEST_TAB: event('click_on_my_contests_tab', matchId),
  T_CLICK_ON_PRIVATE_CONTEST: event('click_on_create_private_contest', matchId),
  T_CLICK_ON_CREATE_TEAM: event('create_team_start', matchId),
  T_CLICK_ON_MY_TEAM: event('my_teams_clicked', matchId),
  T_LOAD_OF_SECTION_PAGE: event('load_of_section_page', (_reader, params) => ({
    str4: { match_id: params.matchId },
    str6: params.sectionDetails,
  })),
  T_CLICK_ON_LEGENDS_CONTEST_TILE: event('click_on_legends_contest_tile', (_reader, params) => ({
    str4: { match_id: params.matchId },
    str6: { section_id: sectionId(params), contest_id: params.contestId },
  })),
  T_CLICK_ON_CONTEST_BOTTOM_LINE: event('click_on_contest_bottom_line', (reader, params) => ({
    str4: match(reader, params),
    str6: {
      section_id: sectionId(params),
      contest_id: params.contestId,
      contest_category: params.contestCategory,
    },
  })),
  T_CLICK_ON_DYW_INFO_MODAL: event('click_on_i_icon_dyw', (reader, params) => ({
    str4: { match_id: params.matchId, match_status: match(reader, params).match_status },
    str6: { section_id: params.sectionId },
  })),
};
