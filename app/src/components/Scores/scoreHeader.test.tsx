/*
 * Tests the score header against a real store, with a played API, faked timers and socket events
 * sent by hand. Most tests call open, which mounts the header for match 5 and returns the means to
 * move the match on: a new ball, the end, a change of focus. The last test needs no screen and
 * checks the row's plan alone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { lobbyPlace } from '@/components/Lobby/testing/lobbyPlace';
import { sampleMatch } from '@/components/Lobby/testing/sampleMatch';
import {
  getListSuccess,
  setSportsType,
  updateLiveMatchesListScore,
  updateLiveMatchScore,
} from '@/core/actions/homeActions';
import { playApi } from '@/core/api/testing/playApi';
import type { CricketMiniScore, MatchRecord, Sport } from '@/core/records/matches';
import { createAppStore } from '@/core/store/appStore';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';
import { planStatusRow } from './miniScoreboard/statusRow';
import { ScoreHeader } from './scoreHeader/ScoreHeader';

beforeEach(() => {
  // Lets a test move the clock itself instead of waiting for a panel to close.
  jest.useFakeTimers();
  jest.clearAllMocks();
});

/**
 * Without points totalPoints is undefined, which stands for a push that has none.
 */
const best = (matchId: number, totalPoints?: number) => ({ matchId, totalPoints, players: [] });

function open(match: Partial<MatchRecord>) {
  // Three decimals, so that the rounding to 45.46 on the button is tested too.
  const getUltimateTeam = jest.fn(async () => best(5, 45.456));
  playApi({ getUltimateTeam, getAllHMSData: async () => ({}) });
  const store = createAppStore();
  // Live unless the test says otherwise; the given fields win over the defaults.
  const live = sampleMatch(5, { matchStatus: 2, ...match });
  // The lists are keyed by match status, so the live match goes under 2. The store is filled
  // before rendering, so the header finds its match at once.
  store.dispatch(getListSuccess({ 1: [], 2: [live], 3: [] }, false));
  store.dispatch(setSportsType(live.sportsType));
  const { wrapper, happens } = lobbyPlace(store);
  render(<ScoreHeader matchId={5} screen="JOINEDCONTESTS" />, { wrapper });
  const ball = (score: string, miniScore: CricketMiniScore) =>
    act(() => {
      // The score goes out twice, as both actions carry it, but only the second brings the mini
      // score. One act covers the two, so the checks come after both.
      store.dispatch(updateLiveMatchScore(5, score));
      store.dispatch(updateLiveMatchesListScore(5, score, miniScore));
    });
  const end = () =>
    act(() => {
      // Keeps the score and mini score and only moves from list 2 to list 3, so a panel that
      // vanishes does so because of the status, not for lack of data.
      const over = { ...live, matchStatus: 3 as const };
      store.dispatch(getListSuccess({ 1: [], 2: [], 3: [over] }, false));
    });
  return {
    ball,
    end,
    happens: (event: 'focus' | 'blur') => act(() => happens(event)),
    getUltimateTeam,
    // An empty async act lets replies that are already resolved reach the screen.
    settle: () => act(async () => {}),
  };
}

test('the row and the open panel follow each ball; a nought is shown, what is missing is a dash', async () => {
  // The cast lets the second batsman go without runs and balls, which is the case under test.
  const batsmen = [{ dname: 'Ostrani', runs: 0, balls: 0 }, { dname: 'Kandrel' }] as never;
  const { ball, settle } = open({ score: 'HIM 150/6 (20) : ARV 12/0 (1.4)', miniScore: { batsmen } });
  await settle();
  // The panel starts closed, so its content is not there before the press.
  expect(screen.queryByTestId('mini-score-batsman-name-0')).toBeNull();
  fireEvent.press(screen.getByText('HIM 150/6 (20) | ARV 12/0 (1.4)'));
  expect(screen.getByTestId('mini-score-batsman-info-0')).toHaveTextContent('0 (0)');
  expect(screen.getByTestId('mini-score-batsman-info-1')).toHaveTextContent('- ( - )');

  // Ten balls for a strip of eight: "1" and "wd" fall out, so the first chip is "2" and the eighth
  // is "3".
  const thisOvers = ['1', 'wd', '2', '0', '4', 'W', '6', '1', '0', '3'];
  ball('HIM 150/6 (20) : ARV 18/0 (2)', { message: 'Drinks', thisOvers });
  expect(screen.getByText('HIM 150/6 (20) | ARV 18/0 (2)')).toBeOnTheScreen();
  expect(screen.getByText('Drinks')).toBeOnTheScreen();
  // The message has taken the place of the batsmen, though the panel stayed open.
  expect(screen.queryByTestId('mini-score-batsman-name-0')).toBeNull();
  expect(screen.getByTestId('overinfo-ball-1')).toHaveTextContent('2');
  expect(screen.getByTestId('overinfo-ball-8')).toHaveTextContent('3');
});

