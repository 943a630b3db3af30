/*
 * Opens the menu's pages, which are shown in a frame inside the client, and checks where the
 * arrow, links and logout lead from there. hosted looks at what a page shows, while hostedFrame
 * gives the frame itself, in which follow navigates as a link on the page would. followToHelp adds
 * a step to the frame's history, so that the arrow has something to take back before it leaves for
 * the menu. A page's heading is awaited before the next step, since a frame that isn't there yet
 * can't be navigated.
 */
import type { Page } from '@playwright/test';
import { type Client, expect, test } from './client';

const hosted = (page: Page) => page.frameLocator('iframe[title=page]').first();

/**
 * Found by its address, so it gives undefined until a page of the service has begun to show.
 */
const hostedFrame = (page: Page) => page.frames().find((frame) => frame.url().includes('/pages/'));

/**
 * An address without a host is resolved against the page in the frame. Without a frame nothing
 * happens, and the caller's next wait fails.
 */
const follow = (page: Page, link: string) =>
  hostedFrame(page)?.evaluate((url) => window.location.assign(url), link);

/** Once the page of help has loaded, the header's arrow leads back to the one before it. */
async function followToHelp(page: Page, site = '') {
  // Taken before the step: the frame object outlives navigation, so the load awaited below is that
  // of the new page.
  const frame = hostedFrame(page);
  // With no site given the address stays on the page's own host; with one it can lead to another
  // origin.
  await follow(page, `${site}/pages/help-center.html`);
  await hosted(page).getByRole('heading', { name: 'Help Center' }).waitFor();
  await frame?.waitForLoadState();
}

async function openMenu(client: Client) {
  await client.openLobby();
  await client.page.getByTestId('main-tab-5').click();
  await expect(client.page.getByTestId('logout')).toBeVisible();
}

test('every row of the menu opens its page, and the arrow leads back', async ({ client }) => {
  const { page } = client;
  await openMenu(client);
  for (const [row, title] of [
    ['point', 'Fantasy Point System'],
    ['videos', 'Winners Speak'],
    ['legal', 'Legality'],
    ['tnc', 'Terms of Service'],
  ] as const) {
    await page.getByTestId(row).click();
    await expect(hosted(page).getByRole('heading', { level: 1, name: title })).toBeVisible();
    await page.getByTestId('back').click();
    // The frame must be gone before the next row is opened, or hosted could still find the old
    // page.
    await expect(page.locator('iframe')).toHaveCount(0);
  }
});

test("a page's way home ends in the lobby, also from the promotions", async ({ client, flavour }) => {
  const { page } = client;
  await openMenu(client);
  await page.getByTestId('header-right-promotions').click();
  // Elsewhere than in the store's build the page stands beside the ticket store.
  if (flavour === 'ORIGINAL') {
    await page.getByText('Promotions', { exact: true }).click();
  }
  await hosted(page).getByRole('button', { name: 'Play now' }).click();
  await expect(page.getByTestId('cricket-home')).toBeVisible();

  await page.getByTestId('main-tab-5').click();
  await page.getByTestId('tnc').click();
  // Makes sure that the frame has its page before followToHelp looks for it.
  await hosted(page).getByRole('heading', { level: 1 }).waitFor();
  // The arrow takes back the steps within a page first.
  await followToHelp(page);
  await page.getByTestId('back').click();
  await expect(hosted(page).getByRole('heading', { name: 'Terms of Service' })).toBeVisible();
  // This page leads on to the lobby's address by itself, and the client must answer by closing the
  // frame, not by showing a lobby inside it.
  await follow(page, '/pages/help.html?next=lobby.html');
  await expect(page.getByTestId('cricket-home')).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('the arrow never leads out of the client, however hasty, nor does it stop at another site', async ({
  client,
}) => {
  const { page, service } = client;
  await openMenu(client);
  await page.getByTestId('tnc').click();
  const terms = hosted(page).getByRole('heading', { name: 'Terms of Service' });
  const arrow = page.getByTestId('back');
  // Waits for the terms first, so it can be called while they are still on their way back.
  const help = async (site: string) => {
    await terms.waitFor();
    await followToHelp(page, site);
  };

  await help(service.url);
  // From here on the terms take half a second longer, so the second press of the arrow falls while
  // the first is still being carried out.
  await page.route('**/pages/terms.html', async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 500));
    await route.continue();
  });
  await arrow.click();
  await arrow.click();
  // The same service under another host name, which to the browser is another origin. That help
  // finds the terms first also shows that the two hasty presses didn't leave the client.
  await help(service.url.replace('localhost', '127.0.0.1'));
  await arrow.click();
  await terms.waitFor();
  // No step within the page is left to take back, so this press leads to the menu.
  await arrow.click();
  await expect(page.getByTestId('logout')).toBeVisible();
});

