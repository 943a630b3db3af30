import { expect, test } from './client';

test.describe('somebody new', () => {
  test.use({ scenario: 'new-user' });

  test('enters number and code and stands in the lobby', async ({ client }) => {
    await client.openLobby();
    await expect(client.page.getByTestId('upcoming')).toBeVisible();
  });
});

test('who has been here is in the lobby again after a restart', async ({ client }) => {
  await client.openLobby();
  await client.page.reload();
  await expect(client.page.getByTestId('main-tab-1')).toBeVisible();
  await expect(client.page.getByTestId('upcoming')).toBeVisible();
});

test('a wrong code says so, and the right one still works', async ({ client }) => {
  const { page } = client;
  await client.open();
  await client.logIn('9000000001', '111111');
  await expect(page.getByText(/invalid|incorrect|wrong/i)).toBeVisible();
  await page.getByTestId('otp_field').fill('123456');
  await page.getByTestId('id_confirm_btn').click();
  await expect(page.getByTestId('main-tab-1')).toBeVisible();
});

test('name, password and second factor lead to the lobby, also after the session was lost', async ({
  client,
}) => {
  const { page } = client;
  await client.open();
  await page.getByTestId('login_link').click();
  await page.getByTestId('login_field').fill('TaraGuards');
  await page.getByTestId('login_button').click();
  await page.getByTestId('password_field').fill('monsoon1');
  await page.getByTestId('id_confirm_btn').click();
  await page.getByTestId('otp_field').fill('123456');
  await page.getByTestId('id_confirm_btn').click();
  await expect(page.getByTestId('main-tab-1')).toBeVisible();
  await page.context().clearCookies();
  await page.reload();
  await expect(page.getByTestId('main-tab-1')).toBeVisible();
});

test('after a logout the phone asks who comes next', async ({ client }) => {
  const { page } = client;
  await client.openLobby();
  await page.getByTestId('main-tab-5').click();
  await page.getByTestId('logout').click();
  await expect(page.getByTestId('reg_mobile_field')).toBeVisible();
  await page.reload();
  await client.logIn('9000000002');
  await expect(page.getByTestId('upcoming')).toBeVisible();
});

test.describe('without the service', () => {
  test.use({ allowedComplaint: /Failed to load resource/ });

  test('the client says so, and trying again works once it is back', async ({ client }) => {
    const { page } = client;
    await page.route('**/mobileapp/**', (route) => route.abort());
    await client.open();
    await expect(page.getByText('Please connect to the Internet and try again')).toBeVisible();
    await page.unroute('**/mobileapp/**');
    await page.getByRole('button', { name: 'Try Again' }).click();
    await client.logIn();
    await expect(page.getByTestId('main-tab-1')).toBeVisible();
  });
});
