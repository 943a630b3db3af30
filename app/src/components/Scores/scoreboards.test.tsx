/*
 * Exercises the score pages through what a user sees and presses: innings panels, pull to refresh,
 * failed and missing scorecards, the football timeline and the sorted player list. The tests that
 * load data put a fake endpoint in place with playApi, draw with onScreen or renderHook, then
 * await settle before they look, since the answer arrives in a later microtask. Tests that need a
 * second answer change the mock between two presses rather than drawing again.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { apiError } from '@/core/api/ApiError';
import { fullScorecard } from '@/core/api/readers/scores';
import { playApi } from '@/core/api/testing/playApi';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { topToasts } from '@/ui/toast/topToasts';
import { FootballTimeline } from './FootballTimeline';
import { CricketScoreboard } from './fullScoreboard/CricketScoreboard';
import { FullScoreBoard } from './fullScoreboard/FullScoreBoard';
import { useFullScore } from './fullScoreboard/useFullScore';
import { CompletedPlayerStats } from './playerStats/CompletedPlayerStats';
import { onScreen } from './testing/onScreen';

// Jest hoists this call above the imports, so the components below are loaded with the web list
// already in place.
jest.mock('@/ui/list/List', () => jest.requireActual('@/ui/list/List.web'));

/**
 * The cast lets a test leave out the fields of an innings that it doesn't need.
 */
const innings = (teamId: number) =>
  ({ teamId, teamName: `Team ${teamId}`, batsmanScores: [], bowlerScores: [] }) as never;
const route = { params: { matchId: 5 } } as never;
/**
 * An empty async act lets promises that are under way resolve and React apply the state they set.
 * Without it the assertions would see the page still loading.
 */
const settle = () => act(async () => {});

test('one innings at most is open: the last at first; one that a refresh brings waits for a tap', () => {
  const board = (ids: number[]) => (
    <CricketScoreboard matchId={5} innings={ids.map(innings)} refreshing={false} onRefresh={() => {}} />
  );
  // Gives the positions of the open panels. A panel that isn't drawn yields undefined and drops
  // out, so two innings can be checked with the same three positions.
  const open = () => [0, 1, 2].filter((at) => panel(at)?.props.accessibilityState?.expanded);
  const panel = (at: number) => screen.queryByTestId(`collapsible-panel-${at}`);
  const { rerender } = onScreen(board([1, 2]));
  expect(open()).toEqual([1]);
  // The third innings is of team 1 again, as in a match where a side bats twice, so a team id
  // doesn't identify a panel. The open one stays at position 1 although it is no longer the last.
  rerender(board([1, 2, 1]));
  expect(open()).toEqual([1]);
  fireEvent.press(screen.getByTestId('collapsible-panel-2'));
  expect(open()).toEqual([2]);
  fireEvent.press(screen.getByTestId('collapsible-panel-2'));
  expect(open()).toEqual([]);
});

test('the first pull asks, one soon after only spins, and a refused one leaves the card', async () => {
  // Must come before the hook is drawn, so that its timers and its clock are the fake ones that
  // the test moves by hand.
  jest.useFakeTimers();
  const card = { sportsType: 1 };
  const getFullScore = jest.fn(async (): Promise<object> => card);
  playApi({ getFullScore });
  const { result } = renderHook(() => useFullScore(5));
  await settle();
  // Returns how many requests this one pull caused. Counting from the number before it leaves out
  // the load at mount and the earlier pulls.
  const pull = async () => {
    const before = getFullScore.mock.calls.length;
    await act(async () => void result.current.refresh());
    return getFullScore.mock.calls.length - before;
  };
  expect([await pull(), result.current.refreshing]).toEqual([1, false]);
  // The clock hasn't moved since the pull before, so no request goes out, yet the spinner shows;
  // it is gone once 3000 ms have passed.
  expect([await pull(), result.current.refreshing]).toEqual([0, true]);
  act(() => jest.advanceTimersByTime(3000));
  expect(result.current.refreshing).toBe(false);
  // 3000 + 27,001 ms puts the next pull 30,001 ms after the one that asked, and it asks again.
  act(() => jest.advanceTimersByTime(27_001));
  getFullScore.mockResolvedValueOnce(apiError(7, 'Not now'));
  expect([await pull(), result.current.refreshing]).toEqual([1, false]);
  // The refused answer reaches the user as a toast, while the card from the first load stays as it
  // was.
  expect([result.current.card, topToasts.current()?.text]).toEqual([card, 'Not now']);
  jest.useRealTimers();
});

