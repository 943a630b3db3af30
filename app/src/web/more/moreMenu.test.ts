/*
 * Checks the two pure parts of the menu: which rows appear in which situation, and what the VIP
 * card says. Both functions take their whole situation as arguments, so the tests need no
 * rendering and pass a fixed time.
 */
import type { VipClubInfo } from '@/core/records/money';
import { moreMenuItems } from './moreMenuItems';
import { vipCardTexts } from './vipCardTexts';

/**
 * The base situation of the store build. The cases override single flags, and hasBonusCash is true
 * here to show that the row still stays hidden in this flavour.
 */
const store = {
  isStoreFlavour: true,
  isIOS: false,
  hasUpdates: false,
  hasHelpPages: true,
  hasQuiz: false,
  hasBonusCash: true,
};
const cash = { ...store, isStoreFlavour: false };

test.each([
  ['store, Android', store, 'point videos legal tnc logout'],
  ['store, iPhone', { ...store, isIOS: true }, 'point legal tnc logout'],
  [
    'cash, help pages',
    cash,
    'accountDetails(myaccount transaction bonus ticket acl private-contest-transactions) bonusCash withdrawals(withdraw withdrawHistory) invite point videos helpAndSupport(help helpcenter contact) legal tnc logout',
  ],
  [
    'cash, chat, updates, iPhone',
    { ...cash, isIOS: true, hasHelpPages: false, hasUpdates: true, hasQuiz: true, hasBonusCash: false },
    'accountDetails(myaccount transaction bonus ticket acl private-contest-transactions quizzer) withdrawals(withdraw withdrawHistory) invite point helpAndSupport legal tnc update logout',
  ],
])('rows of the menu: %s', (_name, situation, expected) => {
  // Writes the menu as one string, with children in brackets after their parent, so that a single
  // comparison covers presence, order and nesting.
  const rows = moreMenuItems(situation).map(
    ({ id, children }) => id + (children ? `(${children.map((child) => child.id).join(' ')})` : ''),
  );
  expect(rows.join(' ')).toBe(expected);
});

describe('the VIP card', () => {
  // Months count from zero, so this is 10 March 2026, and the dates below are 31 March and 5
  // April.
  const now = new Date(2026, 2, 10).getTime();
  // By default a member who has spent 4500 of 5000 and whose membership ends in the current month.
  const member = (more: Partial<VipClubInfo>): Partial<VipClubInfo> => ({
    currentClub: { id: 2, clubName: 'VIP', cashSpendAmountRequired: 5000 },
    amountSpent: 4500,
    endMembershipDate: new Date(2026, 2, 31).getTime(),
    ...more,
  });

  test('tells others how much they have to play for', () => {
    const club: Partial<VipClubInfo> = {
      currentClub: { id: 1, clubName: 'Regular', cashSpendAmountRequired: 0 },
      nextClub: { cashSpendAmountRequired: 5000 },
      amountSpent: 1250,
    };
    // 5000 − 1250 leaves 3750 to play for, and 1250 of 5000 is 25 percent.
    expect(vipCardTexts(club, now)).toMatchObject({ title: 'Play for ', toPlayAmount: 3750, fill: 25 });
    // Empty club data must give zeros, not NaN.
    expect(vipCardTexts({}, now)).toMatchObject({ isVip: false, toPlayAmount: 0, fill: 0 });
  });

  // Only the first case meets both conditions for a warning. The second has nothing missing (5000
  // − 5000), and the third ends in April, a month after the fixed time.
  test.each([
    ['ends this month, 500 missing', member({}), 500],
    ['ends this month, enough played', member({ amountSpent: 5000 }), undefined],
    ['ends later', member({ endMembershipDate: new Date(2026, 3, 5).getTime() }), undefined],
  ])('warns a member only while it matters: %s', (_name, club, toRemain) => {
    expect(vipCardTexts(club, now)).toMatchObject({
      toPlayAmount: 0,
      toRemain,
      descText: expect.stringMatching(/^Enjoy the VIP benefits till (31st March|5th April)$/),
    });
  });
});
