/*
 * Delivers links through the simulated host and checks where the app goes: a link tapped before
 * the login is followed after it, one tapped around a logout is not passed on to the next user,
 * and one to a pass scrolls to that pass.
 */
import type { SimulatedHost } from '../../host/SimulatedHost';
import { type Client, expect, test } from '../client';

/**
 * This object lives in the browser's page, so it can be used only inside functions given to
 * page.evaluate.
 */
declare const simulatedHost: SimulatedHost;

/** A friend's link is tapped, in whatever app it stands. */
const tapLink = ({ page, service }: Client, path = 'new_wallet') =>
  page.evaluate(
    (landingPageURL) => simulatedHost.deliver('DL', { landingPageURL, source: 'sms' }),
    `${service.url}/lobby/${path}`,
  );

async function logOut({ page }: Client) {
  await page.getByTestId('main-tab-5').click();
  await page.getByTestId('logout').click();
  await expect(page.getByTestId('main-tab-5')).toBeHidden();
}

test('a link waits for the user who has tapped it at the login, and never for the next one', async ({
  client,
}) => {
  const { page } = client;
  await client.open();
  await page.getByTestId('reg_mobile_field').waitFor();
  await tapLink(client);
  await client.logIn();
  await expect(page.getByText('My Wallet')).toBeVisible();
  await page.getByTestId('back').click();

  // The slowed request lets the link arrive close upon the logout, while the old user's data may
  // still be on its way out.
  await page.evaluate(() => simulatedHost.delay('REMOVE_LOGGED_IN_DATA', 1000));
  await logOut(client);
  await tapLink(client);
  await client.logIn('9000000002');
  // The lobby and its matches have to stand first. A page still loading would show no wallet
  // either, and prove nothing.
  await expect(page.getByTestId('upcoming')).toBeVisible();
  await expect(page.getByTestId(/^match-entry-/).first()).toBeVisible();
  await expect(page.getByText('My Wallet')).toHaveCount(0);
});

for (const earlier of ['', 'promotions']) {
  test(`a link to a pass brings that pass into view${earlier && `, also after one to ${earlier}`}`, async ({
    client,
  }) => {
    const { page } = client;
    await client.openLobby();
    if (earlier) {
      await tapLink(client, earlier);
      // The earlier link must have been followed to its end before the next one is tapped, or the
      // two would only race.
      await expect(page.getByTestId('promotionsWV')).toHaveAttribute('aria-selected', 'true');
    }
    await tapLink(client, 'ticketStore/4');
    await expect(page.getByText('Champion Pass')).toBeInViewport();
  });
}
