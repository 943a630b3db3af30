import type { Page } from '@playwright/test';
import { type Client, expect, test } from '../client';
import { giveTeam } from '../giveTeam';

const MOBILE = '9000000002';
const MATCH = 10_013;

// A refused payment is a refused request.
test.use({ allowedComplaint: /Failed to load resource/, scenario: 'poor-user' });

const hosted = (page: Page) => page.locator('iframe[title=page]').last().contentFrame();

/** A user with a team and without money, in front of the dialog that says so. */
async function lackMoney(client: Client) {
  const { page, service } = client;
  const { world } = service;
  const { user } = giveTeam(world, MOBILE, MATCH);
  await client.open();
  await client.logIn(MOBILE);
  await page.getByTestId(`match-entry-${MATCH}`).click();
  await page.locator('[data-testid^="ccj-"]').first().click();
  await page.getByText('Proceed to Add Cash').click();
  await hosted(page).getByText('₹100', { exact: true }).click();
  await hosted(page).getByRole('button', { name: 'Continue' }).click();
  return {
    cash: () => world.ledger.cash(user.id),
    joined: () => world.joiningsOf(user, MATCH).length,
  };
}

async function pay(page: Page, way: string, outcome: string) {
  await hosted(page).getByText(way, { exact: true }).click();
  await hosted(page).getByText(outcome, { exact: true }).click();
  await hosted(page).getByRole('button', { name: 'Pay', exact: true }).click();
}

for (const way of ['Test wallet', 'Payment app', 'Card']) {
  test(`money that comes by "${way}" leads back to the join that waited for it`, async ({ client }) => {
    const { page } = client;
    const { cash, joined } = await lackMoney(client);
    await pay(page, way, 'Pays');
    // The first deposit lets the user finish on the page.
    await expect(hosted(page).getByText('Paid', { exact: true })).toBeVisible();
    await hosted(page).getByRole('button', { name: 'Done' }).click();
    await page.getByText('Join Now').click();
    await expect(page.getByTestId('top-toast')).toHaveText('You have successfully joined the contest');
    expect(joined()).toBe(1);
    await expect(page.getByText(`₹${cash()}`, { exact: true }).last()).toBeVisible();
    expect(cash()).toBeLessThan(100);
  });
}

test('a payment that is refused, cut off or left half-way joins nothing and costs nothing', async ({
  client,
}) => {
  const { page } = client;
  const { cash, joined } = await lackMoney(client);
  await pay(page, 'Payment app', 'Declines');
  await expect(hosted(page).getByText('Your bank has declined the payment')).toBeVisible();
  await pay(page, 'Card', 'Never answers');
  await hosted(page).getByRole('button', { name: 'Cancel the payment' }).click();
  await expect(hosted(page).getByText('You have cancelled the payment')).toBeVisible();
  await hosted(page).getByRole('button', { name: 'Back' }).click();
  await hosted(page).getByRole('button', { name: 'Continue' }).waitFor();
  await hosted(page).getByRole('button', { name: 'Back' }).click();
  await expect(page.getByTestId('upcoming')).toBeInViewport();
  await expect(page.getByText('Join Now')).toHaveCount(0);
  expect([cash(), joined()]).toEqual([0, 0]);
});

test('whoever adds cash for a board of carrom is back in front of it', async ({ client }) => {
  const { page } = client;
  await client.open();
  await client.logIn(MOBILE);
  await page.getByTestId('main-tab-3').click();
  await page.getByTestId('carrom-end-Finish the tutorial').click();
  const middle = page.getByTestId('play-now').nth(2);
  await middle.click();
  await page.getByTestId('button-Add Cash').click();
  await hosted(page).getByText('₹100', { exact: true }).click();
  await hosted(page).getByRole('button', { name: 'Continue' }).click();
  await pay(page, 'Test wallet', 'Pays');
  await hosted(page).getByRole('button', { name: 'Done' }).click();
  await expect(middle).toBeInViewport();
});

test('a pass that the user cannot pay is theirs after a deposit, once', async ({ client }) => {
  const { page, service } = client;
  await client.open();
  await client.logIn(MOBILE);
  await page.getByTestId('header-right-promotions').click();
  await page.getByTestId('ticket-store-buy-ticket-1').click();
  await page.getByText('Proceed to Add Cash').click();
  await hosted(page).getByText('₹100', { exact: true }).click();
  await hosted(page).getByRole('button', { name: 'Continue' }).click();
  await pay(page, 'Test wallet', 'Pays');
  await hosted(page).getByRole('button', { name: 'Done' }).click();
  await page.getByText('CONFIRM').dblclick();
  await page.getByText('Successfully Purchased!').waitFor();
  await page.getByText('OK', { exact: true }).click();
  const { users, passes, ledger } = service.world;
  const id = users.find(MOBILE)?.id ?? 0;
  expect([passes.of(id).length, ledger.cash(id)]).toEqual([1, 24]);

  await page.getByTestId('wallet_icon').last().click();
  await expect(page.getByTestId('total_balance_amount')).toHaveText('₹24');
});