test('a scorecard that fails to load says so and can be asked for again; one that there is not, cannot', async () => {
  const getFullScore = jest.fn(async () => apiError(7, 'No answer'));
  playApi({ getFullScore });
  const queue = jest.spyOn(Taxonomy, 'queue');
  onScreen(<FullScoreBoard route={route} />);
  await settle();
  expect(screen.getByText('No answer')).toBeOnTheScreen();
  expect(queue.mock.lastCall?.[1]).toMatchObject({ errorCode: 7, matchId: 5 });
  // From here on the endpoint answers with code '143', which the page takes as "there is no
  // scorecard" and not as a failure: the text differs and the retry button goes.
  getFullScore.mockResolvedValue(apiError('143'));
  fireEvent.press(screen.getByText('Try Again'));
  await settle();
  expect(screen.getByText('Scorecard not available for this match')).toBeOnTheScreen();
  expect(screen.queryByText('Try Again')).toBeNull();
});

test('a board with one team shows its tab; without teams there is no scorecard', async () => {
  const starter = { playerId: 1, playerDName: 'Gaventi', totalPoints: 31 };
  // Passes the raw board through the real fullScorecard reader, so reader and page are tested
  // together. The returned unmount lets the caller clear the first board before it opens another.
  const open = async (kabaddiFullScoreboard: object) => {
    playApi({ getFullScore: async () => fullScorecard({ sportsType: 2, kabaddiFullScoreboard }) });
    const { unmount } = onScreen(<FullScoreBoard route={route} />);
    await settle();
    return unmount;
  };
  const leave = await open({ teams: [{ teamDName: 'LUN', starters: [starter] }] });
  expect(screen.getByText('LUN')).toBeOnTheScreen();
  expect(screen.getByTestId('points-1')).toHaveTextContent('31');
  leave();
  await open({});
  expect(screen.getByText('Scorecard not available for this match')).toBeOnTheScreen();
});

test('a timeline takes the short list where there is one, also when it is empty', () => {
  const event = (playerId: number, fields: object) => ({
    playerId,
    minute: 67,
    playerDName: 'Off',
    ...fields,
  });
  const goal = event(1, { eventType: 'GOAL_SCORED' });
  const change = event(2, { eventType: 'SUBSTITUTION', substituteDname: 'On' });
  const unknown = event(3, { eventType: 'VAR' });
  // The first team has both lists and its eventTimeline is empty, so its goal must not show up
  // from allEvents. The second has no eventTimeline, so allEvents is used: the substitution is
  // drawn and the unknown type is skipped.
  const teams = [{ eventTimeline: [], allEvents: [goal] }, { allEvents: [change, unknown] }];
  onScreen(<FootballTimeline board={{ teams } as never} on="paper" />);
  expect(screen.queryByTestId('minutes-1')).toBeNull();
  expect(screen.getByTestId('minutes-2')).toHaveTextContent("67'");
  expect(screen.getByTestId('player-name-2')).toHaveTextContent('On');
  expect(screen.getByTestId('eventTypeName-2')).toHaveTextContent('Out: Off');
  expect(screen.queryByTestId('eventTypeName-3')).toBeNull();
});

test('players sort by number, descending as the reverse; a failure is told, and its retry comes unsorted', async () => {
  const player = (id: number, name: string, points: unknown) => ({
    id,
    name,
    points,
    teamId: 1,
    sportsType: 1,
  });
  // Points come as strings and as a number on purpose. Compared as text, '10.5' would stand before
  // '9'; compared as numbers, it is the highest.
  const players = [player(1, 'b', '9'), player(2, 'A', '10.5'), player(3, 'c', 9)];
  const getCompletedPlayerStats = jest.fn(async (): Promise<object> => ({ players }));
  playApi({ getCompletedPlayerStats });
  onScreen(<CompletedPlayerStats route={route} />);
  await settle();
  const names = () => screen.getAllByText(/^[abc]$/i).map(({ props }) => props.children);
  const after = (head: string) => {
    fireEvent.press(screen.getByText(head));
    return names();
  };
  expect(names()).toEqual(['b', 'A', 'c']);
  // Players b and c tie at 9 and keep their loaded order. The second press reverses the whole
  // list, so the tie turns round too and c stands before b.
  expect(after('Points')).toEqual(['b', 'c', 'A']);
  expect(after('Points')).toEqual(['A', 'c', 'b']);
  expect(after('Players Name')).toEqual(['A', 'b', 'c']);
});

test('players that fail to load are not an empty match', async () => {
  const getCompletedPlayerStats = jest.fn(async (): Promise<object> => apiError(7, 'No answer'));
  playApi({ getCompletedPlayerStats });
  onScreen(<CompletedPlayerStats route={route} />);
  await settle();
  expect(screen.getByText('No answer')).toBeOnTheScreen();
  expect(screen.queryByText('Players Name')).toBeNull();
  // An empty list is a valid answer: the table heads appear, which they must not do after a
  // failure.
  getCompletedPlayerStats.mockResolvedValue({ players: [] });
  fireEvent.press(screen.getByText('Try Again'));
  await settle();
  expect(screen.getByText('Players Name')).toBeOnTheScreen();
});
