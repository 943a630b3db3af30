/*
 * Defines the events of inviting friends to a contest, from the places that open the invite screen
 * to copying the code or link. The screen's own events share `invited`, which reads the contest
 * through the reader when a contestId is given and otherwise uses the one passed in params.
 */
import type { Slots } from '../definition';
import { eventsOf, opener, unwrapped } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { contest, match, passedContest, withMatchAndContest } from '../slots';

const event = eventsOf(TaxonomyJourneys.INVITE_FRIENDS);

/** A contest that has just been created is not in the store yet: the screen passes it whole. */
const invited: Slots = (reader, params) => ({
  str4: match(reader, params),
  str6: params.contestId ? contest(reader, params) : passedContest(params),
  str8: {},
});

/**
 * The initiators pass the place of the tap as a fixed text; the later events pass none.
 */
export const InviteFriendsEvents = {
  T_INVITE_FRIENDS_POST_CREATE_PVT_CONTEST_INITIATOR: opener(
    TaxonomyJourneys.INVITE_FRIENDS,
    'invite_screen_init',
    'After creation of private contest',
  ),
  T_INVITE_FRIENDS_CONTEST_DESCRIPTION_SCREEN_INITIATOR: unwrapped(
    event('invite_screen_clicked', undefined, 'Contest description screen'),
  ),
  T_INVITE_FRIENDS_FROM_CONTEST_CARD_INITIATOR: event(
    'invite_clicked_on_contest_tile',
    withMatchAndContest,
    'Click of invite on contest tile',
  ),
  T_INVITE_FRIENDS_SCREEN_LOADED: event('invite_screen_init', invited),
  T_INVITE_CODE_COPIED: event('click_on_copy_of_share_invite_code', invited),
  T_INVITE_URL_COPIED: event('click_on_copy_of_share_invite_url', invited),
  T_INVITE_FRIENDS_CLICKED: event('click_on_invite_friend', invited),
};
