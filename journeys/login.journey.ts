/*
 * Takes users into the lobby by code or by password, and checks what becomes of their session
 * after a reload, a logout, lost cookies or a failing service. Most journeys end by waiting for
 * the lobby's first tab or its upcoming list, which stands for being logged in. Where timing
 * matters, a route holds a request back while the page is changed, and then lets it go on.
 * Journeys that cut the service off lift the route again before they press to retry.
 */
import { expect, test } from './client';

test.describe('somebody new', () => {
  // Applies to this group alone; the other journeys keep the default scenario.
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

test('a number and a code are pasted as people write them', async ({ client }) => {
  const { page } = client;
  await client.open();
  await page.getByTestId('reg_mobile_field').click();
  // Enters the text in one piece without key presses, as a paste does. The field must drop the
  // country code and the spaces, which leaves 9000000002.
  await page.keyboard.insertText('+91 90000 00002');
  await expect(page.getByTestId('reg_mobile_field')).toHaveValue('9000000002');
  await page.getByTestId('reg_btn').click();
  await page.getByTestId('otp_field').click();
  // No button is pressed after this: the sixth digit is enough to send the code, and the space
  // must not count as one.
  await page.keyboard.insertText('123 456');
  await expect(page.getByTestId('main-tab-1')).toBeVisible();
});

test('who changes the number while the code is asked for goes on with the first one', async ({ client }) => {
  const { page } = client;
  await client.open();
  // The request already carries the first number when it is held here. The field changes under it
  // before it goes on, so the two differ when the answer comes.
  await page.route('**/v3/getOtp', async (route) => {
    await page.getByTestId('reg_mobile_field').fill('9000000001');
    await route.continue();
  });
  await page.getByTestId('reg_mobile_field').fill('9000000002');
  await page.getByTestId('reg_btn').click();
  await expect(page.getByTestId('otp-status-text')).toContainText('9000000002');
  // Set up before the code is filled in, because filling it in sends the login.
  const login = page.waitForResponse('**/v3/authenticate');
  await page.getByTestId('otp_field').fill('123456');
  expect((await login).request().postDataJSON()).toMatchObject({ mobile: '9000000002' });
  await expect(page.getByTestId('main-tab-1')).toBeVisible();
});

test('a login that was given up, and comes through late, leaves the next user their session', async ({
  client,
}) => {
  const { page } = client;
  // Gives undefined while there is no session cookie.
  const session = async () => (await page.context().cookies()).find(({ name }) => name === 'SSID')?.value;
  // Stands in until the promise below puts its resolve here, which happens at once, so the later
  // call releases the held login.
  let comeThrough = () => {};
  const late = new Promise<void>((resolve) => {
    comeThrough = resolve;
  });
  // Holds just the first login. The second user's goes straight through, as the route is used up
  // after one time.
  await page.route('**/v3/authenticate', (route) => late.then(() => route.continue()), { times: 1 });
  await client.open();
  const request = page.waitForRequest('**/v3/authenticate');
  await client.logIn('9000000002');
  // The request is kept so that its answer can be awaited after the page has moved on.
  const givenUp = await request;
  await page.getByText('Change', { exact: true }).click();
  await client.logIn('9000000003');
  await expect(page.getByTestId('main-tab-1')).toBeVisible();
  const mine = await session();
  comeThrough();
  // The late answer must have come in before the cookie is compared, or the check would pass too
  // early.
  await givenUp.response();
  expect(await session()).toBe(mine);
});

test('on a narrow phone the whole consent can be read', async ({ client }) => {
  const { page } = client;
  await page.setViewportSize({ width: 320, height: 640 });
  await client.open();
  const consent = page.getByTestId('eighteen_plus_label');
  await expect(consent).toBeVisible();
  // The difference is what sticks out sideways: text 340 px wide in a box of 320 would give 20,
  // and text that fits gives 0.
  expect(await consent.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBe(0);
});

test('a wrong code says so, and the right one still works', async ({ client }) => {
  const { page } = client;
  await client.open();
  await client.logIn('9000000001', '111111');
  await expect(page.getByText(/invalid|incorrect|wrong/i)).toBeVisible();
  await page.getByTestId('otp_field').fill('123456');
  // After a refused code the new one is confirmed by a press.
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
  // Takes the session away but leaves the browser's other storage, so the client has to find its
  // way back in without the cookie.
  await page.context().clearCookies();
  await page.reload();
  await expect(page.getByTestId('main-tab-1')).toBeVisible();
});

test('after a logout the phone asks who comes next', async ({ client }) => {
  const { page } = client;
  await client.openLobby();
  await page.getByTestId('main-tab-5').click();
  await page.getByTestId('logout').click();
  // The logout has to be through before the reload, which could otherwise interrupt it.
  await expect(page.getByTestId('reg_mobile_field')).toBeVisible();
  await page.reload();
  await client.logIn('9000000002');
  await expect(page.getByTestId('upcoming')).toBeVisible();
});

test.describe('without the service', () => {
  test.use({ allowedComplaint: /Failed to load resource/ });

  test('the client says so, and trying again works once it is back', async ({ client }) => {
    const { page } = client;
    // In place before the client opens, so that its very first requests fail.
    await page.route('**/mobileapp/**', (route) => route.abort());
    await client.open();
    await expect(page.getByText('Please connect to the Internet and try again')).toBeVisible();
    await page.unroute('**/mobileapp/**');
    await page.getByRole('button', { name: 'Try Again' }).click();
    await client.logIn();
    await expect(page.getByTestId('main-tab-1')).toBeVisible();
  });

  test('a restart ends no session, and trying again leads to the lobby', async ({ client }) => {
    const { page } = client;
    await client.openLobby();
    // Fails just the check of the session, after a good login. The client must tell a service that
    // can't answer from a session that has ended.
    await page.route('**/checkLogin', (route) => route.fulfill({ status: 503 }));
    await page.reload();
    await expect(page.getByText('You are still logged in')).toBeVisible();
    await page.getByRole('button', { name: 'Try Again' }).click();
    await expect(page.getByText('You are still logged in')).toBeVisible();
    await page.unroute('**/checkLogin');
    await page.getByRole('button', { name: 'Try Again' }).click();
    await expect(page.getByTestId('main-tab-1')).toBeVisible();
  });
});
