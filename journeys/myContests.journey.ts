/*
 * Follows contests that the user has joined through the phases of their match, and through answers
 * that are refusals. joinedMatch picks a match from the world that is still to begin, and the
 * journeys then move the world's clock or replace the service's answers. openJoined ties each tap
 * to the answer it causes, and ordinary picks from that answer the contest whose id the screen is
 * searched for. The contest chosen before the match is looked for again during and after it, so
 * its id is carried through.
 */
import type { Page } from '@playwright/test';
import type { ContestRecord } from '../app/src/core/records/contests';
import { type Client, expect, test } from './client';

const MINUTE = 60_000;
const JOINED = /v1\/getMyContests$/;

/** The first match that the user is in and that hasn't begun. */
function joinedMatch({ service: { world } }: Client) {
  // May find nobody; the filter below then lets no fixture through, and the error tells of it.
  const user = world.users.find('9000000001');
  const fixture = world
    .fixtures(1)
    .filter(({ id, startsAt }) => startsAt > world.now() && user && world.joiningsOf(user, id).length)
    .sort((one, other) => one.startsAt - other.startsAt)[0];
  if (!fixture) throw new Error('The world has no such match');
  return fixture;
}

/** Opens the joined contests by a touch, and gives what the service has said of them. */
async function openJoined(page: Page, testId: string): Promise<ContestRecord[]> {
  // Listens before the tap, which may be answered at once.
  const answered = page.waitForResponse(JOINED);
  await page.getByTestId(testId).click();
  return (await (await answered).json()).contests;
}

/** The match's whole list lies below. */
const tile = (page: Page, contestId: number) =>
  page.getByTestId(`newContestCard-${contestId}`).filter({ visible: true });

/**
 * The cast hides the case that there is no such contest; taking fields from the result then
 * throws.
 */
const ordinary = (contests: readonly ContestRecord[]) =>
  contests.find((contest) => contest.contestCategoryType === 1 && !contest.isPrivate) as ContestRecord;

test('what was joined shows before, during and after the match, each contest with a page', async ({
  client,
}) => {
  const { page, service } = client;
  const { world } = service;
  // Start and end are kept from here, because once the clock has moved joinedMatch would choose
  // another match.
  const { id: matchId, startsAt, endsAt } = joinedMatch(client);
  const back = () => page.getByTestId('back').last().click();

  await client.openLobby();
  await page.getByTestId(`match-entry-${matchId}`).click();
  const { contestId, prizeStructure } = ordinary(await openJoined(page, `mjc-${matchId}`));
  // Clicks near the card's upper left corner, where a plain click would take its middle.
  await tile(page, contestId).click({ position: { x: 40, y: 20 } });
  await expect(page.getByTestId(`jp-${contestId}`)).toBeInViewport();
  await expect(page.getByTestId('rank-row-1')).toHaveText(String(prizeStructure[0]?.rank));
  // One step each from the contest to the joined list, to the match and to the lobby.
  await back();
  await back();
  await back();

  // Lands 20 minutes after the start wherever the clock stands: for a match that begins in 30
  // minutes it moves on by 50.
  world.moveClock(startsAt - world.now() + 20 * MINUTE);
  await page.getByTestId('live').click();
  const [team] = ordinary(await openJoined(page, `match-entry-${matchId}`)).userJoinedTeams;
  const teamId = team?.userTeamId;
  // Climbs from the prize to the nearest element that also holds the way to the leaderboard, which
  // is the contest's whole card. The checks below then can't match another contest's figures.
  const card = page
    .getByTestId(`total-winning-${contestId}`)
    .locator('xpath=ancestor::*[.//*[@data-testid="leaderboard-cta"]][1]');
  await expect(card).toBeInViewport();
  // The pushed values replace what the list was loaded with, so seeing them proves that the card
  // follows the push.
  world.send({ type: 'leaderboard', matchId, contestId, teamId, rank: 1, totalScore: 999.5 });
  await expect(card.getByTestId(`rank-value-${teamId}`)).toHaveText('1');
  await expect(card.getByText('999.5')).toBeVisible();
  await back();

  world.moveClock(endsAt - world.now() + 20 * MINUTE);
  await page.getByTestId('completed').click();
  const { userJoinedTeams } = ordinary(await openJoined(page, `match-entry-${matchId}`));
  await expect(page.getByTestId('my-joined-live-completed-header')).toHaveText('JOINED CONTESTS');
  await page.getByTestId('leaderboard-cta').first().click();
  await expect(page.getByTestId(`psps-${contestId}`)).toBeInViewport();
  // Whether anything was won depends on how the world played the match, so the expectation is
  // taken from the answer: a prize or a ticket for one team is enough.
  const hasWon = userJoinedTeams.some(({ prizeAmount, ticketName }) => prizeAmount || ticketName);
  await expect(page.getByTestId('contest-won')).toHaveCount(hasWon ? 1 : 0);
});

test.describe('while the service fails', () => {
  test.use({ allowedComplaint: /Failed to load resource/ });

  test('joined contests and the page of one come at a press', async ({ client }) => {
    const { page } = client;
    const { id: matchId } = joinedMatch(client);
    // No status is given, so it goes out as 200 and the refusal stands in the body alone. The
    // client has to read it there.
    const refusal = { json: { errorCode: 500, errorMessage: 'Not now' } };
    const retry = page.getByText('Try Again');
    await client.openLobby();
    await page.getByTestId(`match-entry-${matchId}`).click();

    await page.route(JOINED, (route) => route.fulfill(refusal));
    await page.getByTestId(`mjc-${matchId}`).click();
    await expect(page.getByText('Not now')).toBeInViewport();
    await page.unroute(JOINED);
    // Set up after the route is lifted and before the press, so this is the real answer and has
    // contests in it.
    const answered = page.waitForResponse(JOINED);
    await retry.click();
    const { contestId } = ordinary((await (await answered).json()).contests);

    const DETAILS = /getContestDetails$/;
    // The list has loaded by now, so just the page of the one contest fails.
    await page.route(DETAILS, (route) => route.fulfill(refusal));
    await tile(page, contestId).click({ position: { x: 40, y: 20 } });
    await expect(page.getByText('Not now')).toBeInViewport();
    await page.unroute(DETAILS);
    await retry.click();
    await expect(page.getByTestId('rank-row-1')).toBeInViewport();
  });
});
