/*
 * Starts the phone in a hub that opens carrom, then delivers a link to a match and checks that its
 * countdown runs.
 */
import { textOf } from '../../../phone/views/View';
import { expect, test } from '../walker';

const MATCH = 10_013;

test.use({ hub: 'carrom' });

test('a hub that opens carrom gets it, and a link leads on to a match whose time runs', async ({
  phone,
  platform,
  service,
}) => {
  await phone.logIn();
  // iPhones have no carrom: there it is the matches.
  await phone.look('The hub opens carrom', platform === 'android' ? 'play-now' : 'cricket-home');
  phone.host.deliver('DL', { landingPageURL: `${service.url}/lobby/contests/${MATCH}`, source: 'sms' });
  await phone.look('A match from carrom', /^ccj-/);
  const time = () => textOf(phone.mustFind('match-status'));
  const before = time();
  // The status is found and read afresh at each poll, so a countdown that stands still fails here.
  await expect.poll(time).not.toBe(before);
});
