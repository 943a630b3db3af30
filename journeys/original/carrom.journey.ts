/*
 * Plays one paid board of carrom in a browser and follows the user's cash in the service's ledger,
 * which falls with the fee and rises with the win.
 */
import { expect, test } from '../client';
import { openCarrom } from '../openCarrom';

test('a board of carrom is paid for, played in the host and won', async ({ client }) => {
  const { page, service } = client;
  const { users, ledger } = service.world;
  const cash = () => ledger.cash(users.find('9000000001')?.id ?? 0);
  await client.openLobby();
  await openCarrom(page);
  const before = cash();
  // The board in the middle; its neighbours peep in at the sides.
  const middle = page.getByTestId('play-now').nth(2);
  await middle.click();
  const win = page.getByTestId('carrom-end-Win');
  await win.waitFor();
  expect(cash()).toBeLessThan(before);
  await win.click();
  await expect(middle).toBeInViewport();
  // The balance was noted ahead of the fee, so the prize has to exceed what the board cost. It is
  // polled because it may arrive after the board is back.
  await expect.poll(cash).toBeGreaterThan(before);
});
