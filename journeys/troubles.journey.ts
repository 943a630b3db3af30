/*
 * Runs the web client while something around it fails: storage, the experiment request, the host's
 * logout or the live connection. Each journey sets up its trouble through the page, the simulated
 * host or the service's world, and then checks that the screens still get where they should. The
 * last one looks only at how the main script is delivered.
 */
import type { SimulatedHost } from '../host/SimulatedHost';
import { expect, test } from './client';

declare const simulatedHost: SimulatedHost;

const MINUTE = 60_000;

test('a browser that refuses its storage plays all the same', async ({ client }) => {
  await client.page.addInitScript(() => {
    // The getter throws on the mere reading of window.localStorage, so even a test for its
    // presence fails. An init script runs before the page's own scripts.
    Object.defineProperty(window, 'localStorage', {
      get() {
        throw new DOMException('denied', 'SecurityError');
      },
    });
  });
  await client.openLobby();
  await expect(client.page.getByTestId('upcoming')).toBeVisible();
});

test('the splash is up while nobody says which experiments run, and not for long', async ({ client }) => {
  const { page } = client;
  // The handler neither answers nor continues the request, so it stays pending and only the
  // client's own patience can end the splash.
  await page.route('**/getNativeAbConfig', () => {});
  await client.open();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(page.getByTestId('reg_mobile_field')).toBeVisible({ timeout: 15_000 });
});

test('after a logout that the host refuses the session still lives', async ({ client }) => {
  const { page } = client;
  await client.openLobby();
  // The refusal has to be in place before the logout is pressed.
  await page.evaluate(() => simulatedHost.refuse('REMOVE_LOGGED_IN_DATA'));
  await page.getByTestId('main-tab-5').click();
  await page.getByTestId('logout').click();
  await page.getByTestId('football-home').click();
  await expect(page.getByTestId('match-entry-30007')).toBeVisible();
});

test('a match that begins while the live connection is cut changes its tab all the same', async ({
  client,
}) => {
  const { page, service } = client;
  let cut = () => {};
  await page.routeWebSocket(/\/ws$/, (socket) => {
    socket.connectToServer();
    // Set anew for each connection, so that it closes the latest one.
    cut = () => void socket.close();
  });
  await client.openLobby();
  const { world } = service;
  const next = world
    .fixtures(1)
    .filter((fixture) => fixture.phase(world.now()) === 'upcoming')
    .sort((one, other) => one.startsAt - other.startsAt)[0]?.id;
  const tile = page.getByTestId(`match-entry-${next}`);
  await expect(tile).toBeInViewport();
  await page.waitForTimeout(1000);
  cut();
  world.moveClock(25 * MINUTE);
  await expect(tile).not.toBeInViewport();
  await page.getByTestId('live').click();
  await expect(tile).toBeInViewport();
});

test('the client comes compressed, in a form that the browser takes', async ({ client }) => {
  // The wait starts before the page opens, as the response could otherwise pass unnoticed.
  const scripts = client.page.waitForResponse(/_expo\/static\/js\/web\/index-/);
  await client.open();
  expect((await scripts).headers()['content-encoding']).toMatch(/^(br|gzip)$/);
});
