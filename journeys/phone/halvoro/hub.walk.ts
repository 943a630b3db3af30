/*
 * Walks through the app as it runs inside a hub: the withdrawal, the gift and carrom are opened in
 * turn, and the way back to the matches is checked. It ends by leaving through the hub's list of
 * apps.
 */
import { expect, test } from '../walker';

test.use({ hub: 'VPX' });

test('inside the hub its bar, the gift and carrom lead on, and back to the matches', async ({
  phone,
  platform,
}) => {
  await phone.logIn();
  await phone.look('Matches in the hub', 'switch-btn');
  await phone.press('more-btn');
  await phone.look('More in the hub', 'withdraw-btn');
  await phone.press('withdraw-btn');
  await phone.look('Withdraw in the hub', phone.page);
  await phone.press('back');

  await phone.press('header-right-promotions');
  await phone.look('Gift in the hub', /^ticket-store-buy/);
  await phone.press('back');
  await phone.waitFor('cricket-home');

  await phone.press('switch-btn');
  await phone.look("The hub's apps", 'halvoro-btn');
  // iPhones have no carrom.
  if (platform === 'ios') expect(phone.find('carrom-btn')).toBeUndefined();
  else {
    await phone.press('carrom-btn');
    await phone.look('Carrom in the hub', 'play-now');
    await phone.press('switch-btn');
    await phone.press('zorvani-btn');
    await phone.look('Back from carrom', 'cricket-home');
    // Carrom has closed the list of apps, so it is opened again. On an iPhone it is still open.
    await phone.press('switch-btn');
  }
  await phone.press('halvoro-btn');
  // The host may have had other requests before, so one match in the list is enough. The payload
  // is compared as JSON text.
  await expect
    .poll(() => phone.host.requests)
    .toContainEqual({ name: 'HUB_NAVIGATE', payload: '["HomeStack"]' });
});
