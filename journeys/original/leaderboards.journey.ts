/*
 * Walks from the lobby into a leaderboard of a series and on to one of its matches, and checks
 * that joining a contest counts towards a challenge. The second test reads the progress, joins,
 * and reads it again on a fresh visit to the same screen.
 */
import { expect, test } from '../client';
import { giveTeam } from '../giveTeam';

const MATCH = 10_012;

test('a leaderboard of the series opens from the lobby, with its ranks and its matches', async ({
  client,
}) => {
  const { page } = client;
  await client.openLobby();
  await page.getByTestId('lobby-lb-CTA').click();
  const first = page.getByTestId(/^Know-More-CTA-\d/).first();
  await first.click();
  await expect(page.getByTestId('lbName')).toBeInViewport();
  await page.getByTestId('leaderboard-tab').click();
  await expect(page.getByText('AshaPlays').first()).toBeInViewport();
  await page.getByTestId('matches-CTA').click();
  await page.getByTestId(`match-entry-${MATCH}`).last().click();
  await expect(page.getByTestId(`mjc-${MATCH}`)).toBeInViewport();
});

test('a contest that is joined brings a challenge one step on', async ({ client }) => {
  const { page, service } = client;
  // The team goes straight into the service's world, before the lobby opens, so that the join
  // needs no team built on the screen.
  giveTeam(service.world, '9000000001', MATCH);
  await client.openLobby();
  await page.getByTestId('Challenger_Icon').click();
  // The pattern takes a single digit, so the challenge must stand at 8 or less before the join:
  // "10/10 completed" would not be found.
  const progress = page.getByText(/^\d\/10 completed$/).last();
  // Parsing stops at the slash: "3/10 completed" gives 3, and "4/10 completed" is awaited at the
  // end.
  const before = Number.parseInt(await progress.innerText(), 10);
  await page.getByTestId('Back_Button').click();
  await page.getByTestId(`match-entry-${MATCH}`).click();
  await page.locator('[data-testid^="ccj-"]').first().click();
  await page.getByText('Join with Team').click();
  await page.getByText('Join Now').click();
  await expect(page.getByTestId('top-toast')).toHaveText('You have successfully joined the contest');
  await page.getByTestId('Challenger_Icon').last().click();
  await expect(progress).toHaveText(`${before + 1}/10 completed`);
});
