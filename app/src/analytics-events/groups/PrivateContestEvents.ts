import type { EventParams, Slots } from '../definition';
import { callersPoint, eventsOf, opener } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { match, passedContest } from '../slots';

const event = eventsOf(TaxonomyJourneys.PRIVATE_CONTEST);

/** By the kind of contest that the form makes. */
const CATEGORIES: Partial<Record<number, string>> = { 0: 'private', 1: 'private', 2: 'commission_private' };
const category = ({ path }: EventParams) => CATEGORIES[path as number];

const creator: Slots = (reader) => ({ str2: { creator_user_id: reader.getUserId() } });

const form: Slots = (reader, params) => ({
  ...creator(reader, params),
  str4: match(reader, params),
  str6: { contest_category: category(params) },
});

const formAndContest: Slots = (reader, params) => ({
  ...form(reader, params),
  str5: passedContest(params),
});

export const PrivateContestEvents = {
  T_PRIVATE_CONTEST_INITIATOR: opener(
    TaxonomyJourneys.PRIVATE_CONTEST,
    'private_contest_init',
    callersPoint('journeyInitiator', 'contest_screen'),
  ),
  T_CLICK_ON_PRIVATE_CONTEST_BANNER: event('click_on_private_contest_banner', creator),
  T_PRIVATE_CONTEST_BANNER_SHOWN: event('private_contest_banner_shown', creator),
  T_CLICK_ON_PRIVATE_CONTEST_LAUNCH_CTA: event('click_on_private_contest_launch_cta', form),
  T_CLICK_ON_PRIVATE_CONTEST_NAME: event('click_on_private_contest_name', form),
  T_CLICK_ON_PRIVATE_CONTEST_NO_OF_TEAM: event('click_on_private_contest_no_of_team', form),
  T_CLICK_ON_PRIVATE_CONTEST_ENTRY_FEE: event('click_on_private_contest_entry_fee', form),
  T_CLICK_ON_PRIVATE_CONTEST_WINNER: event(
    'click_on_private_contest_winner',
    form,
    callersPoint('journeyInitiator', 'private_contest'),
  ),
  T_CLICK_ON_PRIVATE_CONTEST_MULTIPLE_PLAYER_OPTION: event(
    'click_on_private_contest_multiple_player_option',
    (reader, params) => ({
      ...form(reader, params),
      str6: { contest_category: category(params), multiple_option_value: params.value },
    }),
  ),
  T_CLICK_ON_PRIVATE_CONTEST_PRIZE_BREAKUP_OPTION: event(
    'click_on_private_contest_prize_breakup_option',
    form,
  ),
  T_CLICK_ON_PRIZE_BREAK_UP_CLOSE_CTA: event('click_on_prize_break_up_close_cta', (reader, params) => ({
    ...form(reader, params),
    str5: params.rankRanges,
  })),
  T_CLICK_ON_PRIVATE_CONTEST_CREATE_EARN: event('click_on_private_contest_create_earn', formAndContest),
  T_CLICK_ON_PRIVATE_CONTEST_TNC: event('click_on_private_contest_tnc', form),
  T_CLICK_PRIVATE_CONTEST_BACK_BUTTON: event('click_on_private_back_button', form),
  T_CLICK_ON_SOCIAL_SHARE_PRIVATE_CONTEST: event(
    'click_on_social_share_private_contest',
    (reader, params) => ({
      ...form(reader, params),
      str4: { matchId: params.matchId },
      str5: { ...passedContest(params), source: params.source },
    }),
  ),
  T_CLICK_ON_COPY_OF_SHARE_INVITE_URL: event('click_on_copy_of_share_invite_url', formAndContest),
  T_CLICK_ON_INVITE_FRIEND: event('click_on_invite_friend', formAndContest),
  T_CLICK_ON_COPY_OF_SHARE_INVITE_CODE: event('click_on_copy_of_share_invite_code', formAndContest),
  T_CLICK_ON_PRIVATE_CONTEST_GO_TO_LOBBY_CTA: event('click_on_private_contest_go_to_lobby_cta', form),
  T_CLICK_ON_JOIN_PRIVATE_CONTEST: event('click_on_join_private_contest', formAndContest),
  T_CLICK_ON_PRIVATE_CONTEST_CODE_SEARCH: event('click_on_private_contest_code_search', (reader, params) => ({
    ...form(reader, params),
    str5: { private_contest_code: params.privateContestCode },
  })),
  T_CLICK_ON_PAN_CARD_NUMBER: event('click_on_pan_card_number'),
  T_CLICK_ON_PAN_CARD_FATHER_NAME: event('click on pan_card father name'),
  T_CLICK_ON_PAN_CARD_NAME: event('click_on_pan_card_name'),
  T_CLICK_ON_PAN_CARD_DOB: event('click_on_pan_card_dob'),
  T_CLICK_ON_SUBMIT_PAN_CARD_OVERLAY: event('click_on_submit_pan_card_overlay'),
  T_CLICK_ON_CLOSE_PAN_CARD_OVERLAY: event('click_on_close_pan_card_overlay'),
  T_CLICK_ON_WITHDRAW_AMOUNT_PRIVATE_CONTEST: event('click_on_withdraw_amount_private_contest'),
  T_CLICK_ON_WITHDRAW_TRANSACTION_DROPDOWN: event(
    'click_on_withdraw_transaction_dropdown',
    (_reader, params) => ({ str6: { selected_option: params.value } }),
  ),
};
