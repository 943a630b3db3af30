/*
 * Defines the events of joining a contest with an invite code: two openers that differ only in
 * their starting point, and the click itself, which reports the team count, match, contest and any
 * error. Without an error str8 is undefined.
 */
import { eventsOf, opener } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { contest, match } from '../slots';

const event = eventsOf(TaxonomyJourneys.JOIN_ON_INVITE);

export const InviteWithCodeEvents = {
  T_CLICK_ON_JOIN_CONTEST_WITH_INVITE_CODE_HAMBURGER_INITIATOR: opener(
    TaxonomyJourneys.JOIN_ON_INVITE,
    'click_on_join_contest_with_invite_code_init',
    'hamburger_menu',
  ),
  T_CLICK_ON_JOIN_CONTEST_WITH_INVITE_CODE_FROM_PVT_CONTEST_INITIATOR: opener(
    TaxonomyJourneys.JOIN_ON_INVITE,
    'click_on_join_contest_with_invite_code_init',
    'invite_link',
  ),
  T_CLICK_ON_JOIN_CONTEST_WITH_INVITE_CODE_CLICKED: event(
    'click_on_join_contest_with_invite_code',
    (reader, params) => ({
      str2: { teams_joined_with: params.joinedTeamCount },
      str4: match(reader, params),
      str6: contest(reader, params, params.contest),
      str8: params.error,
    }),
  ),
};
