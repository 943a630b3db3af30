/*
 * Builds the events of the contest list, contest tiles, contest details and private contests. Slot
 * functions combine two sources, the params the caller passes and the contests data held behind
 * the store reader. The usual layout is the match in str4 and the contest in str6, though some
 * events depart from it. Small helpers work out VIP status, leaderboard id and match status, and
 * the larger slot functions are put together from them.
 */
import { Contest } from '@/core/constants/Contest';
import { Match } from '@/core/constants/Match';
import type { ContestRecord } from '@/core/records/contests';
import type { TaxonomyStoreReader } from '@/shell/services/analytics/TaxonomyStoreReader';
import type { EventParams, Slots } from '../definition';
import {
  getSerializedContest,
  getSerializedDiscountInfo,
  getSuperMegaDiscountInfo,
  type SerializedContest,
} from '../EventSerializers';
import { callersPoint, eventsOf, opener, unsent } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { contest, discount, match, paramsAndMatch, paramsInStr2, sectionId, withMatch } from '../slots';

const { CONTEST, MATCH_SELECTED } = TaxonomyJourneys;
const event = eventsOf(CONTEST);
/**
 * The beat-for-expert icon events are filed under match selection, not contest, so they need a
 * second bound helper.
 */
const selectionEvent = eventsOf(MATCH_SELECTED);

/**
 * Any field may be missing, so code that reads a form has to cope with undefined, as the
 * VIP-exclusive flag does by turning it into 'no'.
 */
type ContestForm = Partial<SerializedContest>;

/**
 * The VIP test is left to the caller because the sources differ: listUserType reads usrVip from
 * the store, while a join click compares params.userType with 1.
 */
const userType = (isVip: boolean, form: ContestForm) => ({
  user_type: isVip ? 'VIP' : 'Non-VIP',
  is_vip_exclusive_contest: form.vipExclusive ? 'yes' : 'no',
});

/**
 * The comparison is strict, so a missing usrVip counts as Non-VIP.
 */
const listUserType = (reader: TaxonomyStoreReader, form: ContestForm) =>
  userType(reader.getContestsData().usrVip === true, form);

/** A leaderboard over the whole list also holds for the contests that have none of their own. */
function leaderboardId(reader: TaxonomyStoreReader, form: ContestForm) {
  const { isLBOnAllContests, lbDetails } = reader.getContestsData();
  // The contest's own id wins, and only null or undefined falls through. With an own id of 7 and a
  // list id of 9 the result is 7; with no own id it is 9 if the list-wide flag is set and
  // lbDetails exists, otherwise null.
  return form.leaderboard_id ?? (isLBOnAllContests && lbDetails ? lbDetails.lbId : null);
}

/**
 * Goes through the shared match helper, so events that send only an id and a status agree with
 * those that send the whole match.
 */
const matchStatus = (reader: TaxonomyStoreReader, params: EventParams) => match(reader, params).match_status;

/**
 * Reads only the params; a caller that leaves these two out sends the keys as undefined.
 */
const discountOffer = ({ totalBTEMatchWin, currentDiscount }: EventParams) => ({
  total_bte_match_win: totalBTEMatchWin,
  current_discount_amount: currentDiscount,
});

/**
 * Works in steps: look up the contest, complete it with section and leaderboard, then decide on
 * the download flag. The order matters, since the leaderboard id is resolved from the contest as
 * found and the download check reads the completed form.
 */
const detailsLoaded: Slots = (reader, params) => {
  // May be undefined, hence the optional chaining where the download link is read.
  const passed = params.contest as ContestRecord | undefined;
  const found = contest(reader, params, passed);
  // Makes a new object, so the contest found is left unchanged. leaderboard_id stands last and
  // replaces the contest's own field with the resolved id.
  const form = {
    ...found,
    ...(params.sectionData ? { sectionData: params.sectionData } : {}),
    leaderboard_id: leaderboardId(reader, found),
  };
  // The link is read from the record the caller passed, not from the form. Without that record, or
  // for a category other than normal, this is false.
  const downloadable =
    form.contestCategoryType === Contest.CONTEST_CATEGORY.NORMAL && Boolean(passed?.teamsDownloadLink);
  // A match whose status is missing counts as not upcoming, so str5 goes out for it.
  const upcoming = matchStatus(reader, params) === Match.MATCH_STATUS_STRINGS.UPCOMING;
  // A live match with a downloadable contest gives download_flag 1, and one without a link gives
  // 0. An upcoming match has no str5 at all, since spreading false adds nothing.
  return {
    str3: listUserType(reader, form),
    str4: match(reader, params),
    ...(!upcoming && { str5: { download_flag: downloadable ? 1 : 0 } }),
    str6: form,
    // The page opens without its contest, too.
    ...(params.error ? { str8: params.error } : {}),
  };
};

