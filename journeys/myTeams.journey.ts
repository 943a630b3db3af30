/*
 * Drives the app in a browser through what a user does with saved teams: previewing and editing
 * one, joining a contest with a chosen one, and swapping one for another in a contest already
 * joined. The tests start from the lobby through openContests, which presses the first match and
 * hands back the service's own list of contests. Two of them pick a contest from that list by its
 * data and then press it on the screen by its id.
 */
import type { ContestListResponse } from '../app/src/core/records/contests';
import { type Client, expect, test } from './client';

/**
 * A locator is looked up anew whenever it is used, so the same call can count three cards on one
 * screen and two on another.
 */
const cards = ({ page }: Client) => page.locator('[data-testid^="my-team-card-change-team-"]');

/** The first user's next match, with three teams. */
async function openContests(client: Client): Promise<ContestListResponse> {
  const { page } = client;
  await client.openLobby();
  // The wait begins before the press. An answer that came in between would otherwise be missed,
  // and the test would hang until its time ran out.
  const answered = page.waitForResponse(/v1\/getContests$/);
  await page.locator('[data-testid^="match-entry-"]').first().click();
  return (await answered).json();
}

test('a saved team stands on its field, and is edited from there', async ({ client }) => {
  const { page } = client;
  await openContests(client);
  await page.getByText('Create / Edit Teams').click();
  await expect(cards(client)).toHaveCount(3);
  await page.getByText('Preview', { exact: true }).first().click();
  await expect(page.getByTestId('user-team-name')).toHaveText('Team 1');
  await expect(page.getByTestId(/^team-preview-\d/)).toHaveCount(11);

  await page.getByTestId('edit').click();
  await expect(page.getByTestId('player-selected-11')).toBeVisible();
  await page.getByTestId('team-preivew').click();
  await expect(page.getByText('11/11')).toBeVisible();
  await page.getByTestId('close').click();
  await page.getByTestId('back').last().click();
  await page.getByText('Discard', { exact: true }).click();
  await expect(cards(client).first()).toBeInViewport();
});

test('a contest is joined with the team that the user chooses, which is not offered again', async ({
  client,
}) => {
  const { page } = client;
  const { contests } = await openContests(client);
  // The contest must not be joined yet and must take more than one team from a user, or its button
  // could not lead to the teams a second time. If none fits, the id 0 is pressed for.
  const { contestId } = contests.find(
    ({ contestCategoryType, entryType, userJoinedTeams, maxJoinTeamCount }) =>
      contestCategoryType === 1 && entryType === '1' && !userJoinedTeams.length && maxJoinTeamCount > 1,
  ) ?? { contestId: 0 };
  const join = page.getByTestId(`ccj-${contestId}`);
  await join.click();
  await cards(client)
    .nth(1)
    .click({ position: { x: 180, y: 50 } });
  await page.getByTestId('my-team-join-button').click();
  await page.getByText('Join Now', { exact: true }).click();
  await expect(page.getByTestId('top-toast')).toContainText('successfully joined');

  // The button's text changes with the join. Waiting for the plus keeps the second press from
  // meeting the old state.
  await expect(join).toHaveText(/\+/);
  await join.click();
  // Team 3 has to show first, since a list that has not come yet would also have no Team 2 in it.
  // Three teams less the joined one leave two.
  await expect(page.getByText('Team 3')).toBeVisible();
  await expect(cards(client)).toHaveCount(2);
  await expect(page.getByText('Team 2')).toHaveCount(0);
});

test('the team beside whose button one has pressed gives its place to another one', async ({ client }) => {
  const { page } = client;
  const { contests } = await openContests(client);
  const mega = contests.find(({ userJoinedTeams }) => userJoinedTeams.length === 2);
  await page.getByTestId(`newContestCard-${mega?.contestId}`).click();
  await page.getByText('LEADERBOARD', { exact: true }).click();
  // Counting starts at 0: this is the second row, that of Team 2, and the card pressed next is the
  // third, Team 3. Team 1 keeps its place.
  await page.getByText('Switch Team', { exact: true }).nth(1).click();
  await cards(client)
    .nth(2)
    .click({ position: { x: 180, y: 50 } });
  await page.getByTestId('my-team-switch-team-button').click();
  await page.getByText('OK', { exact: true }).click();
  await expect(page.getByTestId('top-toast')).toContainText('Team switched successfully');
  await expect(page.getByText('AshaPlays (Team 3)')).toBeVisible();
  await expect(page.getByText('AshaPlays (Team 1)')).toBeVisible();
  await expect(page.getByText('AshaPlays (Team 2)')).toHaveCount(0);
});
