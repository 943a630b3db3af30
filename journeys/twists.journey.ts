/*
 * Plays two longer stories in the browser and compares what the page shows with what the service's
 * world has booked. The first joins a contest with a raised target and moves the world's clock
 * past the start of the match. The second presses a booster's button several times and counts the
 * coins. Both find their contests by ids computed from match and template.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './client';
import { giveTeam } from './giveTeam';

const MATCH = 10_013;
const SCORE = 11;
const MEGA = 1;
/**
 * Match 10013 with template 11 gives 100130011000: the match id fills the leading digits, and the
 * template is counted in thousands.
 */
const contestOf = (matchId: number, template: number) => matchId * 10_000_000 + template * 1000;

/** Lists draw what is near the window. */
async function scrollTo(page: Page, testId: string) {
  const card = page.getByTestId(testId).filter({ visible: true });
  // Each attempt scrolls 600 pixels further and gives the card 200 ms to appear, until one
  // succeeds. The pointer is placed first because the wheel acts on what lies under it.
  await expect(async () => {
    await page.mouse.move(190, 500);
    await page.mouse.wheel(0, 600);
    await expect(card).toBeVisible({ timeout: 200 });
  }).toPass();
  await card.scrollIntoViewIfNeeded();
  return card;
}

test('a user sets a mark of their own: the team joins for it, and is followed once the match begins', async ({
  client,
}) => {
  const { page, service } = client;
  const { world } = service;
  const { user } = giveTeam(world, '9000000002', MATCH);
  const contestId = contestOf(MATCH, SCORE);

  await client.open();
  await client.logIn('9000000002');
  await page.getByTestId(`match-entry-${MATCH}`).click();
  const tile = await scrollTo(page, `cc-${contestId}`);
  await tile.getByText('Next').click();
  await tile.getByTestId(`bts-slider-plus-button-${contestId}`).click();
  // This mark, set in the list, has to be carried over to the contest's own screen, where it is
  // checked again before joining.
  await expect(tile.getByTestId(`bts-slider-target-value-${contestId}`)).toHaveText('600');
  await tile.click({ position: { x: 120, y: 40 } });

  await expect(page.getByText('Your Information')).toBeInViewport();
  // The tile in the list bears the same test id, so the last match is taken for the card of the
  // opened contest.
  const card = page.getByTestId(`cc-${contestId}`).last();
  await expect(card.getByTestId(`bts-slider-target-value-${contestId}`)).toHaveText('600');
  await card.getByTestId(`ccj-${contestId}`).click();
  await page.getByText('Join Now').click();
  await expect(page.getByTestId('top-toast')).toHaveText('You have successfully joined the contest');
  await expect(page.getByText('Your joining information will be displayed here.')).toHaveCount(0);
  const milestones = world.joiningsOf(user, MATCH).map(({ milestone }) => milestone?.multiplier);
  // Comparing the whole array also proves that there is exactly one joining.
  expect(milestones).toEqual([4]);

  // Moves the clock by the time left plus a minute. With two hours to go, that is 7,200,000 +
  // 60,000 ms.
  world.moveClock((world.fixture(MATCH)?.startsAt ?? 0) - world.now() + 60_000);
  await expect(page.getByText('Your Score / Target Score')).toBeInViewport();
});

test('a booster goes to a team that is in already, and is paid once', async ({ client }) => {
  const { page, service } = client;
  const { world } = service;
  const user = world.users.find('9000000001');
  if (!user) throw new Error('There is no such user');
  // Looks for a match yet to begin in which the user has at least two teams in the same contest.
  const joined = world
    .fixtures(1)
    .find(
      ({ id, startsAt }) =>
        startsAt > world.now() &&
        world.joiningsOf(user, id).filter((joining) => joining.contestId === contestOf(id, MEGA)).length > 1,
    );
  if (!joined) throw new Error('The world has no such match');
  const coins = () => world.ledger.balance(user.id).coins;
  const before = coins();

  await client.openLobby();
  await page.getByTestId(`match-entry-${joined.id}`).click();
  await page
    .getByTestId(`newContestCard-${contestOf(joined.id, MEGA)}`)
    .click({ position: { x: 150, y: 10 } });
  await page.getByTestId('booster-status-1').click();
  // The place is measured once and then clicked by coordinates. Unlike a locator's click, this
  // doesn't wait for the button, so the second and third press land there whatever the first has
  // changed.
  const apply = await page.getByTestId('apply').boundingBox();
  if (!apply) throw new Error('There is no team to choose');
  for (let press = 0; press < 3; press++) await page.mouse.click(apply.x + 100, apply.y + 20);
  await expect(page.getByTestId('booster-status-1').last()).toHaveText('Apply +1');
  // Three presses may cost 10 coins in total, not 30.
  expect(before - coins()).toBe(10);
});
