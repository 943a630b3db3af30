/*
 * Follows one contest in the app's fourth arm: from the sections of a match to the contest's page,
 * through the join, and on to the live leaderboard once the clock has passed the start of the
 * match.
 */
import { expect, test } from '../client';
import { giveTeam } from '../giveTeam';

const MINUTE = 60_000;
const MOBILE = '9000000002';
const MATCH = 10_012;
/**
 * The id of a contest carries that of its match in front: 10012 gives 100120001000.
 */
const MEGA = MATCH * 10_000_000 + 1000;

test.use({ arm: '4' });

test('from the sections of a match to a contest that is joined on its page, and to its live leaderboard', async ({
  client,
}) => {
  const { page, service } = client;
  const { world } = service;
  const { user, match } = giveTeam(world, MOBILE, MATCH);
  await client.open();
  await client.logIn(MOBILE);
  await page.getByTestId(`match-entry-${MATCH}`).click();
  await expect(page.getByTestId('section-name').first()).toHaveText('Recommended for You');

  await page.getByTestId(`newContestCardTitle-${MEGA}`).first().click();
  await expect(page.getByTestId('rank-row-1')).toBeInViewport();
  await page.getByTestId(`ccj-${MEGA}`).last().click();
  await page.getByText('Join Now').click();
  await expect(page.getByTestId('top-toast')).toHaveText('You have successfully joined the contest');
  // The service is asked too: exactly one joining, and in the contest whose page was open.
  expect(world.joiningsOf(user, MATCH).map(({ contestId }) => contestId)).toEqual([MEGA]);

  await page.getByTestId('back').last().click();
  await page.getByTestId('back').last().click();
  // The clock is moved by a span, not set to a time. The time left until the start plus 20 minutes
  // lands 20 minutes into the match, whatever the time is now.
  world.moveClock(match.startsAt - world.now() + 20 * MINUTE);
  await page.getByTestId('live').click();
  await page.getByTestId(`match-entry-${MATCH}`).click();
  await page.getByTestId('leaderboard-cta').click();
  await expect(page.getByTestId(/^my-\d/)).toBeInViewport();
  await expect(page.getByTestId('Leaderboard-Tab')).toBeVisible();
});
