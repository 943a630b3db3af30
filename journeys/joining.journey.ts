/*
 * Joins contests in the browser and then compares what the screen says with what the service's
 * world has recorded as paid. A journey first has payer give the second user a team, then logs in
 * as that user and opens the match's contests. Where an answer is to get lost, breakLine arms the
 * break just before the press, so that it meets the confirmation. The payments are read last, once
 * the screen has settled.
 */
import type { Page } from '@playwright/test';
import type { Break } from '../service/http/Line';
import { type Client, expect, test } from './client';
import { giveTeam } from './giveTeam';

/**
 * The same number must get the team and log in, or the payments read would be another user's.
 */
const MOBILE = '9000000002';
/** A match with an offer of three contests for whoever leaves it. */
const MATCH = 10_013;

// The browser logs this line when a request fails, which the broken answers bring about on
// purpose.
test.use({ allowedComplaint: /Failed to load resource/ });

/** The second user gets a team. What they pay from now on is what they pay for contests. */
function payer({ service: { world } }: Client) {
  const { user } = giveTeam(world, MOBILE, MATCH);
  // Reads the world afresh at each call. Payments are stored as negative amounts, so a deposit of
  // -49 comes out as 49.
  return () => world.joiningsOf(user, MATCH).map(({ payment }) => -(payment.amounts.deposit ?? 0));
}

const breakLine = ({ page, service }: Client, path: string, at: Break) =>
  page.request.post(`${service.url}/dev/breaks`, { data: { path, at } });

/**
 * The locator is looked up again at each use, so it means whichever card is first at that moment.
 */
const firstContest = (page: Page) => page.locator('[data-testid^="ccj-"]').first();
async function openContests(page: Page) {
  await page.getByTestId(`match-entry-${MATCH}`).click();
  await firstContest(page).waitFor();
}

/** Five presses in 300 ms, wherever the button is by then. */
async function pressInAHurry(page: Page, text: string) {
  // Measured once, before the first press. A locator's click would wait for the button and follow
  // it, while bare mouse presses land on the same spot even after the screen has changed.
  const button = await page.getByText(text, { exact: true }).boundingBox();
  if (!button) throw new Error(`There is no "${text}"`);
  for (let press = 0; press < 5; press++) {
    await page.mouse.click(button.x + button.width / 2, button.y + button.height / 2);
    await page.waitForTimeout(50);
  }
}

for (const at of ['during', 'after'] as const) {
  test(`a join whose answer breaks off ${at} its handling is paid once, and the screen says so`, async ({
    client,
  }) => {
    const { page } = client;
    const payments = payer(client);
    await client.open();
    await client.logIn(MOBILE);
    await openContests(page);
    await firstContest(page).click();
    await expect(page.getByText('Join Now')).toBeVisible();
    await breakLine(client, 'joinContestConfirm', at);
    await pressInAHurry(page, 'Join Now');
    await expect(page.getByTestId('top-toast')).toHaveText('You have successfully joined the contest');
    await expect(firstContest(page)).toContainText('Join +');
    // One entry is the point: a repeated press or a repeated request that was charged again would
    // give [49, 49].
    expect(payments()).toEqual([49]);
  });
}

test('a client that is closed between press and reply shows at its next start what was paid', async ({
  client,
}) => {
  const { page } = client;
  const payments = payer(client);
  await client.open();
  await client.logIn(MOBILE);
  await openContests(page);
  await firstContest(page).click();
  await page.getByText('Join Now').waitFor();
  await breakLine(client, 'joinContestConfirm', 'during');
  // Listens before the press, as a request that left sooner would be missed.
  const sent = page.waitForRequest(/joinContestConfirm/);
  await page.getByText('Join Now').click();
  await sent;
  // The new page shares the old one's cookies and storage, so it needs no login.
  const next = await page.context().newPage();
  await page.close();
  await next.goto(`${client.service.url}/app/`);
  await openContests(next);
  await expect(firstContest(next)).toContainText('Join +');
  expect(payments()).toEqual([49]);
});

test('whoever leaves a match is offered a bundle, joins it once, or goes', async ({ client }) => {
  const { page } = client;
  const payments = payer(client);
  await client.open();
  await client.logIn(MOBILE);
  await openContests(page);
  await page.getByTestId('back').last().click();
  await page.getByTestId('close').click();
  await expect(page.getByTestId('upcoming')).toBeInViewport();

  // Within a second of the first tap a match takes another one for its echo.
  await page.waitForTimeout(1000);
  // The first leaving turned the offer down; this second one takes it.
  await openContests(page);
  await page.getByTestId('back').last().click();
  await page.getByText('Join with ₹135').click();
  await expect(page.getByTestId('total-discounted-amount')).toHaveText('₹135.00');
  await pressInAHurry(page, 'Confirm');
  await expect(page.getByTestId('top-toast')).toHaveText(
    'You have successfully joined contests in the bundle.',
  );
  // Without a comparator sort compares as text, which gives the right order for these amounts but
  // would put 135 before 22.5. Together they make the 135 that was confirmed.
  expect(payments().sort()).toEqual([22.5, 45, 67.5]);
  await expect(firstContest(page)).toBeInViewport();
});
