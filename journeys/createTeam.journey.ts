/*
 * Builds teams through the page in two journeys: one tries the limits and the ways out of an
 * unfinished team, the other starts at a contest's join button and goes on through captain, save
 * and joining. Both pick with `pickTeam`, which gets the players from the world's data and so
 * knows which buttons to press and what the page should count.
 */
import type { ContestListResponse } from '../app/src/core/records/contests';
import { creditsOf } from '../service/world/teamRules';
import { cheapTeam } from './cheapTeam';
import { type Client, expect, test } from './client';

const MAX_CREDITS = 100;

/** Picks a team by its tabs, and gives its players. */
async function pickTeam(client: Client, matchId: number) {
  const { page, service } = client;
  const team = cheapTeam(service.world, matchId);
  for (const { tab, players } of team) {
    await page.getByTestId(`tab-${tab}`).click();
    for (const { id } of players) await page.getByTestId(`player-playerId-${id}-add-btn`).click();
    // Waiting for the tab's own count makes a lost click fail at its role, not at the end.
    await expect(page.getByTestId(`tab-${tab}-added-${players.length}`)).toBeVisible();
  }
  // The order of the tabs is kept, so the players from 'WK' come first.
  return team.flatMap(({ players }) => players);
}

test('a team is picked by role within the credits, and not lost by a step back', async ({ client }) => {
  const { page } = client;
  await client.open();
  await client.logIn('9000000077');
  const tile = page.locator('[data-testid^="match-entry-"]').nth(1);
  // The id is the last part of the test id: `match-entry-42` gives 42.
  const matchId = Number((await tile.getAttribute('data-testid'))?.split('-').at(-1));
  await tile.click();
  await page.getByTestId('createTeam').click();

  const picked = await pickTeam(client, matchId);
  const left = MAX_CREDITS - picked.reduce((sum, player) => sum + creditsOf(player, 1), 0);
  // Rounding to one decimal removes what floating point leaves behind: 100 - 91.3 is
  // 8.700000000000003 and becomes 8.7. A whole number is expected without a decimal.
  await expect(page.getByTestId(/^credit-left-\d/)).toHaveText(String(Math.round(left * 10) / 10));
  // The roles add up to 2 + 4 + 2 + 3 = 11, a full team.
  await expect(page.getByTestId('player-selected-11')).toBeVisible();

  // One more is refused, and his record can be read all the same.
  const refused = page.locator('[aria-label^="Add "]').last();
  await refused.click();
  await expect(page.getByTestId('top-toast')).toHaveText('11 players already selected, proceed Next');
  await page.getByTestId('i-button-row-0').last().click();
  await page.getByTestId('more-info').click();
  await expect(page.getByText('CAREER STATS')).toBeVisible();
  await page.getByTestId('back').last().click();

  // Neither way out loses the team: not a page that leads to the lobby, and not the back arrow.
  await page.getByText('Match\nPreview').click();
  await page.frameLocator('iframe').last().getByText('To the lobby').click();
  await page.getByText('Cancel', { exact: true }).click();
  // The first step back leaves the preview, and the second one raises the question again.
  await page.getByTestId('back').last().click();
  await page.getByTestId('back').last().click();
  await page.getByText('Cancel', { exact: true }).click();
  await expect(page.getByTestId('player-selected-11')).toBeVisible();
  await page.getByTestId('back').last().click();
  // Agreeing to the loss is what leads out, back to the match with its button for a new team.
  await page.getByText('Discard', { exact: true }).click();
  await expect(page.getByTestId('createTeam')).toBeVisible();
});

test('whoever joins without a team builds one, and is in once, though the line breaks at the save', async ({
  client,
}) => {
  const { page, service } = client;
  await client.open();
  await client.logIn('9000000002');
  const answered = page.waitForResponse(/v1\/getContests$/);
  await page.locator('[data-testid^="match-entry-"]').first().click();
  const { matchId, contests }: ContestListResponse = await (await answered).json();
  // The contest has to take more than one team of a user, as the join button is expected to show a
  // `+` after the first. If none fits, `contestId` is undefined and the click below finds no
  // button.
  const { contestId } =
    contests.find(
      ({ isPrivate, entryType, maxJoinTeamCount }) => !isPrivate && entryType === '1' && maxJoinTeamCount > 1,
    ) ?? {};
  const join = page.getByTestId(`ccj-${contestId}`);
  await join.click();

  // These are the first two picks, both from the 'WK' tab; the roles of captain and vice captain
  // need two different players.
  const [captain, viceCaptain] = await pickTeam(client, matchId);
  await page.getByTestId('next').click();
  await page.getByTestId(`cs-${captain?.id}`).click();
  await page.getByTestId(`vc-${viceCaptain?.id}`).click();
  await page.getByTestId('st').click();
  await page.getByText('OK, GOT IT').click();
  // Ordered before the save is pressed, and for a single call, so that a repeated one can get
  // through.
  await page.request.post(`${service.url}/dev/breaks`, {
    data: { path: 'createTeam', at: 'after', times: 1 },
  });
  // Two quick presses, on top of the broken line, must still leave one team; the count at the end
  // checks that.
  await page.getByTestId('st').dblclick();

  await page.getByText('Join Now', { exact: true }).click();
  await expect(page.getByTestId('top-toast')).toContainText('successfully joined');
  await expect(join).toHaveText(/\+/);
  // Two elements up from the label is the one that also holds its number.
  await expect(page.getByText('Create / Edit Teams').locator('../..')).toContainText('1');
});
