/*
 * Follows users without money as they add cash in the payment page, which the app shows in an
 * iframe. Paid money has to lead back to what waited for it, be it a contest, a board of carrom or
 * a pass, while a failed payment has to change nothing. The steps for a contest are shared through
 * a Visitor, for which visit supplies the browser's side; the other tests press their own way to
 * the same payment page.
 */
import type { Page } from '@playwright/test';
import { type Client, expect, test } from '../client';
import { openCarrom } from '../openCarrom';
import { chooseAmount, joinWithAddedCash, lackMoney, MOBILE, pay, type Visitor, ways } from './addCash';

// A refused payment is a refused request.
test.use({ allowedComplaint: /Failed to load resource/, scenario: 'poor-user' });

/**
 * The frame is looked up again at each use, so this may be called before the page has loaded, or
 * after it has moved on.
 */
const hosted = (page: Page) => page.locator('iframe[title=page]').last().contentFrame();

async function visit(client: Client): Promise<Visitor> {
  const { page } = client;
  // A name can match a test id or a whole text, and more than once. A press on several matches
  // would be refused, so the one that comes last in the document is taken.
  const named = (name: string | RegExp) =>
    page
      .getByTestId(name)
      .or(page.getByText(name, { exact: true }))
      .last();
  await client.open();
  return {
    logIn: (mobile) => client.logIn(mobile),
    press: (name) => named(name).click(),
    waitFor: (name) => named(name).waitFor(),
    page: async () => hosted(page),
  };
}

for (const way of ways) {
  test(`money that comes by "${way}" leads back to the join that waited for it`, async ({ client }) => {
    await joinWithAddedCash(await visit(client), client.service.world, way);
  });
}

test('a payment that is refused, cut off or left half-way joins nothing and costs nothing', async ({
  client,
}) => {
  const { page } = client;
  const { cash, joined } = await lackMoney(await visit(client), client.service.world);
  await pay(hosted(page), 'Payment app', 'Declines');
  await expect(hosted(page).getByText('Your bank has declined the payment')).toBeVisible();
  // The declined payment leaves the page open for another way. This one stays pending until the
  // user cancels it.
  await pay(hosted(page), 'Card', 'Never answers');
  await hosted(page).getByRole('button', { name: 'Cancel the payment' }).click();
  await expect(hosted(page).getByText('You have cancelled the payment')).toBeVisible();
  // The first step back leads from the ways to pay to the amount, which the Continue button shows.
  // Only the second leaves the payment page for the app.
  await hosted(page).getByRole('button', { name: 'Back' }).click();
  await hosted(page).getByRole('button', { name: 'Continue' }).waitFor();
  await hosted(page).getByRole('button', { name: 'Back' }).click();
  await expect(page.getByTestId('upcoming')).toBeInViewport();
  await expect(page.getByText('Join Now')).toHaveCount(0);
  // Both are read from the service's world at this moment, after all three attempts: a deposit let
  // through would show as cash or as a joining.
  expect([cash(), joined()]).toEqual([0, 0]);
});

test('whoever adds cash for a board of carrom is back in front of it', async ({ client }) => {
  const { page } = client;
  await client.open();
  await client.logIn(MOBILE);
  await openCarrom(page);
  // The same locator serves before and after the payment, so the user has to come back to this
  // very board and not just to the games.
  const middle = page.getByTestId('play-now').nth(2);
  await middle.click();
  await page.getByTestId('button-Add Cash').click();
  await chooseAmount(hosted(page));
  await pay(hosted(page), 'Test wallet', 'Pays');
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
  await chooseAmount(hosted(page));
  await pay(hosted(page), 'Test wallet', 'Pays');
  await hosted(page).getByRole('button', { name: 'Done' }).click();
  // Pressed twice on purpose: the user must still own a single pass.
  await page.getByText('CONFIRM').dblclick();
  await page.getByText('Successfully Purchased!').waitFor();
  await page.getByText('OK', { exact: true }).click();
  const { users, passes, ledger } = service.world;
  const id = users.find(MOBILE)?.id ?? 0;
  // Of the 100 added, 24 are left, so 76 went on the pass.
  expect([passes.of(id).length, ledger.cash(id)]).toEqual([1, 24]);

  await page.getByTestId('wallet_icon').last().click();
  await expect(page.getByTestId('total_balance_amount')).toHaveText('₹24');
});
