/*
 * Checks how matches, groups and promotional cards become one ordered list of rows, and how a
 * group is titled. `summary` reduces the rows to ids, so that an expected value reads like the
 * order on the screen.
 */
import type { NicZoneItem } from '@/core/notifier/zoneTypes';
import type { MatchRecord } from '@/core/records/matches';
import { sampleMatch } from '../testing/sampleMatch';
import { groupTitle } from './groupTitle';
import { cardsOf, type MatchListRow, startedRows, upcomingRows } from './matchRows';

/**
 * Holds only the fields that matter to these tests; the cast hides the absence of the others.
 */
const card = (fields: Partial<NicZoneItem>) => ({ id: 1, indexofdisplay: 0, ...fields }) as NicZoneItem;
const ids = (matches: MatchRecord[]) => matches.map(({ matchId }) => matchId);
const summary = (rows: readonly MatchListRow[]) =>
  rows.map((row) => {
    if ('card' in row) return 'card';
    if (!('group' in row)) return row.matchId;
    const { first, more, mains } = row.group;
    return { first: ids(first), more: ids(more), mains: ids(mains) };
  });

test('joined matches rise above a card that was placed before them, and only once matches have started', () => {
  // 3 and 4 are joined. The card with index 1 goes in after match 1, which makes 1, card, 2, 3, 4.
  // Started lists then move the joined ones to the front, and the card stays between 1 and 2.
  const places = [1, 2, 3, 4].map((matchId) => ({ matchId, isJoined: matchId > 2 }));
  expect(summary(startedRows(places, [card({ indexofdisplay: 1 })]))).toEqual([3, 4, 1, 'card', 2]);
  const matches = places.map(({ matchId, isJoined }) => sampleMatch(matchId, { isJoined }));
  expect(summary(upcomingRows(matches, undefined, [card({ indexofdisplay: 1 })]))).toEqual([
    1,
    'card',
    2,
    3,
    4,
  ]);
});

test('without matches there is no list for a card to stand in', () => {
  expect(startedRows([], [card({})])).toEqual([]);
  expect(upcomingRows([], undefined, [card({})])).toEqual([]);
});

test('a tab shows the cards that name it and the shown sport', () => {
  // Card 2 lacks the sport and card 3 the tab. Card 4 names no sports, which counts as none and
  // not as all.
  const zone = [
    card({ id: 1, tabofDisplay: 1, sportsType: [1, 3] }),
    card({ id: 2, tabofDisplay: 1, sportsType: [3] }),
    card({ id: 3, tabofDisplay: 2, sportsType: [1] }),
    card({ id: 4, tabofDisplay: 1 }),
  ];
  expect(cardsOf(zone, 1, 1).map(({ id }) => id)).toEqual([1]);
  expect(cardsOf(undefined, 1, 1)).toEqual([]);
});

describe('groups', () => {
  const child = (matchId: number) => sampleMatch(matchId, { groupId: 9 });
  const parent = sampleMatch(9, { isParent: true, groupId: 9 });
  const group = (...matchIdList: number[]) => [{ groupId: 9, groupName: 'Five', matchIdList }];
  // Match 1 belongs to no group and leads each list, to show that folding leaves it alone.
  const fold = (matches: MatchRecord[], ...matchIdList: number[]) =>
    summary(upcomingRows([sampleMatch(1), ...matches], group(...matchIdList), []));

  test('take the place of their main match', () => {
    const matches = [child(2), child(3), parent, sampleMatch(5), child(4)];
    // The group stands where 9 stood, between 1 and 5, and draws in 4 from behind 5.
    expect(fold(matches, 2, 3, 4, 9)).toEqual([1, { first: [2, 3], more: [4], mains: [9] }, 5]);
    // Named first, 9 uses up one of the two leading places although it is drawn apart, so only 2
    // is shown at first.
    expect(fold(matches, 9, 2, 3, 4)).toEqual([1, { first: [2], more: [3, 4], mains: [9] }, 5]);
  });

  test('outlive matches that have gone live or lost their group', () => {
    // 2 and 4 are named by the group but are not among the matches, so they drop out.
    expect(fold([child(3), parent], 2, 3, 4, 9)).toEqual([1, { first: [3], more: [], mains: [9] }]);
    // Without its main match the group goes, and child 3 with it.
    expect(fold([child(3)], 2, 3, 9)).toEqual([1]);
    // Here the parent's group, 9, is not among the groups, and the parent is left out.
    expect(summary(upcomingRows([sampleMatch(1), parent], [{ groupId: 7, matchIdList: [7] }], []))).toEqual([
      1,
    ]);
  });

  test.each([
    ['A', 'B', 'A - B'],
    ['A', undefined, 'A - '],
    [undefined, 'B', 'B'],
    [undefined, undefined, ''],
  ])('named %s in the series %s read "%s"', (groupName, seriesDname, title) => {
    const mains = [sampleMatch(9, { seriesDname })];
    expect(groupTitle({ groupId: 9, groupName, first: [], more: [], mains })).toBe(title);
  });
});
