/*
 * Reads leaderboards in a live match by scrolling, by pushed messages and by download, and reaches
 * a series' leaderboard from a contest's badge. openLeaderboard picks the contest from the
 * service's own answer and hands back the user's team id, with which the first journey finds rows
 * and addresses its pushes. Waits for responses and downloads are set up before the tap that
 * causes them. The wheel acts where the mouse is, so the mouse is put over a list before it
 * scrolls.
 */
import type { Locator } from '@playwright/test';
import type { ContestRecord } from '../app/src/core/records/contests';
import type { ContestLeaderboardPage } from '../app/src/core/records/scores';
import { type Client, expect, test } from './client';

const LIVE_MATCH = 10008;
const PAGE = /v1\/getLeaderBoard$/;

/** The way to a joined contest's leaderboard, from something on its card. */
const stripBeside = (fact: Locator) =>
  fact.locator('xpath=ancestor::*[.//*[@data-testid="leaderboard-cta"]][1]').getByTestId('leaderboard-cta');

/** From the user's contests in a live match to the leaderboard of the one with 250 teams. */
async function openLeaderboard({ page }: Client) {
  // Set up before the first tap, so the answer can't slip by while the match opens.
  const answered = page.waitForResponse(/v1\/getMyContests$/);
  await page.getByTestId('live').click();
  await page.getByTestId(`match-entry-${LIVE_MATCH}`).click();
  const { contests }: { contests: ContestRecord[] } = await (await answered).json();
  // The cast hides a missing contest: if none has 250 teams, the next use of contest throws.
  const contest = contests.find(({ joinedTeamCount }) => joinedTeamCount === 250) as ContestRecord;
  const first = page.waitForResponse(PAGE);
  await stripBeside(page.getByTestId(`total-winning-${contest.contestId}`)).click();
  const board: ContestLeaderboardPage = await (await first).json();
  // Without a team of the user the id becomes 0, and a later look for the row my-0 finds nothing.
  return { contest, board, ownId: board.myTeam[0]?.teamId ?? 0 };
}

test('a live leaderboard is read to its last team, and moves again for who comes back to its top', async ({
  client,
}) => {
  const { page, service } = client;
  await client.openLobby();
  const { contest, ownId } = await openLeaderboard(client);
  const own = page.getByTestId(`my-${ownId}`);
  await expect(own).toBeInViewport();
  // A point 100 px right of and below the corner of the user's own row lies over the list, where
  // the wheel has to turn.
  const { x = 0, y = 0 } = (await own.boundingBox()) ?? {};
  await page.mouse.move(x + 100, y + 100);

  const pages: ContestLeaderboardPage[] = [];
  // Gathers the pages that arrive from here on. The first one was already read in openLeaderboard
  // and isn't among them.
  page.on('response', async (response) => {
    if (PAGE.test(response.url())) pages.push(await response.json());
  });
  // Each attempt scrolls on by 2500 px. Until a page of exactly 50 entries has come, last is
  // undefined and the look for ot-undefined fails after 300 ms, which leads to the next attempt.
  await expect(async () => {
    await page.mouse.wheel(0, 2500);
    const last = pages.find(({ leaderboard }) => leaderboard.length === 50)?.leaderboard.at(-1);
    await expect(page.getByTestId(`ot-${last?.teamId}`)).toBeInViewport({ timeout: 300 });
  }).toPass();

  // Waits from before the scroll, because reaching the top is what sends the request.
  const again = page.waitForResponse(PAGE);
  await page.mouse.wheel(0, -20_000);
  // A null token asks for the list from its start, not for a page further down.
  expect((await again).request().postDataJSON().pagingToken).toBeNull();
  const rank = page.getByTestId(`rank-team-${ownId}`);
  await expect(rank).toBeInViewport();
  // The fields that all the pushes share; the loop adds a rank to each.
  const push = {
    type: 'leaderboard',
    matchId: LIVE_MATCH,
    contestId: contest.contestId,
    teamId: ownId,
    totalScore: 999.5,
    username: 'AshaPlays',
    teamName: 'Team 1',
  };
  // After a pause of the line many come in one go.
  for (let rank = 101; rank >= 2; rank -= 1) service.world.send({ ...push, rank });
  // The loop sends ranks 101 down to 2, a hundred messages, so 2 stands here once the last has
  // been applied. Outside the loop, rank is the locator again.
  await expect(rank).toHaveText('2');

  await page.locator('[data-testid^="ot-"]').first().click();
  await expect(page.getByTestId(/^team-preview-\d/)).toHaveCount(11);
});

test.describe(() => {
  test.use({ allowedComplaint: /Failed to load resource/ });

  test('the teams of a live contest come as a file, or a word when they do not', async ({ client }) => {
    const { page } = client;
    await client.openLobby('?platform=ios');
    await openLeaderboard(client);
    await page.getByTestId('download-teams-cta').click();
    const download = page.waitForEvent('download');
    await page.getByTestId('download').click();
    expect((await download).suggestedFilename()).toBe('teams.zip');
    // The page that asks to wait has gone again.
    await expect(page.getByTestId('download-teams-cta')).toBeInViewport();

    // Just the GET is refused. A request by another method for the same file still goes through,
    // so it is the fetching of the file itself that fails.
    await page.route(/teams\.zip$/, (route) =>
      route.request().method() === 'GET' ? route.fulfill({ status: 503 }) : route.continue(),
    );
    await page.getByTestId('download-teams-cta').click();
    await page.getByTestId('download').click();
    await expect(page.getByTestId('top-toast')).toContainText('could not be downloaded');
    await expect(page.getByTestId('download-teams-cta')).toBeInViewport();
  });
});

test.describe('on a low phone', () => {
  test.use({ viewport: { width: 360, height: 640 } });

  test('the ranks against an expert come up from under the open score', async ({ client }) => {
    const { page } = client;
    await client.openLobby();
    await page.getByTestId('live').click();
    await page.getByTestId(`match-entry-${LIVE_MATCH}`).click();
    await stripBeside(page.getByTestId('bte-expert-img')).click();
    await page.getByTestId('score-panel').last().click();
    await expect(page.getByTestId('full-score-btn')).toBeInViewport();
    const third = page.locator('[data-testid^="ot-"]').nth(2);
    // Shows that the row starts out of view; otherwise the check after the scroll would prove
    // nothing.
    await expect(third).not.toBeInViewport();
    await page.mouse.move(180, 400);
    await page.mouse.wheel(0, 600);
    // A ratio of 1 asks for the whole row, where a sliver would otherwise do.
    await expect(third).toBeInViewport({ ratio: 1 });
  });
});

test("a contest's badge leads to the leaderboard of its series, and back to the contest", async ({
  client,
}) => {
  const { page } = client;
  const badge = page.getByTestId('lb-badge-100130055000');
  await client.openLobby();
  await page.getByTestId('match-entry-10013').click();
  // Hovering over a card puts the mouse on the list that the wheel is to move.
  await page
    .getByTestId(/^newContestCard-/)
    .first()
    .hover();
  // Scrolls 2000 px at a time until the badge shows, so its place in the list needn't be known.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(badge).toBeInViewport({ timeout: 500 });
  }).toPass();
  await badge.click();
  await expect(page.getByText('Velmora T20 League').last()).toBeInViewport();
  await page.getByTestId('series-ranks-tab').click();
  await expect(page.getByText('AshaPlays').last()).toBeInViewport();
  await page.getByTestId('back').last().click();
  // Nothing scrolls after the way back, so the list must have kept its place.
  await expect(badge).toBeInViewport();
});
