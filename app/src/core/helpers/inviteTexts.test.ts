/*
 * Checks the invitation texts line by line, and the host's earnings and transaction filters. Exact
 * lines matter, down to the spaces on the blank ones, since the text is shared as it stands.
 */
import type { MatchRecord } from '@/core/records/matches';
import type { HostTransaction } from '@/core/records/offers';
import { getInviteCodeMessage } from './CommonUtils';
import { filterPrivateContestTransactions, getEarnings, getNewInviteCodeMessage } from './PrivateContest';

const match = {
  sportsType: 3,
  team1: { id: 1, dName: 'MUM' },
  team2: { id: 2, dName: 'GOA' },
} as MatchRecord;
/**
 * The pattern is anchored at its end alone, so the words and the host before the path are left
 * open.
 */
const link = (source: string) =>
  expect.stringMatching(
    new RegExp(`/lobby/contests/invite/AB12\\?utm_source=${source}&utm_medium=PrivateContest$`),
  );

test('an invitation names the sport, the teams and the link', () => {
  expect(getInviteCodeMessage('AB12', match).split('\n')).toEqual([
    "Let's settle this! Who's the boss when it comes to Football? Play with me in an exclusive MUM vs GOA Private Contest on Zorvani!",
    '      ',
    'Enter the Private Contest using ',
    'Code: AB12',
    link('a'),
  ]);
  // With one team unknown, neither is named, and the code moves onto the line before the link.
  expect(
    getInviteCodeMessage('AB12', { ...match, team2: undefined })
      .split('\n')
      .slice(1),
  ).toEqual(['        ', 'Enter the Private Contest using code: AB12', link('a')]);
  const contest = { inviteCode: 'AB12', totalPrizeAmount: 1000, entryFee: 50 };
  expect(getNewInviteCodeMessage(contest, match, 1).split('\n').slice(1)).toEqual([
    '    ',
    'Prize money: Rs.1000',
    'Entry fee: Rs.50',
    '    ',
    link('b'),
  ]);
});

test('what a host earns, and the rows of each filter', () => {
  const contest = { entryFee: 50, maxJoinees: 10, joinedTeamCount: 4, revSharePerc: 10 };
  // Each entry earns 10% of 50, which is 5: four joined teams give 20 now, and ten give 50 at
  // most.
  expect(getEarnings(contest)).toEqual({ currentEarnings: 20, maxEarnings: 50 });
  // Without places there is nothing to earn, even with four teams counted as joined.
  expect(getEarnings({ ...contest, maxJoinees: 0 })).toEqual({ currentEarnings: 0, maxEarnings: 0 });

  const rows = [1, 2, 3, 4, 5].map((txnType) => ({ txnType }) as HostTransaction);
  const typesOf = (kind: string) =>
    filterPrivateContestTransactions(rows, kind).map(({ txnType }) => txnType);
  expect(['all', 'withdrawals', 'game', 'others'].map(typesOf)).toEqual([
    [1, 2, 3, 4, 5],
    [2, 4],
    [1],
    [3, 5],
  ]);
});
