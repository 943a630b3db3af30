/*
 * Builds the BTS contest events, which differ only in their label. The local event helper binds
 * both the contest journey and one slot builder, so the match goes into str4 and the caller's
 * contestData into str6 for each of them.
 */
import type { Slots } from '../definition';
import { eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { match } from '../slots';

/** The contest as the feature holds it, not the collector's form of it. */
const matchAndPassedContest: Slots = (reader, params) => ({
  str4: match(reader, params),
  str6: params.contestData,
});

/**
 * Takes a label only; an event that needs other slots has to call eventsOf itself.
 */
const event = (label: string) => eventsOf(TaxonomyJourneys.CONTEST)(label, matchAndPassedContest);

/**
 * Callers have to pass contestData, as str6 is undefined without it.
 */
export const BtsEvents = {
  T_CONTEST_CLICK_ON_BTS_NEXT: event('click_on_bts_next'),
  CLICK_ON_BACK_INSIDE_BTS_TILE: event('click_on_back_inside_bts_tile'),
  CLICK_ON_BTS_SLIDER_MILESTONES: event('click_on_bts_slider_milestones'),
  CLICK_ON_BTS_MINUS: event('click_on_bts_minus'),
  CLICK_ON_BTS_PLUS: event('click_on_bts_plus'),
  CLICK_ON_BTS_PRIZE_BREAK_UP: event('click_on_bts_prize_break_up'),
  CLICK_ON_JOIN_CTA_YES: event('click_on_join_cta_yes'),
  CLICK_ON_JOIN_CTA_CANCEL: event('click_on_join_cta_cancel'),
  CLICK_ON_YOUR_PERFORMANCE: event('click_on_your_performance'),
  CLICK_ON_YOUR_INFORMATION: event('click_on_your_information'),
  CLICK_ON_LEADERBOARD_BTE: event('click_on_leaderboard_bte'),
  CLICK_ON_BTS_CONTEST_TILE: event('click_on_bts_contest_tile'),
  T_CLICK_ON_TEAM_DETAIL_BUTTON_IN_CONTEST: event('click_on_team_detail_button_in_contest'),
};