test('a panel that is open when the match ends goes, since the row leads to the whole scorecard now', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
  const { end, settle } = open({ score: 'A 1/0 (1)', miniScore: { message: 'Drinks' } });
  await settle();
  fireEvent.press(screen.getByText('A 1/0 (1)'));
  expect(screen.getByText('Drinks')).toBeOnTheScreen();
  end();
  // Gives the panel time to close before its content is looked for.
  act(() => void jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Drinks')).toBeNull();
  // The same row, with the same text, now opens the page instead of the panel.
  fireEvent.press(screen.getByText('A 1/0 (1)'));
  expect(navigate).toHaveBeenCalledWith('FullScoreBoard', { matchId: 5 });
});

test("a cricket score in football's form is drawn all the same", async () => {
  const { settle } = open({ score: 'HIM 2,67 min,1 ARV' });
  await settle();
  // The text is cut at the commas and the team names are set apart from their goals, so the pieces
  // join without the spaces between them.
  expect(screen.getByTestId('match-status5')).toHaveTextContent('HIM267 min1ARV');
});

test('the best team follows the pushes that count; what came under another screen is asked for once', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
  const { settle, happens, getUltimateTeam } = open({ score: '' });
  // Looked up anew each time, so a check reads the button as it is at that moment.
  const button = () => screen.getByTestId('ultimate-team');
  const push = (team: object) =>
    act(() =>
      WebSocketEventWrapper.emit('liveMatchUpdate', { type: 'liveMatchUpdate', matchPlayerStats: team }),
    );

  // Until the reply has come the score reads 0 and a press leads nowhere.
  expect(button()).toHaveTextContent('Ultimate TeamScore:0');
  fireEvent.press(button());
  expect(navigate).not.toHaveBeenCalled();
  await settle();
  expect(button()).toHaveTextContent('Ultimate TeamScore:45.46');

  // None of these three may change the score: no points gained, no points given, and another
  // match.
  push(best(5, 0));
  push(best(5));
  push(best(6, 99));
  happens('blur');
  // A push for another match while the screen is blurred must not cause a request on return, hence
  // still one call below.
  push(best(6, 99));
  happens('focus');
  expect(button()).toHaveTextContent('Ultimate TeamScore:45.46');
  expect(getUltimateTeam).toHaveBeenCalledTimes(1);

  happens('blur');
  // Two pushes under another screen lead to a single request on focus, which makes two calls in
  // all with the first.
  push(best(5, 60));
  push(best(5, 61));
  // Has to be set before the focus event, which sends the request; it serves that one call only.
  getUltimateTeam.mockResolvedValueOnce(best(5, 61));
  happens('focus');
  await settle();
  expect(button()).toHaveTextContent('Ultimate TeamScore:61.00');
  expect(getUltimateTeam).toHaveBeenCalledTimes(2);
  // With the screen in focus, the pushed points are on the button at once.
  push(best(5, 87));
  expect(button()).toHaveTextContent('Ultimate TeamScore:87.00');
  fireEvent.press(button());
  expect(navigate).toHaveBeenCalledWith('TeamPreview', { matchId: 5, ultimate: true, matchStatus: 2 });
});

const [cricket, kabaddi, football] = [1, 2, 3] as const;
// Each case gives its name, sport, status and text, then the label and target expected. Football
// turns on an empty text against none: an empty one hides the row, while undefined still offers
// the summary.
test.each<[string, Sport, number, string | undefined, string | undefined, string | undefined]>([
  ['a live cricket match', cricket, 2, 'A 1/0 (1)', 'A 1/0 (1)', 'panel'],
  ['one without a score', cricket, 2, '', 'Match is yet to start', undefined],
  ['one that is over', cricket, 3, undefined, 'Match is Completed', 'page'],
  ['one that was abandoned', cricket, 4, 'A 1/0 (1)', undefined, undefined],
  ['live football', football, 2, 'A 1,5 min,0 B', 'View Summary', 'panel'],
  ['football that the lists lack', football, 2, undefined, 'View Summary', 'panel'],
  ['football before its first minute', football, 2, '', undefined, undefined],
  ['football that is over', football, 3, '', 'Full Scorecard', 'page'],
  ['kabaddi at any time', kabaddi, 4, '', 'Full Scoreboard', 'page'],
])('what the row says and opens: %s', (_, sport, status, text, label, opens) => {
  // One text serves as both arguments, since cricket reads the score and football the live text.
  const row = planStatusRow({ sport, status, score: text, liveText: text });
  // Where there is no row the plan is null, and both values come out undefined.
  expect([row?.label, row?.opens]).toEqual([label, opens]);
});