/**
 * Shared by the join clicks on the tile and on the details page. The caller supplies the form and
 * the team count because the two take them from different places: the tile sends
 * params.joinedTeamCount, the details page the contest's user_joined_teams.
 */
function joinClicked(
  reader: TaxonomyStoreReader,
  params: EventParams,
  form: ContestForm,
  teamsJoinedWith: unknown,
) {
  const { selectedMultiplierObj, ctaLabel, clientError, serverError } = params;
  // leaderboard_id and section_id follow the spread, so they override the form's fields.
  // selectedMultiplierObj is left out when falsy. str8 depends on the client error alone, and the
  // server error travels only beside it.
  return {
    str2: { teams_joined_with: teamsJoinedWith, cta_clicked: ctaLabel },
    str3: userType(params.userType === 1, form),
    str4: match(reader, params),
    str5: discount(params),
    str6: {
      ...form,
      leaderboard_id: leaderboardId(reader, form),
      section_id: sectionId(params),
      ...(selectedMultiplierObj ? { selectedMultiplierObj } : {}),
    },
    ...(clientError ? { str8: { client_error: clientError, server_error: serverError } } : {}),
  };
}

/**
 * Reports the list as the store holds it, not as the caller sees it; the params give only the user
 * type, the match lookup and a list-wide leaderboard id.
 */
const contestListLoaded: Slots = (reader, params) => {
  // The empty list lets the search and the mapping below run when the store holds no contests;
  // str6 is then empty.
  const contests = reader.getContestsData().contests ?? [];
  // When several contests are parents, the last one in list order supplies the offer.
  const parent = contests.findLast(({ isParent }) => isParent);
  // Stays undefined without a parent, and str5 is then undefined too.
  const offer = parent && getSuperMegaDiscountInfo(parent);
  const { allContestLbId } = params;
  // An allContestLbId from the caller overrides the id of each contest in str6, even one of its
  // own. That is the reverse of leaderboardId, where the contest's own id wins.
  return {
    str3: { user_type: params.userType === 1 ? 'VIP' : 'Non-VIP' },
    str4: match(reader, params),
    str5: offer && getSerializedDiscountInfo(offer),
    str6: contests.map((each) => ({
      ...getSerializedContest(each),
      ...(allContestLbId ? { leaderboard_id: allContestLbId } : {}),
    })),
  };
};

/**
 * With an allContestLbId the whole list is reported under that id, otherwise only the contests
 * that have lbDetails. For three contests of which one has lbId 7, the result is one entry with 7;
 * with an allContestLbId of 99 it is three entries, each with 99.
 */
const leaderboardsOfList: Slots = (reader, { matchId, allContestLbId }) => ({
  str4: { match_id: matchId },
  str6: (reader.getContestsData().contests ?? [])
    .filter(({ lbDetails }) => allContestLbId || lbDetails)
    .map(({ contestId, lbDetails }) => ({
      leaderboard_id: allContestLbId || lbDetails?.lbId,
      contest_id: contestId,
    })),
});

/** The match and the contest stand one slot lower than in the other events. */
const prizeStructureClosed: Slots = (reader, params) => {
  // Looked up once for two uses, the VIP-exclusive flag in str3 and the contest itself in str4.
  const form = contest(reader, params);
  // str6 holds just the contest flag, because its usual content sits in str4 here.
  return {
    str2: match(reader, params),
    str3: listUserType(reader, form),
    str4: form,
    str5: discountOffer(params),
    str6: { contest_flag: params.contestFlag },
  };
};

/**
 * Several entries share the label contest_load, so the initiation point is what tells them apart
 * and has to stay distinct. The match is not named alike throughout: str4 may be the full match,
 * an object keyed matchId or match_id, or the bare id. Check the single event before reusing its
 * shape for another.
 */
