/*
 * Walks a simulated phone through the moments at which a login session ends or the app's window is
 * replaced. Clearing the phone's cookies ends the session, after which a press or a message from
 * the host makes the client ask for a new login. The first two walks check where the user lands
 * after "OK", and the second also checks in the service's world that nothing was joined. The last
 * one reopens the client and destroys the former window at different delays.
 */
import { giveTeam } from '../../giveTeam';
import { expect, test } from '../walker';

const MATCH = 10_013;
const MOBILE = '9000000002';

test('who has to log in again goes on where they were, and the next user finds nothing of theirs', async ({
  phone,
  platform,
  service: { world },
}) => {
  const hasSplash = () =>
    phone.views.all(({ props }) => props.accessibilityRole === 'progressbar').length > 0;
  const endSession = () => phone.memory.cookies.clear();
  async function logInAgain() {
    await phone.look('Session has ended', 'Please log in again');
    // The last "OK" lay there, too: nobody is heard who hasn't had the time to read.
    await phone.pause(1000);
    await phone.press('OK');
  }
  await phone.logIn(MOBILE);
  // Until then the lobby still asks for something itself, and the question would come before the press.
  await phone.pause(1500);

  endSession();
  await phone.press(`match-entry-${MATCH}`);
  await logInAgain();
  await phone.look('Contests that were refused at first', /^ccj-/);
  await phone.press('createTeam');
  await phone.press(/-add-btn$/);
  await phone.waitFor('player-selected-1');

  endSession();
  // With the host's answer held back for 1500 ms, the splash stays up long enough to be seen and
  // to press back on it.
  phone.host.delay('parseCookies', 1500);
  phone.host.deliver('RESUME_VPX_LOBBY', {});
  await logInAgain();
  await phone.waitFor(hasSplash);
  // Back during the splash must leave the app, as the last recorded call shows. The team screen
  // underneath must survive it, with its picked player.
  if (platform === 'android') {
    await phone.back();
    expect(phone.record.calls.at(-1)?.name).toBe('leave the app');
  }
  await phone.waitFor(() => !hasSplash());
  await phone.look('Player still picked', 'player-selected-1');

  const user = world.users.find(MOBILE);
  // With another challenge stored for the user, the login can't be resumed quietly, so "OK" has to
  // end at the mobile field and the picked player has to be gone.
  if (user) user.challenge = 'used up by another phone';
  endSession();
  phone.host.deliver('RESUME_VPX_LOBBY', {});
  await logInAgain();
  await phone.waitFor('reg_mobile_field');
  expect(phone.find('player-selected-1')).toBeUndefined();
  await phone.logIn('9000000003');
});

test('a session that ends at "Join Now": the question lies over the join, which closes with "OK"', async ({
  phone,
  service: { world },
}) => {
  const { user } = giveTeam(world, MOBILE, MATCH);
  await phone.logIn(MOBILE);
  await phone.press(`match-entry-${MATCH}`);
  await phone.press(/^ccj-/);
  await phone.waitFor('Join Now');
  // The cookies go only once "Join Now" is up, so that it is the join itself that meets the ended
  // session.
  phone.memory.cookies.clear();
  await phone.press('Join Now');
  await phone.look('Session has ended while joining', 'Please log in again');
  await phone.press('OK');
  await phone.waitFor(() => !phone.find('Please log in again'));
  await phone.waitFor(/^ccj-/);
  expect(phone.find('Join Now')).toBeUndefined();
  expect(world.joiningsOf(user, MATCH)).toEqual([]);
});

test('the client is left and opened again at once, and its first window is destroyed late', async ({
  phone,
}) => {
  await phone.logIn(MOBILE);
  // The former window goes at once, after 300 ms or after 3 seconds. Each time the new one must
  // still open the match.
  for (const pause of [0, 300, 3000]) {
    const destroyFormer = phone.reopen();
    await phone.pause(pause);
    destroyFormer();
    await phone.press(`match-entry-${MATCH}`);
    await phone.waitFor(/^ccj-/);
  }
  // Here the returned function is dropped, so the former window is still there during the logout.
  phone.reopen();
  await phone.press('More');
  await phone.press('Logout');
  await phone.waitFor('reg_mobile_field');
});
