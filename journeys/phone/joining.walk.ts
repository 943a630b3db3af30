/*
 * Walks a phone through a whole match: login, building a team, a paid join, the live scores and
 * leaderboard, and the completed list. The screens are looked at along the way, while the
 * service's world supplies the players, confirms the join and has its clock moved to bring the
 * match to its next stage. The steps build on one another, so their order matters.
 */
import { textOf } from '../../phone/views/View';
import { cheapTeam } from '../cheapTeam';
import { expect, test } from './walker';

const MINUTE = 60_000;
/** A match with an offer of three contests for who has built a team, until one of them is joined. */
const MATCH = 10_013;
/**
 * The contest's id starts with that of the match, 10013, and the pattern leaves its end open.
 */
const OFFERED = /^ccj-100130004/;
const MOBILE = '9000000002';

test('from the start to a paid join, and to the scores of the match that then runs', async ({
  phone,
  platform,
  service: { world },
}) => {
  await phone.look('Login', 'reg_mobile_field');
  await phone.logIn(MOBILE);
  await phone.look('Lobby');
  await phone.press('show-more-matches-button');
  expect(await phone.scroll(100), 'scrolls on from where the finger has tapped').toBe(true);
  await phone.press(`match-entry-${MATCH}`);
  await phone.look('Contests', /^ccj-/);

  await phone.press('createTeam');
  await phone.look('A new team', /-add-btn$/);
  const team = cheapTeam(world, MATCH);
  for (const { tab, players } of team) {
    await phone.press(`tab-${tab}`);
    for (const { id } of players) await phone.press(`player-playerId-${id}-add-btn`);
    // The count on the tab is awaited before the next role is opened, so a press that got lost
    // shows up at its own role.
    await phone.waitFor(`tab-${tab}-added-${players.length}`);
  }
  await phone.look('Eleven players');
  expect(await phone.scroll(100), 'scrolls the players, and not the pager with the roles').toBe(true);
  await phone.press('next');
  // The first two players of the flattened team are taken, so captain and vice-captain are
  // different players.
  const [captain, viceCaptain] = team.flatMap(({ players }) => players);
  await phone.press(`cs-${captain?.id}`);
  await phone.press(`vc-${viceCaptain?.id}`);
  await phone.look('Captains');
  await phone.press('st');
  await phone.look('Substitutes explained', 'OK, GOT IT');
  await phone.press('OK, GOT IT');
  // The first press on this button brought up the explanation and did not go on, so it is pressed
  // again once that is closed.
  await phone.press('st');
  await phone.look('Offer', 'bundleJoinValidateButton');
  await phone.press('close');

  await phone.press(OFFERED);
  await phone.look('Join', 'Join Now');
  await phone.press('Join Now');
  await phone.waitFor('You have successfully joined the contest');
  await phone.look('Joined');
  const user = world.users.find(MOBILE);
  expect(user && world.joiningsOf(user, MATCH)).toHaveLength(1);
  await phone.press(`mjc-${MATCH}`);
  await phone.look('My contests', /^newContestCard/);
  await phone.press('back');
  await phone.press('back');

  const match = world.fixture(MATCH);
  // Moves the clock to 20 minutes after the start, so that the match is live and has a score.
  world.moveClock((match?.startsAt ?? 0) + 20 * MINUTE - world.now());
  await phone.press('live');
  // The list may stand before the match has its score. The look waits until the status is drawn
  // and holds something like 45/2.
  await phone.look('Live matches', () => {
    const status = phone.find(`match-status${MATCH}`);
    return status && /\d+\/\d+/.test(textOf(status));
  });
  await phone.press(`match-entry-${MATCH}`);
  await phone.look('My contests, live', 'leaderboard-cta');
  await phone.press('expand-score-board');
  await phone.press('full-score-btn');
  await phone.look('Scoreboard', /^expand-panel/);
  await phone.press('back');
  await phone.press('leaderboard-cta');
  await phone.look('Leaderboard', /^my-/);
  await phone.press('download-teams-cta');
  await phone.press('download');
  // The download ends in a different call on each platform. Waiting for it in the record shows
  // that the file has arrived.
  const arrival = platform === 'ios' ? 'preview' : 'file fetchBlob';
  await phone.waitFor(() => phone.record.calls.some(({ name }) => name === arrival));
  await phone.press('back');
  await phone.press('back');

  // An hour past the end, the match belongs to the completed ones.
  world.moveClock((match?.endsAt ?? 0) + 60 * MINUTE - world.now());
  await phone.press('completed');
  // It has come above the others. A list that stayed with those wouldn't even draw it.
  await phone.look('Completed matches', `match-entry-${MATCH}`);
});
