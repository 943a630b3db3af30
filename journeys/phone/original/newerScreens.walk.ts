/*
 * Walks a phone in the app's fourth arm through the wallet, the page of a contest and the hosting
 * of a private one, looking at the screens on the way, and ends at the page for adding cash.
 */
import { expect, test } from '../walker';

const MATCH = 10_013;
/**
 * Gives 100130001000, the match's id followed by the contest's own digits.
 */
const MEGA = MATCH * 10_000_000 + 1000;

test.use({ arm: '4' });

test("through the wallet, a contest's page and a contest among friends", async ({ phone, service }) => {
  await phone.logIn();
  await phone.press('wallet_icon');
  await phone.look('Wallet', 'total_balance_amount');
  await phone.press('back');

  await phone.press(`match-entry-${MATCH}`);
  await phone.look('Sections', 'section-name');
  await phone.press(`newContestCardTitle-${MEGA}`);
  await phone.look('Contest', 'rank-row-1');
  await phone.press('Leaderboard-Tab');
  await phone.look('Teams of a contest');
  await phone.press('back');

  await phone.press(`createContest-${MATCH}`);
  await phone.press('value-proposition-img');
  await phone.look('Private contest', 'pc-create-button');
  await phone.type('pc-field-name', 'Sunday league');
  await phone.type('pc-field-entryFee', '100');
  await phone.press('pc-create-button');
  await phone.look('Terms', 'I Agree');
  await phone.press('I Agree');
  await phone.look('Invitation', 'pc-invite-whatsapp');
  const hosted = service.world.fixture(MATCH)?.templates.filter(({ host }) => host);
  // One entry means that a single contest was hosted, and its fee is the one typed above.
  expect(hosted?.map(({ fee }) => fee)).toEqual([100]);

  await phone.press('wallet_icon');
  await phone.press('Add Cash');
  await phone.look('Add Cash', phone.page);
});
