import { isScroller } from '../../phone/views/View';
import { giveTeam } from '../giveTeam';
import { expect, test } from './walker';

const MATCH = 10_013;
const MOBILE = '9000000002';

test('who taps on where "Join Now" was pays once, though another "Join" lies there', async ({
  phone,
  service: { world },
}) => {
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
  // The other contest's button comes to lie behind the lower edge of the dialog's.
  const edge = (await ask()).y + 14;
  await phone.press('Cancel');
  await phone.pause(500);
  const list = phone.pathTo(phone.mustFind(other)).findLast(isScroller);
  await phone.scroll(phone.placeOf(other).y - edge, list);

  await ask();
  const { x, y, width } = phone.placeOf(other);
  expect(y).toBeCloseTo(edge, 0);
  for (let taps = 0; taps < 5; taps++) await phone.tap({ x: x + width / 2, y: y + 5 });
  await phone.pause(1000);
  expect(world.joiningsOf(user, MATCH)).toHaveLength(1);
  expect(phone.find('Join Now')).toBeUndefined();
  // Whoever looks first may join that one too.
  await phone.press(other);
  await phone.waitFor('Join Now');
});
