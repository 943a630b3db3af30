/*
 * Goes through the lobby's lists, live changes, gestures and failures, and takes what should be on
 * screen from the service's world instead of fixed match numbers. matchesOf answers for the
 * world's clock at the moment of the call, so a journey that moves the clock keeps the ids it
 * needs beforehand. swipe makes the touches for both gestures. Journeys look for a match through
 * tile, which finds it in whichever tab holds it, so being in view is what tells the tabs apart.
 */
import type { Page } from '@playwright/test';
import type { Sport } from '../app/src/core/records/matches';
import { type Client, expect, test } from './client';

const MINUTE = 60_000;
/**
 * Cricket comes last because the lobby opens on it; this way each tap changes the sport.
 */
const sports: [Sport, string][] = [
  [3, 'football'],
  [2, 'kabaddi'],
  [1, 'cricket'],
];
/**
 * The keys are the tabs' test ids, the values the phases of a fixture: the completed tab holds
 * what the world calls over.
 */
const tabs = { upcoming: 'upcoming', live: 'live', completed: 'over' } as const;

const tile = (page: Page, matchId: number) => page.getByTestId(`match-entry-${matchId}`);

/**
 * Sorted by start, so the first id is the earliest match and the last id the latest.
 */
function matchesOf({ service: { world } }: Client, sport: Sport, phase: string) {
  return world
    .fixtures(sport)
    .filter((fixture) => fixture.phase(world.now()) === phase)
    .sort((one, other) => one.startsAt - other.startsAt)
    .map(({ id }) => id);
}

/** A finger that goes a way across the screen and lets go. */
async function swipe(page: Page, from: { x: number; y: number }, way: { x: number; y: number }) {
  // Raw touch events go through the DevTools protocol, which ties this to Chromium.
  const phone = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: { x: number; y: number }[]) =>
    phone.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', [from]);
  // Moves in 18 equal parts, so that the page sees a drag and not a jump: for pullDown's 180 px, y
  // goes 410, 420 and so on to 580.
  for (let part = 1; part <= 18; part++) {
    await touch('touchMove', [{ x: from.x + (way.x * part) / 18, y: from.y + (way.y * part) / 18 }]);
  }
  // The end of a touch carries no points, as no finger is left on the screen.
  await touch('touchEnd', []);
}

const pullDown = (page: Page) => swipe(page, { x: 190, y: 400 }, { x: 0, y: 180 });

test('each sport lists its matches under three tabs', async ({ client }) => {
  const { page } = client;
  await client.openLobby();
  for (const [sport, name] of sports) {
    await page.getByTestId(`${name}-home`).click();
    for (const [tab, phase] of Object.entries(tabs)) {
      await page.getByTestId(tab).click();
      const [first, last] = [matchesOf(client, sport, phase)[0], matchesOf(client, sport, phase).at(-1)];
      // Upcoming matches start with the one that begins soonest, the other two tabs with the one
      // that began last.
      const top = phase === 'upcoming' ? first : last;
      await expect(tile(page, top ?? 0)).toBeInViewport();
    }
  }
});

test('a live score moves, and a match that begins changes its tab', async ({ client }) => {
  const { page, service } = client;
  await client.openLobby();
  // Both ids are taken before the clock moves, since the same calls would give other matches
  // afterwards.
  const next = matchesOf(client, 1, 'upcoming')[0] ?? 0;
  const running = matchesOf(client, 1, 'live').at(-1) ?? 0;
  await expect(tile(page, next)).toBeInViewport();

  await page.getByTestId('live').click();
  const score = page.getByTestId(`match-status${running}`);
  await expect(score).toBeInViewport();
  const before = await score.innerText();
  service.world.moveClock(3 * MINUTE);
  await expect(score).not.toHaveText(before);
  // Three minutes on, the next match hasn't begun yet, so it must still be missing from the live
  // tab.
  await expect(tile(page, next)).not.toBeInViewport();

  // With the 3 minutes before, the clock is now 25 minutes on and the match has begun.
  service.world.moveClock(22 * MINUTE);
  await expect(tile(page, next)).toBeInViewport();
  await page.getByTestId('upcoming').click();
  await expect(tile(page, matchesOf(client, 1, 'upcoming')[0] ?? 0)).toBeInViewport();
  // A tile that is gone would also count as not in view. The count shows that the match still has
  // one tile, and the next line that it isn't in this tab.
  await expect(tile(page, next)).toHaveCount(1);
  await expect(tile(page, next)).not.toBeInViewport();
});

