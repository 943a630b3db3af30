/*
 * Opens the client as the hub does, and walks to a hosted page, to carrom and back, and out to the
 * hub. No real hub is there to navigate, so the last step is checked by what the simulated host
 * has recorded.
 */
import { expect, test } from '../client';

test("inside the hub its bar stands in for the footer, and leads to carrom and to the hub's own pages", async ({
  client,
}) => {
  const { page } = client;
  // Gives each request as one text; the payload is the JSON list of the arguments, as in
  // `HUB_NAVIGATE ["HomeStack"]`.
  const told = () =>
    page.evaluate(() => window.simulatedHost?.requests.map(({ name, payload }) => `${name} ${payload}`));
  const hosted = page.frameLocator('iframe[title=page]').last();
  await client.open('?hub');
  await client.logIn();
  await expect(page.getByTestId('cricket-home')).toBeVisible();
  // `openLobby` waits for this very tab, which is why the journey logs in by itself.
  await expect(page.getByTestId('main-tab-1')).toHaveCount(0);

  await page.getByTestId('more-btn').click();
  await page.getByTestId('withdraw-btn').click();
  await hosted.getByRole('heading').first().waitFor();
  await page.getByTestId('back').last().click();
  await expect(page.getByTestId('cricket-home')).toBeInViewport();

  await page.getByTestId('switch-btn').click();
  await page.getByTestId('carrom-btn').click();
  await page.getByTestId('carrom-end-Finish the tutorial').click();
  await expect(page.getByTestId('play-now').first()).toBeVisible();

  await page.getByTestId('switch-btn').click();
  await page.getByTestId('halvoro-btn').first().click();
  await expect.poll(told).toContain('HUB_NAVIGATE ["HomeStack"]');
});
