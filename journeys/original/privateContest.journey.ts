/*
 * Plays a contest among friends with two users in two browser contexts: the host creates it and
 * passes on a code, the friend finds it by that code from the football side and joins, and after
 * the match the host sees the earnings. Three buttons are pressed twice in quick succession, and
 * the service's world is then asked whether one contest and one joining came of it.
 */
import { HOUR } from '../../service/world/fixtures';
import { expect, test } from '../client';
import { giveTeam } from '../giveTeam';

const MATCH = 10_012;
const HOST = '9000000001';
const FRIEND = '9000000002';

test('a contest among friends: hosted once, joined by its code, and paid for after the match', async ({
  client,
  browser,
}) => {
  const { page, service } = client;
  const { world } = service;
  const { user: friend, match } = giveTeam(world, FRIEND, MATCH);
  await client.open();
  await client.logIn(HOST);
  await page.getByTestId(`match-entry-${MATCH}`).click();
  await page.getByTestId('privateContestBtn').click();
  await page.getByTestId('value-proposition-img').click();
  await page.getByTestId('pc-field-name').fill('Sunday league');
  await page.getByTestId('pc-field-entryFee').tap();
  // The field selects its preset fee of 20 some time after the tap. Digits typed before that would
  // join the 20 instead of replacing it.
  await page.waitForFunction(() => String(getSelection()) === '20');
  await page.keyboard.type('100');
  await page.getByTestId('pc-create-button').dblclick();
  await page.getByText('I Agree', { exact: true }).dblclick();
  await expect(page.getByTestId('pc-invite-whatsapp')).toBeVisible();
  const hosted = match.templates.filter(({ host }) => host);
  // One pair in the list means that the double presses have hosted one contest, with the typed fee
  // of 100 and room for 10 teams.
  expect(hosted.map(({ fee, size }) => [fee, size])).toEqual([[100, 10]]);

  const invitation = await page.getByText(/contests\/invite\//).textContent();
  // The code is what follows the last slash: "contests/invite/XY12" gives "XY12".
  const code = invitation?.split('/').at(-1) ?? '';
  // A context of its own keeps the friend's login apart from the host's, who stays logged in on
  // the first page.
  const friends = await (await browser.newContext({ viewport: { width: 390, height: 844 } })).newPage();
  await friends.goto(`${service.url}/app/`);
  await friends.getByTestId('reg_mobile_field').fill(FRIEND);
  await friends.getByTestId('reg_btn').click();
  await friends.getByTestId('otp_field').fill('123456');
  await friends.getByTestId('football-home').click();
  await friends.getByText('More', { exact: true }).click();
  await friends.getByTestId('invite').click();
  await friends.getByTestId('pc-join-invite-code').fill(code);
  await friends.getByTestId('pc-join-invite-code-search').click();
  await friends.getByTestId(`match-entry-${MATCH}`).click();
  await expect(friends.getByTestId('match-status'), 'a cricket match, found from football').toHaveText(
    /^\d+h/,
  );
  await friends.getByTestId('back').last().click();
  await friends.getByText('Join', { exact: true }).click();
  await friends.getByText('Join Now').dblclick();
  await expect(friends.getByTestId('top-toast')).toHaveText('You have successfully joined the contest');
  expect(world.joiningsOf(friend, MATCH)).toHaveLength(1);
  await friends.getByText('Invite', { exact: true }).click();
  await friends.getByTestId('pc-go-to-lobby').click();
  await friends.getByTestId('live').click();
  // The test has opened this context itself, and so closes it.
  await friends.context().close();

  // Lands one hour after the end of the match, whatever the time was. The reload then starts the
  // host's page anew at that time.
  world.moveClock(match.endsAt + HOUR - world.now());
  await page.reload();
  await page.getByTestId('completed').click();
  await page.getByTestId(`match-entry-${MATCH}`).click();
  // The text has the joined teams before the slash. The host earns 10 rupees for a team, a tenth
  // of the fee: "3/10" would call for ₹30.
  const teams = Number((await page.getByTestId(/^pc-cc-contest-team-joined-/).textContent())?.split('/')[0]);
  await expect(page.getByTestId(/^pc-cc-contest-earnings-\d/)).toHaveText(`₹${teams * 10}`);
});
