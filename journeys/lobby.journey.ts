import type { Page } from '@playwright/test';
import type { Sport } from '../app/src/core/records/matches';
import { type Client, expect, test } from './client';

const MINUTE = 60_000;
const sports: [Sport, string][] = [
  [3, 'football'],
  [2, 'kabaddi'],
  [1, 'cricket'],
];
const tabs = { upcoming: 'upcoming', live: 'live', completed: 'over' } as const;

const tile = (page: Page, matchId: number) => page.getByTestId(`match-entry-${matchId}`);

function matchesOf({ service: { world } }: Client, sport: Sport, phase: string) {
  return world
    .fixtures(sport)
    .filter((fixture) => fixture.phase(world.now()) === phase)
    .sort((one, other) => one.startsAt - other.startsAt)
    .map(({ id }) => id);
}

/** A finger that draws the list down and lets go. */
async function pullDown(page: Page) {
  const phone = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    phone.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 190, y }] : [] });
  await touch('touchStart', 400);
  for (let y = 410; y <= 580; y += 10) await touch('touchMove', y);
  await touch('touchEnd');
}

test('each sport lists its matches under three tabs', async ({ client }) => {
  const { page } = client;
  await client.openLobby();
  for (const [sport, name] of sports) {
    await page.getByTestId(`${name}-home`).click();
    for (const [tab, phase] of Object.entries(tabs)) {
      await page.getByTestId(tab).click();
      const [first, last] = [matchesOf(client, sport, phase)[0], matchesOf(client, sport, phase).at(-1)];
      const top = phase === 'upcoming' ? first : last;
      await expect(tile(page, top ?? 0)).toBeInViewport();
    }
  }
});

test('a live score moves, and a match that begins changes its tab', async ({ client }) => {
  const { page, service } = client;
  await client.openLobby();
  const next = matchesOf(client, 1, 'upcoming')[0] ?? 0;
  const running = matchesOf(client, 1, 'live').at(-1) ?? 0;
  await expect(tile(page, next)).toBeInViewport();

  await page.getByTestId('live').click();
  const score = page.getByTestId(`match-status${running}`);
  await expect(score).toBeInViewport();
  const before = await score.innerText();
  service.world.moveClock(3 * MINUTE);
  await expect(score).not.toHaveText(before);
  await expect(tile(page, next)).not.toBeInViewport();

  service.world.moveClock(22 * MINUTE);
  await expect(tile(page, next)).toBeInViewport();
  await page.getByTestId('upcoming').click();
  await expect(tile(page, matchesOf(client, 1, 'upcoming')[0] ?? 0)).toBeInViewport();
  await expect(tile(page, next)).toHaveCount(1);
  await expect(tile(page, next)).not.toBeInViewport();
});

test.describe('without a connection', () => {
  test.use({ allowedComplaint: /Failed to load resource|WebSocket/ });

  test('a sport stays empty until the user pulls the list down', async ({ client }) => {
    const { page } = client;
    await client.openLobby();
    await expect(tile(page, matchesOf(client, 1, 'upcoming')[0] ?? 0)).toBeInViewport();
    await page.context().setOffline(true);
    await page.getByTestId('football-home').click();
    await expect(page.getByText('No Match Available.').first()).toBeInViewport({ timeout: 20_000 });
    await page.context().setOffline(false);
    await pullDown(page);
    await expect(tile(page, matchesOf(client, 3, 'upcoming')[0] ?? 0)).toBeInViewport();
  });
});
