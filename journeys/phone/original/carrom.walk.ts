/*
 * Taps repeatedly on the cards that peep in beside the middle board of carrom, and checks that no
 * contest gets joined.
 */
import { expect, test } from '../walker';

const MOBILE = '9000000002';

test('who taps on the edge of the next card turns to it and pays nothing, however slowly', async ({
  phone,
  platform,
  service: { requests },
}) => {
  await phone.logIn(MOBILE);
  // iPhones have no carrom.
  if (platform === 'ios') return expect(phone.texts()).not.toContain('Carrom');
  await phone.press('main-tab-3');
  await phone.look('Carrom', 'play-now');
  const { y, height } = phone.placeOf('play-now');
  // Four taps, 400 ms apart, land 6 points from the right edge and then from the left, at half the
  // button's height.
  for (const x of [phone.device.window.width - 6, 6])
    for (let taps = 0; taps < 4; taps++) {
      await phone.tap({ x, y: y + height / 2 });
      await phone.pause(400);
    }
  expect(requests.filter(({ path }) => path.endsWith('contest/join'))).toEqual([]);
});
