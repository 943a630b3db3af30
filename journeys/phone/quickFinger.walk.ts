import { isScroller } from '../../phone/views/View';
import type { World } from '../../service/world/World';
import { giveTeam } from '../giveTeam';
import { expect, test, type Walker } from './walker';

const MATCH = 10_013;
const MOBILE = '9000000002';

/** Leaves a join to be confirmed, with another contest's button behind the lower edge of "Join Now": there lies `spot`. */
async function askOverAnother(phone: Walker, world: World) {
  const { user } = giveTeam(world, MOBILE, MATCH);
  await phone.logIn(MOBILE);
  await phone.press(`match-entry-${MATCH}`);
  await phone.waitFor(() => phone.findAll(/^ccj-/).length > 3);
  const [, , other = '', chosen = ''] = phone.findAll(/^ccj-/).map(({ props }) => String(props.testID));
  const ask = async () => {
    await phone.press(chosen);
    await phone.waitFor('Join Now');
    return phone.placeOf('Join Now');
  };
  const edge = (await ask()).y + 14;
  await phone.press('Cancel');
  await phone.pause(500);
  const list = phone.pathTo(phone.mustFind(other)).findLast(isScroller);
  await phone.scroll(phone.placeOf(other).y - edge, list);

  await ask();
  const { x, y, width } = phone.placeOf(other);
  expect(y).toBeCloseTo(edge, 0);
  return { other, spot: { x: x + width / 2, y: y + 5 }, joinings: () => world.joiningsOf(user, MATCH) };
}

test('who taps on where "Join Now" was pays once, though another "Join" lies there', async ({
  phone,
  service: { world },
}) => {
  const { other, spot, joinings } = await askOverAnother(phone, world);
  for (let taps = 0; taps < 5; taps++) await phone.tap(spot);
  await phone.pause(1000);
  expect(joinings()).toHaveLength(1);
  // Whoever looks first may join that one too. On a slow machine the last tap comes late enough to have asked for it.
  if (!phone.find('Join Now')) await phone.press(other);
  await phone.waitFor('Join Now');
});

test('a thumb that rests on the edge changes nothing about that', async ({ phone, service: { world } }) => {
  const { spot, joinings } = await askOverAnother(phone, world);
  phone.rest({ x: 3, y: 300 });
  for (let taps = 0; taps < 5; taps++) {
    await phone.tap(spot);
    await phone.pause(100);
  }
  expect(joinings()).toHaveLength(1);
});
