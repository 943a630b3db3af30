/*
 * Follows the contests of a match through the page: live counts and filter tags, an answer that
 * arrives after its match was left, and a load that fails and is repeated. The matches to open are
 * taken from the test's own world. In the first two journeys the list that the service sends then
 * tells which cards to look for.
 */
import type { Page } from '@playwright/test';
import type { ContestListResponse, ContestRecord } from '../app/src/core/records/contests';
import { type Client, expect, test } from './client';

const CONTESTS = /v1\/getContests$/;

const tag = (page: Page, name: string) => page.getByTestId(`newContestScreenFilterTag-${name}`);
const card = (page: Page, { contestId }: ContestRecord) => page.getByTestId(`newContestCard-${contestId}`);
const teams = (page: Page, { contestId }: ContestRecord) =>
  page.getByTestId(`newContestTeamsJoined-${contestId}`);

/**
 * Soonest start first, so journeys can take the first or second by position. `filter` makes a new
 * array, so the sorting leaves the one that `fixtures` gave untouched.
 */
function openMatches({ service: { world } }: Client) {
  return world
    .fixtures(1)
    .filter((fixture) => fixture.isOpen(world.now()))
    .sort((one, other) => one.startsAt - other.startsAt)
    .map(({ id }) => id);
}

/** Opens a match by its tile, and gives what the service has said of its contests. */
async function openMatch(page: Page, matchId: number | undefined): Promise<ContestListResponse> {
  // The wait begins before the click; begun after it, a quick answer could be missed.
  const answered = page.waitForResponse(CONTESTS);
  await page.getByTestId(`match-entry-${matchId}`).click();
  return (await answered).json();
}

/**
 * `at` counts only the public contests of category 1. The cast hides a missing one from the
 * compiler, so the world needs at least `at + 1` of them.
 */
const ordinary = ({ contests }: ContestListResponse, at: number) =>
  contests.filter((contest) => contest.contestCategoryType === 1 && !contest.isPrivate)[at] as ContestRecord;

test('a match opens its contests; they count the teams that join, and tags narrow them', async ({
  client,
}) => {
  const { page, service } = client;
  await client.openLobby();
  const [matchId] = openMatches(client);
  const list = await openMatch(page, matchId);
  const mega = ordinary(list, 0);
  await expect(card(page, mega)).toBeInViewport();

  const { contestTemplateId, contestId } = mega;
  // The world counts on by itself, and may be the last to speak.
  await expect(async () => {
    service.world.send({
      type: 'joinCounts',
      matchId,
      contests: [{ contestTemplateId, contestId, joined: 19_999 }],
    });
    // The short timeout ends a failed try early, so that `toPass` soon sends the count again.
    await expect(teams(page, mega)).toHaveText('Teams Joined: 19999/20000', { timeout: 900 });
  }).toPass();

  const other = ordinary(list, 1);
  await tag(page, 'Hot').click();
  // A count of 0 means that the card has left the list, not merely the visible part of it.
  await expect(card(page, other)).toHaveCount(0);
  await expect(card(page, mega)).toBeInViewport();
  await tag(page, '+ 3').click();
  await page.getByText('Clear', { exact: true }).click();
  await expect(card(page, other)).toHaveCount(1);

  await card(page, mega).getByTestId(`ccps-${contestId}`).click();
  await expect(page.getByText('Winnings Prize Break-up')).toBeVisible();
});

test('a slow answer for one match never shows, or sells, its contests in another', async ({ client }) => {
  const { page } = client;
  await client.openLobby();
  const [first, second] = openMatches(client);
  let answer = () => {};
  const isHeld = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route(CONTESTS, async (route) => {
    // Only requests for the first match are held; those for the second go straight through and
    // overtake them.
    if (route.request().postDataJSON().matchId === first) await isHeld;
    await route.continue();
  });
  const asked = page.waitForRequest(CONTESTS);
  await page.getByTestId(`match-entry-${first}`).click();
  // The request has to be on its way before the step back, or there might be no late answer to
  // test.
  await asked;
  await page.getByTestId('back').last().click();
  const shown = ordinary(await openMatch(page, second), 0);
  await expect(card(page, shown)).toBeInViewport();
  // The second match has been answered by now, so the next response is the one released below.
  const late = page.waitForResponse(CONTESTS);
  answer();
  await late;
  // Nothing on the page marks an answer that was ignored, so it gets half a second in which it
  // could wrongly replace the cards.
  await page.waitForTimeout(500);
  await expect(card(page, shown)).toBeInViewport();
});

test.describe('while the service fails', () => {
  test.use({ allowedComplaint: /Failed to load resource/ });

  test('contests that could not be loaded come at a press', async ({ client }) => {
    const { page } = client;
    await client.openLobby();
    // The status is 200 and only the contests are lacking, so it is the content that the client
    // has to reject.
    await page.route(CONTESTS, (route) => route.fulfill({ json: { matchId: 1 } }));
    const [matchId] = openMatches(client);
    await page.getByTestId(`match-entry-${matchId}`).click();
    const retry = page.getByText('Try Again');
    await expect(retry).toBeInViewport();
    // From here on requests reach the service again, which lets the retry succeed.
    await page.unroute(CONTESTS);
    await retry.click();
    await expect(tag(page, 'ALL')).toBeInViewport();
    await page.getByTestId('back').last().click();
    await expect(page.getByTestId('upcoming')).toBeInViewport();
  });
});
