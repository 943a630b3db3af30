/*
 * Checks on a screen of 320 by 568 that two texts which are easily cut or wrapped, a large balance
 * and the countdown of a match, are shown whole. The texts are measured in the page itself.
 */
import type { Locator } from '@playwright/test';
import { expect, test } from '../client';

test.use({ viewport: { width: 320, height: 568 } });

/** Whether all letters stand on one line, within the room of their text. */
const isWhole = (text: Locator) =>
  text.evaluate((element) => {
    // A range around the contents measures the letters, where the element's own box could be
    // narrower or wider than they are.
    const range = document.createRange();
    range.selectNodeContents(element);
    const letters = range.getBoundingClientRect();
    const room = element.parentElement?.getBoundingClientRect().right ?? 0;
    // One pixel is allowed for rounding. At a font size of 16 the height must stay below 24, which
    // two lines would exceed.
    return (
      letters.right <= room + 1 &&
      letters.height < 1.5 * Number.parseFloat(getComputedStyle(element).fontSize)
    );
  });

test('the smallest phones show the whole countdown and the whole balance', async ({ client }) => {
  const { page, service } = client;
  const { world } = service;
  const userId = world.users.find('9000000001')?.id ?? 0;
  // The gift makes the number long: the balance awaited below has five digits before its point.
  world.ledger.post(userId, world.now(), 'Gift', { coins: 12_000 });
  await client.openLobby();
  await page.getByTestId('main-tab-5').click();
  await page.getByTestId('bonusCash').click();
  expect(await isWhole(page.getByText('12078.00'))).toBe(true);

  await page.getByTestId('back').last().click();
  await page.getByTestId('main-tab-1').click();
  await page
    .getByTestId(/^match-entry-/)
    .first()
    .click();
  const countdown = page.getByTestId('match-status');
  await expect(countdown).toHaveText(/m \d+s$/);
  expect(await isWhole(countdown)).toBe(true);
});
