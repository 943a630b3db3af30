/*
 * Renders the bar for match 5 on a real store and checks what stands between the teams, and what
 * stays when the lists change under it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { sampleMatch } from '@/components/Lobby/testing/sampleMatch';
import { getListSuccess } from '@/core/actions/homeActions';
import type { MatchMap } from '@/core/records/matches';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { MatchTopBar } from './MatchTopBar';

/**
 * The lists are filled before the first render, so the bar starts with the match in hand. `show`
 * lays its argument over three empty lists: whatever it isn't given becomes empty, and `show({})`
 * removes the match everywhere.
 */
function setUp(lists: Partial<MatchMap>) {
  const store = createAppStore();
  const show = (next: Partial<MatchMap>) =>
    act(() => void store.dispatch(getListSuccess({ 1: [], 2: [], 3: [], ...next }, false)));
  show(lists);
  render(<MatchTopBar matchId={5} />, withStore(store));
  return { show };
}

const live = (score: string) => [sampleMatch(5, { matchStatus: 2, sportsType: 3, score })];

test.each([
  ['a score in three parts', 'QUE 2,67 min,1 TAL', true],
  ['an innings', 'HIM 150/6 (20) : ARV 12/0 (1.4)', false],
  ['nothing yet', '', false],
])('between the teams stands the score, or the mark: %s', (_, score, hasScore) => {
  // The innings row has a text and still expects the mark, because only a score in three parts is
  // drawn.
  setUp({ 2: live(score) });
  expect(!!screen.queryByTestId('team-a-score-5')).toBe(hasScore);
  expect(!!screen.queryByTestId('vs-block')).toBe(!hasScore);
});

test('the bar follows a match that goes live, and keeps the one that drops out of the lists', () => {
  const { show } = setUp({ 1: [sampleMatch(5)] });
  expect(screen.getByTestId('vs-block')).toBeOnTheScreen();
  show({ 2: live('QUE 2,67 min,1 TAL') });
  expect(screen.getByTestId('duration-5')).toHaveTextContent('67 min');
  // No list has the match now, so the name can only come from what the bar has kept.
  show({});
  expect(screen.getByTestId('team-b-name-5')).toHaveTextContent('HIM');
});

test('a match that nobody knows has two flags, no names and the mark', () => {
  setUp({});
  expect(screen.getByTestId('team-a-name-5')).toHaveTextContent(/^$/);
  expect(screen.getByTestId('vs-block')).toBeOnTheScreen();
});