test('Logout is for good', async ({ client }) => {
  const { page } = client;
  await openMenu(client);
  await page.getByTestId('logout').click();
  await expect(page.getByTestId('reg_mobile_field')).toBeVisible();
  await page.reload();
  await expect(page.getByTestId('reg_mobile_field')).toBeVisible();
  // The login field alone wouldn't show that the lobby is gone as well.
  await expect(page.getByTestId('main-tab-1')).toHaveCount(0);
});

test("the service's own logout link ends the session too", async ({ client }) => {
  const { page } = client;
  await openMenu(client);
  await page.getByTestId('legal').click();
  await hosted(page).getByRole('heading', { level: 1 }).waitFor();
  // The page passes the logout on by its address; nothing in the client's own menu is pressed.
  await follow(page, '/pages/help.html?then=logout');
  await expect(page.getByTestId('reg_mobile_field')).toBeVisible();
});

test.describe('while the network is away', () => {
  test.use({ allowedComplaint: /Failed to load resource/ });

  test('a page that did not load comes at a press, and the arrow still leads to the menu', async ({
    client,
  }) => {
    const { page } = client;
    await openMenu(client);
    // Each row brings its test id, the address to block, the words to press for another try, and
    // the heading expected then. The star after videos also covers an address with a query.
    for (const [row, address, press, title] of [
      ['tnc', '**/pages/terms.html', 'Click here to go back.', 'Terms of Service'],
      ['videos', '**/pages/videos*', 'Try Again', 'Winners Speak'],
    ] as const) {
      await page.route(address, (route) => route.abort());
      await page.getByTestId(row).click();
      const retry = page.getByText(press, { exact: true });
      await retry.waitFor();
      // Lifted before the press, so that the new attempt can reach the service.
      await page.unroute(address);
      await retry.click();
      await hosted(page).getByRole('heading', { level: 1, name: title }).waitFor();
      await page.getByTestId('back').click();
      await expect(page.getByTestId('logout')).toBeVisible();
    }
  });

  test('the arrow leaves a page that does not load on the way back to it', async ({ client }) => {
    const { page, service } = client;
    await openMenu(client);
    await page.getByTestId('tnc').click();
    await hosted(page).getByRole('heading', { name: 'Terms of Service' }).waitFor();
    await followToHelp(page, service.url.replace('localhost', '127.0.0.1'));

    // Blocked after the terms have loaded once, so it is the way back to them that fails.
    await page.route('**/pages/terms.html', (route) => route.abort());
    await page.getByTestId('back').click();
    await page.getByText('Click here to go back.').waitFor();
    // The failed page must not hold the arrow: a second press gives up on it and leaves for the
    // menu.
    await page.getByTestId('back').click();
    await expect(page.getByTestId('logout')).toBeVisible();
  });

  test('the menu is there as soon as its code can come', async ({ client }) => {
    const { page } = client;
    // Set before the lobby opens, in case the client fetches this code ahead of the tap.
    await page.route('**/later-*.js', (route) => route.abort());
    await client.openLobby();
    const refused = page.waitForEvent('requestfailed');
    await page.getByTestId('main-tab-5').click();
    await refused;
    await page.unroute('**/later-*.js');
    // The tab isn't tapped again, so the client has to ask for the code once more by itself.
    await expect(page.getByTestId('logout')).toBeVisible();
  });
});