export const ContestsEvents = {
  T_CONTEST_LOADED_ON_MATCH_CLICK_INITIATOR: opener(
    CONTEST,
    'contest_load',
    callersPoint('initPoint', 'CONTEST_LOADED_ON_CLICK_INSIDE_MATCH_LOBBY'),
  ),
  T_CONTEST_LOADED_ON_INVITE_CLICK_INITIATOR: opener(
    CONTEST,
    'contest_load',
    'CONTEST_LOADED_VIA_INVITE_CLICK',
  ),
  T_CONTEST_DIRECTLY_ON_LOBBY_ON_LIVE_MATCH_INITIATOR: opener(
    CONTEST,
    'contest_load',
    'CONTEST_LOADED_DIRECTLY_ON_LOBBY',
  ),
  T_CONTEST_VIEW_OTHER_CONTESTS: opener(
    CONTEST,
    'contest_load',
    'CONTEST_LOADED_THROUGH_CLICK_OF_VIEW_OTHER_CONTESTS_UNDER_MATCHES',
  ),
  T_CONTEST_VIEW_LOADED_RD_SUCCESS: unsent(
    event('contest_load', undefined, 'CONTEST_LOADED_FROM_RD_SUCCESS'),
  ),
  T_CONTEST_VIEW_OTHER_CONTESTS_IN_RD_SUCCESS: opener(
    CONTEST,
    'contest_load',
    'CONTEST_LOADED_FROM_OTHER_CONTESTS_CLICK_ON_RD_SUCCESS',
  ),
  T_CONTEST_VIEW_JOINED_CONTEST_SCREEN: opener(
    CONTEST,
    'contest_load',
    'CONTEST_LOADED_BY_CLICK_ON_JOINED_CONTESTS',
  ),
  T_CONTEST_CLICK_ON_CONTEST_TILE: event('click_on_contest_tile', (reader, params) => {
    const form = contest(reader, params);
    // The joined teams go out in str2 and also stay inside str6 as part of the form. section_id
    // follows the spread, so it replaces a field of that name.
    return {
      str2: { teams_joined_with: form.user_joined_teams },
      str4: match(reader, params),
      str5: discount(params),
      str6: { ...form, section_id: sectionId(params) },
    };
  }),
  T_CONTEST_CLICK_ON_CONTEST_SHARE: event('click_on_contest_share', (reader, params) => {
    const form = contest(reader, params);
    // Unlike the tile click, a share sends no discount and adds no section id.
    return {
      str2: { teams_joined_with: form.user_joined_teams },
      str4: match(reader, params),
      str6: form,
    };
  }),
  T_CONTEST_DETAILS_SCREEN_LOADED: event('contest_details_screen_loaded', detailsLoaded),
  T_CONTEST_CLICK_ON_PRIZE_BREAKUP_OR_DROPDOWN_ON_CONTEST_TILE: event(
    'click_on_prize_breakup_or_Dropdown_on_contest_tile',
    (reader, params) => {
      // One lookup serves the three slots that draw on the contest: str2, str3 and str6.
      const form = contest(reader, params);
      return {
        str2: { teams_joined_with: form.user_joined_teams },
        str3: listUserType(reader, form),
        str4: match(reader, params),
        str6: { ...form, contest_flag: params.contestFlag },
      };
    },
  ),
  T_CONTEST_CLICK_BEAT_FOR_EXPERT: selectionEvent(
    'click_on_beat_for_expert_icon',
    (_reader, params) => ({ str5: discountOffer(params), str6: { contest_flag: params.contestFlag } }),
    'Matches',
  ),
  T_CONTEST_CLOSE_BEAT_FOR_EXPERT: selectionEvent(
    'beat_for_expert_icon_closed',
    (_reader, { contestFlag }) => ({ str6: { contest_flag: contestFlag } }),
    'Matches',
  ),
  T_CONTEST_CLICK_ON_JOIN_OR_JOIN_PLUS_ON_CONTEST_TILE: event(
    'click_on_join_or_join_plus_on_contest_tile',
    (reader, params) =>
      joinClicked(reader, params, contest(reader, params, params.contest), params.joinedTeamCount),
  ),
  T_CLICK_ON_JOIN_OR_JOIN_PLUS_ON_CONTEST_DETAILS_SCREEN: event(
    'click_on_join_or_join_plus_on_contest_detail_screen',
    (reader, params) => {
      // The details page passes its record as contestData, whereas the tile's join click passes it
      // as contest; either way it reaches the shared lookup as the third argument.
      const form = contest(reader, params, params.contestData);
      return joinClicked(reader, params, form, form.user_joined_teams);
    },
  ),
  T_CREATE_PRIVATE_CONTEST_CTA: event('click_on_create_private_contest', (reader, params) => ({
    str2: { creator_user_id: reader.getUserId() },
    str4: match(reader, params),
  })),
  T_CONTESTS_SCREEN_LOADED: event('contests_list_screen_loaded', contestListLoaded),
  T_LOAD_OF_SECTION_PAGE: event('load_of_section_page', (_reader, params) => ({
    str2: { user_eligible_flag: params.userEligibleFlag },
    str4: { matchId: params.matchId },
    str6: params.sectionDetails,
  })),
  T_CONTEST_VIEW_ALL_SECTION_VIEW: event('click_on_view_all_in_contest_section_view', (_reader, params) => ({
    str4: { matchId: params.matchId },
    str6: { section_id: params.sectionId },
  })),
  T_CLICK_ON_SORT_CONTEST_PAGE: event('click_on_sort_icon', (_reader, params) => ({
    str2: { iscontest_page: params.iscontestPage },
    str4: { matchId: params.matchId },
    str6: { section_id: params.sectionId, sort_type: params.sortType },
  })),
  T_CLICK_ON_FILTER_CONTEST_PAGE: event('click_on_filter_icon', (_reader, params) => ({
    str2: { iscontest_page: params.iscontestPage },
    str4: { matchId: params.matchId },
    str6: { section_id: params.sectionId },
  })),
  T_CLICK_ON_ALL_CONTEST_TAB: event('click_on_all_my_contest_tab', (_reader, params) => ({
    str2: { tab_name: params.tabName },
    str4: { matchId: params.matchId },
  })),
  T_CLICK_ON_MY_TEAM: event('my_teams_clicked', (_reader, { matchId }) => ({ str4: { matchId } })),
  T_CONTESTS_SCREEN_LOADED_SECONDARY: event('contests_list_screen_loaded_secondary', (_reader, params) => ({
    str4: params.matchId,
  })),
  T_CONTESTS_SCREEN_LOADED_LEADERBOARD: event('contests_list_screen_loaded_leaderboard', leaderboardsOfList),
  T_CONTEST_TAB_CLICKED: event('contest_tab_click', paramsInStr2),
  T_CONTEST_TAB_SORT_CLICKED: event('contest_tab_sort_click', paramsInStr2),
  T_CREATE_TEAM_CLICKED: event('create_your_team_clicked', withMatch),
  T_MY_TEAMS_CLICKED: event('my_teams_cta_clicked', paramsAndMatch),
  T_JOINED_CONTESTS_CLICKED: event('joined_contests_cta_clicked', paramsAndMatch),
  T_PRIZE_STRUCTURE_CLOSE: event('prize_structure_closed', prizeStructureClosed),
  T_CONTEST_LOADED_ON_BACK_FROM_LEADERBOARD: event('contest_loaded_from_back_on_leaderboard'),
  T_VIEW_PLAYER_STATS_CLICKED: event('player_stats_clicked', (reader, params) => ({
    str2: { screen: params.screen },
    str4: match(reader, params),
  })),
  T_ULTIMATE_TEAM_CLICKED: event('ultimate_team_clicked', withMatch),
  T_PLAYER_STATS_SCROLLED: event('player_stats_scrolled'),
  T_PRIVATE_CONTEST_LOADED: event('private_contest_loaded'),
  T_INVITE_CODE_ENTERED: event('invite_code_entered', paramsInStr2),
  T_ENTRY_FREE_ENTERED: event('entry_fee_entered', paramsInStr2),
  T_CONTEST_SIZE_ENTERED: event('contest_size_entered', paramsInStr2),
  T_MULTIPLE_TEAMS_TOGGLED: event('multiple_teams_switch_toggled', paramsInStr2),
  T_PRIVATE_CONTEST_SCROLL: event('private_contest_scrolled'),
  T_JOINED_CONTEST_LOADED: event('joined_contest_screen_loaded', withMatch),
  T_CONTEST_DETAIL_LEADERBOARD_TAB_CLICK: event(
    't_contest_detail_leaderboard_tab_click',
    (reader, params) => ({
      str4: { match_id: params.matchId, match_status: matchStatus(reader, params) },
      str6: { contestId: params.contestId, sectionData: params.sectionData },
    }),
  ),
  T_CONTEST_DETAIL_PRIZE_TAB_CLICK: event('t_contest_detail_prize_tab_click', (reader, params) => ({
    str3: listUserType(reader, contest(reader, params)),
    str4: { match_id: params.matchId, match_status: matchStatus(reader, params) },
    str6: { contestId: params.contestId, sectionData: params.sectionData },
  })),
  T_CLICK_ON_CONTEST_SHARE_CONTEST_SCREEN: event(
    'click_on_contest_share_contest_screen',
    (reader, params) => ({
      str2: { sourceTab: params.sourceTab },
      str4: { matchId: params.matchId, matchStatus: matchStatus(reader, params) },
      str6: { sectionId: params.sectionId },
    }),
  ),
  T_CLICK_ON_ALL_LEADERBOARD_ICON_JOINED_LIVE_COMPLETED: event(
    'click_on_leaderboard_icon_on_joined_contests_live_completed',
    (reader, params) => ({
      str4: { match_id: params.matchId, match_status: matchStatus(reader, params) },
      str6: { contest_id: params.contestId },
    }),
  ),
  T_CONTEST_NON_VIP_OVERLAY_OPENED: event(
    'non_vip_comm_opened',
    (reader, params) => ({ str4: match(reader, params), str6: { contest_id: params.contestId } }),
    callersPoint('initiationPoint'),
  ),
  T_CONTEST_NON_VIP_OVERLAY_CLOSED: event('non_vip_comm_closed', (reader, params) => ({
    str4: match(reader, params),
    str6: { contest_id: params.contestId ?? null },
  })),
};
