/*
 * Covers the booster rules, the progress towards the VIP club, and the names, sizes and delays of
 * the downloadable teams file. Most cases are tables of small inputs, with teams from one factory
 * that carry no booster unless told so.
 */
import { bytesToSize, downloadTeamsConditionCheck, getFileNameForDownloadingTeams } from './DownloadTeams';
import * as Loyalty from './Loyalty';
import { vipData } from './UserDataHelpers';

const team = (userTeamId: number, perkIds: number[] = [], additionalPerkWinning?: number) => ({
  userTeamId,
  perkIds,
  additionalPerkWinning,
});

// A team is offered for selection only while one of those joined can still take the booster;
// otherwise the user is sent to create one. A missing count is treated as nobody having joined.
test.each([
  ['every team has a booster', 0, [team(1, [5]), team(2, [6])], 2, 'createTeam'],
  ['no team has one', 0, [team(1), team(2)], 2, 'selectTeam'],
  ['this one is on every team', 2, [team(1), team(2)], 2, 'createTeam'],
  ['this one is on one of two', 1, [team(1, [5]), team(2)], 2, 'selectTeam'],
  ['not joined', 0, undefined, 0, 'createTeam'],
  ['no count, as nobody has joined', 0, [], undefined, 'createTeam'],
])('applying a booster: %s', (_, appliedTimes, teams, count, action) => {
  expect(Loyalty.decideApplyBoosterBehaviour({ appliedTimes }, teams, count)).toEqual({ action });
});

// The type follows from joined teams, times applied and missing coins together. With a team joined
// and nothing missing, an applied booster shows its count, while a shortage turns that into
// "Applied".
test.each([
  [0, 0, 0, 1, 'Available'],
  [0, 0, 12.345, 2, '12.35 more'],
  [0, 0, undefined, 0, ''],
  [1, 0, 0, 3, 'Apply'],
  [1, 0, 3, 2, '3 more'],
  [1, 1, 0, 5, 1],
  [1, 1, 3, 4, 'Applied'],
])(
  'with %d teams, applied %d times and %d coins short',
  (joined, appliedTimes, coinsDeficient, type, message) => {
    expect(Loyalty.getBoosterApplicabilityObject({ appliedTimes, coinsDeficient }, joined)).toEqual({
      type,
      message,
    });
  },
);

test('the best and the dearest booster; the first of equals stays', () => {
  const boosters = [
    { id: 1, cost: 5 },
    { id: 2, cost: 9 },
    { id: 3, cost: 9 },
  ];
  // Teams 2 and 3 tie at 80, and their boosters tie at a cost of 9. Team 4 holds a perk that isn't
  // in the list and has no winning, so it must not disturb either search or the total: 50 + 80 +
  // 80 = 210.
  const teams = [team(1, [1], 50), team(2, [2], 80), team(3, [3], 80), team(4, [99])];
  expect(Loyalty.getHighestRewardingBooster(boosters, teams)?.id).toBe(2);
  expect(Loyalty.getMostExpensiveBooster(boosters, teams)?.id).toBe(2);
  expect(Loyalty.getTotalBoosterWinning(teams)).toBe(210);
  expect(Loyalty.getHighestRewardingBooster(boosters, [team(1, [1])])).toBeUndefined();
});

test('the way to the VIP club', () => {
  // 3000 less the 1000 spent leaves 2000 to go, and 1000 of 3000 is 33.3 percent.
  const club = {
    currentClub: { id: 1 as const, clubName: '', cashSpendAmountRequired: 0 },
    nextClub: { cashSpendAmountRequired: 3000 },
    amountSpent: 1000,
  };
  const nothing = {
    cashSpendAmountRequired: 0,
    amountToSpendToBecomeVip: 0,
    isVip: false,
    amountSpentByNonVip: 0,
  };
  expect(vipData(club)).toEqual({
    cashSpendAmountRequired: 3000,
    amountToSpendToBecomeVip: 2000,
    isVip: false,
    amountSpentByNonVip: 33.3,
  });
  expect([{}, undefined].map(vipData)).toEqual([nothing, nothing]);
});

// Dots and slashes in a query or fragment must not be taken for part of the file name.
test.each([
  ['https://files.example/a/teams.zip', 3, 'teams-3.zip'],
  ['https://files.example/a/teams.zip', 0, 'teams.zip'],
  ['https://files.example/a/teams.zip?token=a.b/c', 3, 'teams-3.zip'],
  ['https://files.example/a/teams.zip#part.2', 1, 'teams-1.zip'],
  ['https://files.example/a/teams', 3, 'teams-3'],
  ['https://files.example/a/teams.v2.zip', 0, 'teams.v2'],
])('the file at %s in version %d', (url, version, name) => {
  expect(getFileNameForDownloadingTeams(version, url)).toBe(name);
});

test('sizes and delays of the teams file', () => {
  expect([0, 1, 1023, 1024, 1536, 1048576].map(bytesToSize)).toEqual([
    '0 Byte',
    '1 Bytes',
    '1023 Bytes',
    '1 KB',
    '1.5 KB',
    '1 MB',
  ]);
  // With the start at 0, the third argument is the time since the start in milliseconds, while the
  // limit of 300 is in seconds.
  const check = (matchStatus: 1 | 2 | 3, seconds: number) =>
    downloadTeamsConditionCheck({ matchStatus, matchStartTime: 0 }, 300, seconds * 1000);
  expect([check(1, 10), check(2, 10), check(2, 300), check(3, 10)]).toEqual([
    undefined,
    'PROCESSING',
    'DELAY',
    'DELAY',
  ]);
  expect(downloadTeamsConditionCheck(undefined, 300)).toBeUndefined();
});
