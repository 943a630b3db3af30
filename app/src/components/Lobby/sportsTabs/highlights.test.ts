/*
 * Checks when the lobby's sport tabs light up, using one plain tab and two promoted ones that stop
 * counting after one and after three openings.
 */
import { highlightedTabs, openedCount, type SportsTab } from './highlights';

const tabs: SportsTab[] = [
  { id: 1, label: 'Cricket' },
  { id: 2, label: 'Kabaddi', isHighlight: true, highlightCnt: 1 },
  { id: 3, label: 'Football', isHighlight: true, highlightCnt: 3 },
];
const experiments = { lobby_sport_tab_highlight: { data: { showSportsTabHighlight: true } } };
const features = { lobby: { lobbySportsTabsHighlight: { count: 2, maxcount: 0 } } };

test('highlights need the experiment and the count', () => {
  expect(openedCount(features, experiments)).toBe(2);
  expect(openedCount(features, {})).toBeUndefined();
  expect(openedCount(undefined, experiments)).toBeUndefined();
});

// With one opening Kabaddi is used up, as 1 < 1 fails, but Football still passes with 1 < 3 and
// lights both. With Football shown, only Kabaddi could decide, so nothing lights.
test.each([
  ['one that may still shine lights up all', 1, 1, [2, 3]],
  ['all have been opened often enough', 1, 3, []],
  ['the shown sport neither shines nor lights up others', 3, 1, []],
  ['the count is not known', 1, undefined, []],
])('%s', (_, shown, opened, lit) => {
  expect([...highlightedTabs(tabs, shown, opened)]).toEqual(lit);
});
