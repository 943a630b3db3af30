/*
 * Checks the order of players under repeated taps on column heads, and the badge colour of a role
 * at its limits.
 */
import { colors } from '@/ui/theme/LegacyTheme';
import { samplePlayer } from '../testing/sampleSquad';
import { badgeColor } from './RoleTabItem';
import { nextSort, type Sort, type SortKey, sortPlayers } from './sortPlayers';

// The list is carried from step to step. Sorting by credits keeps 2 before 1, as points left them;
// the second tap reverses everything to 1, 2, 3. The lower-case 'bala' shows that case does not
// affect names.
test('each sort starts from the one before; turned round, players of equal value turn too', () => {
  let players = [
    samplePlayer(1, { name: 'bala', points: 20, credits: 9 }),
    samplePlayer(2, { name: 'Arun', points: 10, credits: 9 }),
    samplePlayer(3, { name: 'Chand', points: 30, credits: 8 }),
  ];
  let sort: Sort | null = null;
  const after = (key: SortKey) => {
    sort = nextSort(sort, key);
    players = sortPlayers(players, sort);
    return players.map(({ id }) => id);
  };
  expect(after('points')).toEqual([2, 1, 3]);
  expect(after('credits')).toEqual([3, 2, 1]);
  expect(after('credits')).toEqual([1, 2, 3]);
  expect(after('name')).toEqual([2, 1, 3]);
});

// Rows run through below minimum, between the limits, at the maximum and above it; the last has 11
// of 11 picked, which outranks the missing minimum.
test.each([
  [0, 5, colors.bgGrayLigher1v1],
  [1, 5, colors.bgYellow],
  [4, 5, colors.bgGreenDaker2],
  [5, 6, colors.bgRedDarker1v1],
  [0, 11, colors.bgGreenDaker2],
])('%d of the role among %d picked', (count, allPlayerCount, color) => {
  const rule = { minPlayersPerRole: 1, maxPlayersPerRole: 4 };
  expect(badgeColor({ count, allPlayerCount, maxPlayerAllowed: 11, rule })).toBe(color);
});