test('a sideways swipe stays in the client', async ({ client }) => {
  const { page } = client;
  await client.openLobby();
  await swipe(page, { x: 60, y: 300 }, { x: 250, y: 0 });
  // Leaves time for a navigation to happen; without it the check would pass on the page as it was
  // before the swipe took effect.
  await page.waitForTimeout(700);
  await expect(page.getByTestId('upcoming')).toBeVisible();
});

test('a list that is pulled down is asked for again', async ({ client }) => {
  const { page } = client;
  await client.openLobby();
  const first = tile(page, matchesOf(client, 1, 'upcoming')[0] ?? 0);
  await expect(first).toBeInViewport();
  // Set up after the first list has shown, so that the request it catches comes from the pull and
  // not from the start.
  const asked = page.waitForRequest(/getMatches/);
  await pullDown(page);
  await asked;
  await expect(first).toBeInViewport();
});

test('pushed cards and banners that are wrong in places leave the lobby as it is', async ({ client }) => {
  const { page, service } = client;
  await client.openLobby();
  // The fields travel as JSON text inside the message, so wrong types in them come to light when
  // the client parses that text.
  const message = (id: number, fields: object) => ({ id, message: JSON.stringify(fields) });
  const place = { tabofDisplay: 1, sportsType: [1], template: 1 };
  const banner = `${service.url}/img/banner/cricket.svg`;
  // Message 1 has a number for its image and 3 a bare number for its list of sports. Messages 2
  // and 4 are wrong in one field but have a usable image or text, and those two are expected to
  // show.
  const zoneDataList = [
    {
      zone: '910',
      dataList: [message(1, { imgURL: 7 }), message(2, { imgURL: banner, clickAction: { a: 1 } })],
    },
    {
      zone: '914',
      dataList: [
        message(3, { ...place, sportsType: 1, indexofdisplay: 0 }),
        message(4, { ...place, headertext: { a: 1 }, mainBodytext: 'Still here', indexofdisplay: 0 }),
      ],
    },
  ];
  // The service's own banners may still be on their way.
  await expect(async () => {
    await page.request.post(`${service.url}/dev/notify`, { data: { zoneDataList } });
    await expect(page.getByTestId('top-zone-2')).toBeInViewport({ timeout: 900 });
  }).toPass();
  await expect(page.getByText('Still here')).toBeInViewport();
  // Means something because banner 2, from the same push, is already on screen.
  await expect(page.getByTestId('top-zone-1')).toHaveCount(0);
  await expect(tile(page, matchesOf(client, 1, 'upcoming')[0] ?? 0)).toBeVisible();
});

test.describe('without a connection', () => {
  test.use({ allowedComplaint: /Failed to load resource|WebSocket/ });

  test('a sport whose list failed says so, and comes at a press', async ({ client }) => {
    const { page } = client;
    await client.openLobby();
    await expect(tile(page, matchesOf(client, 1, 'upcoming')[0] ?? 0)).toBeInViewport();
    await page.context().setOffline(true);
    await page.getByTestId('football-home').click();
    const retry = page.getByText('Try Again');
    await expect(retry).toBeInViewport({ timeout: 20_000 });
    // A list that failed to load must not pass for an empty one.
    await expect(page.getByText('No Match Available.')).toHaveCount(0);
    await page.context().setOffline(false);
    await retry.click();
    await expect(tile(page, matchesOf(client, 3, 'upcoming')[0] ?? 0)).toBeInViewport();
  });
});
