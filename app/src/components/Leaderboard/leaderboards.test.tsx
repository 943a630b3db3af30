/*
 * Tests the leaderboards on screen, from the service's reply and the socket's pushes to the drawn
 * rows and the navigation. showBoard puts a table up with a match status and a first reply, and
 * returns what the tests look at afterwards, such as the mocked getLeaderboard, the route and the
 * store. Pushes go through the real event wrapper, so the tables have to listen to it. The list
 * and the row are replaced by mocks that draw everything and count the drawing.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { updateJoinedContests } from '@/core/actions/joinedContestActions';
import type { ContestLeaderboardPage } from '@/core/records/scores';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import type { LongListProps } from '@/ui/list/LongListProps';
import { topToasts } from '@/ui/toast/topToasts';
import { joinedTeams, sampleContest } from '../Contests/testing/sampleContest';
import { BTELeaderboardTable } from './expert/BTELeaderboardTable';
import { storeOwnRanks } from './storeOwnRanks';
import { LeaderboardTable } from './table/LeaderboardTable';
import { sampleExpert, samplePage, sampleTeam, teamsFrom } from './testing/sampleBoard';
import { showBoard } from './testing/showBoard';

// Draws all rows at once, so that every team can be found and counted without scrolling.
jest.mock('@/ui/list/LongList', () => ({
  LongList: ({ data, renderItem, keyExtractor, ListEmptyComponent }: LongListProps<number>) => {
    // Jest lifts this call above the imports, so the factory has to fetch React by itself.
    const { Fragment } = jest.requireActual('react');
    if (!data?.length) return ListEmptyComponent;
    return data.map((item, index) => (
      <Fragment key={keyExtractor(item, index)}>{renderItem({ item, index })}</Fragment>
    ));
  },
}));

/**
 * The prefix "mock" is needed: Jest refuses a factory that refers to other outer variables. It is
 * read only when a row is drawn, and by then it has its value.
 */
const mockDrawn: number[] = [];
jest.mock('./row/TeamRow', () => {
  const { TeamRow } = jest.requireActual<typeof import('./row/TeamRow')>('./row/TeamRow');
  // Notes the team's id each time a row's component renders it, then draws the real row, so the
  // other tests see no difference.
  const Counted: typeof TeamRow = (props) => {
    mockDrawn.push(props.team.data.teamId);
    return <TeamRow {...props} />;
  };
  return { TeamRow: Counted };
});

// The last toast would stay longer than the tests.
afterAll(() => topToasts.show({ text: '', durationMs: 0 }));

const contest = sampleContest();
const own = sampleTeam(50, { username: 'asha' });
/**
 * The contest's id comes after the page's fields and wins over one that a page may bring. The act
 * lets the board take the push in before the test goes on.
 */
const push = (page: Partial<ContestLeaderboardPage>, contestId = 7) =>
  act(async () =>
    WebSocketEventWrapper.emit('leaderboard', { type: 'leaderboard', matchId: 5, ...page, contestId }),
  );

test('a push redraws the rows that it changes, and no others', async () => {
  const rows = teamsFrom(1, 100);
  await showBoard(<LeaderboardTable contest={contest} />, 2, samplePage(rows, { pagingToken: 'a' }));
  // Drops the drawing of the first show, so that only what the pushes cause is counted.
  mockDrawn.length = 0;
  for (const pagingToken of ['b', 'c', 'd']) {
    // The letters b, c and d give 98, 99 and 100, so the same 20 teams change with each push:
    // three times 20 makes 60.
    const score = pagingToken.charCodeAt(0);
    const leaderboard = rows.map((row) => ({ ...row, totalScore: row.teamId % 5 ? row.totalScore : score }));
    await push({ leaderboard, pagingToken });
  }
  expect(mockDrawn).toHaveLength(60);
  // This push is for another contest and must not add to the count.
  await push({ leaderboard: teamsFrom(1, 3) }, 8);
  expect(mockDrawn).toHaveLength(60);
});

test("until the match begins the others' teams stay closed, and the user's own open once", async () => {
  const page = samplePage([sampleTeam(1)], { myTeam: [own] });
  const { route, queue } = await showBoard(<LeaderboardTable contest={contest} />, 1, page);
  await act(async () => void fireEvent.press(screen.getByTestId('ot-1')));
  expect(topToasts.current()?.text).toBe('Team Preview not allowed as match is not yet live.');
  // From here only the two presses on the user's own row count.
  queue.mockClear();
  const row = screen.getByTestId('my-50');
  // Both presses fall into one act, before the board can react to the first, and still only one
  // screen may open.
  await act(async () => {
    fireEvent.press(row);
    fireEvent.press(row);
  });
  expect(route()).toMatchObject({
    name: 'TeamPreview',
    params: { matchId: 5, teamId: 50, contestId: 7, matchStatus: 1, userName: 'asha', teamType: 'M' },
  });
  expect(queue).toHaveBeenCalledTimes(1);
});

test('who comes back to a board that has moved meanwhile gets it anew, and so does who was cut off', async () => {
  const page = samplePage([sampleTeam(1)], { myTeam: [own] });
  const { getLeaderboard } = await showBoard(<LeaderboardTable contest={contest} />, 2, page);
  // Opens a team, lets something happen while the board is covered, goes back and returns how
  // often the board has been asked for in all.
  const visitTeam = async (meanwhile: () => Promise<void>) => {
    await act(async () => void fireEvent.press(screen.getByTestId('my-50')));
    await meanwhile();
    await act(async () => NavigationService.goBack());
    return getLeaderboard.mock.calls.length;
  };
  // The numbers are running totals: 1 is the first load, the push during the second visit adds
  // one, and the third visit adds none because nothing has moved since.
  expect(await visitTeam(async () => {})).toBe(1);
  expect(await visitTeam(() => push({ leaderboard: [sampleTeam(2)] }))).toBe(2);
  expect(await visitTeam(async () => {})).toBe(2);
  // A connection that was lost may have swallowed pushes, so the board is loaded again even though
  // nobody left it.
  await act(async () => WebSocketEventWrapper.emit(RECONNECTED, {}));
  expect(getLeaderboard).toHaveBeenCalledTimes(3);
});

test("the user's ranks go into the list of joined contests", async () => {
  const { store } = await showBoard(
    <LeaderboardTable contest={contest} />,
    2,
    samplePage([], { myTeam: [own] }),
  );
  // The ids move up by 50 to meet team 50 of the page. The first team's old rank of 1 has to give
  // way to 50, while the other two stay without a rank.
  const [first, ...others] = joinedTeams(3).map((team) => ({ ...team, userTeamId: team.userTeamId + 50 }));
  const joined = sampleContest({ userJoinedTeams: [{ ...first, rank: 1 } as never, ...others] });
  // The second contest is there to show that a contest without teams of the user is left as it is.
  store.dispatch(updateJoinedContests({ matchId: 5, contests: [joined, sampleContest({ contestId: 8 })] }));
  storeOwnRanks(store, samplePage([], { myTeam: [own] }));
  const { contests } = store.getState().joinedcontests.list;
  expect(contests?.map(({ userJoinedTeams }) => userJoinedTeams.map(({ rank }) => rank))).toEqual([
    [50, undefined, undefined],
    [],
  ]);
});

/**
 * Keeps the contest in its own state, so that a press can change the prop of a table that stays
 * mounted.
 */
function Growing() {
  const [shown, show] = useState(contest);
  const perks = [{ id: 1, name: 'Double', imgUrl: '', cost: 5, appliedTimes: 1, coinsDeficient: 0 }];
  return (
    <>
      <Text onPress={() => show({ ...shown, userJoinedTeams: joinedTeams(2) })}>join</Text>
      <Text onPress={() => show({ ...shown, perks })}>boost</Text>
      <Text onPress={() => show({ ...shown, joinedTeamCount: 99 })}>others join</Text>
      <LeaderboardTable contest={shown} />
    </>
  );
}

test('another team of the user, or a booster on one, brings the first page anew', async () => {
  const { getLeaderboard } = await showBoard(<Growing />, 1, samplePage([], { myTeam: [own] }));
  const asked: number[] = [];
  // The presses build on one another, as each spreads the contest shown last. More teams of other
  // people leave the count at 1; the user's second team and then the booster add one load each.
  for (const event of ['others join', 'join', 'boost']) {
    await act(async () => void fireEvent.press(screen.getByText(event)));
    asked.push(getLeaderboard.mock.calls.length);
  }
  expect(asked).toEqual([1, 2, 3]);
});

// Neither page names a team of the user. The text depends on whether others have joined, but in
// both cases no row of theirs may show.
test.each([
  [[], 'Be the first one to join'],
  [teamsFrom(1, 2), 'Join the contest to view your competitors'],
])('where prizes may double, who is not in sees nobody (%#)', async (rows, text) => {
  const doubled = sampleContest({ displayAttributes: { dyw: true } });
  await showBoard(<LeaderboardTable contest={doubled} />, 1, samplePage(rows));
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByTestId(/^ot-/)).toBeNull();
});

test('the expert stands above his leaderboard, and the cut-off beside him while it is repeated', async () => {
  const lbDetails = { percent: 50, rank: 9, score: 300, formulaType: 2 } as const;
  // The expert is among the rows too, yet he must not get one here, because he has his own place
  // above the list.
  const page = samplePage([sampleTeam(900), sampleTeam(1)], {
    myTeam: [own],
    expertTeamDetails: sampleExpert(),
    lbDetails,
  });
  const { route } = await showBoard(<BTELeaderboardTable contest={contest} />, 2, page);
  expect(screen.getByText('50% Rank = 9')).toBeOnTheScreen();
  expect(screen.queryByTestId('ext-900')).toBeNull();
  // This push names the expert without a cut-off, so his points change and the cut-off goes.
  await push({ expertTeamDetails: sampleExpert({ totalScore: 77 }) });
  expect(screen.getByTestId('expert-points')).toHaveTextContent('Points - 77');
  expect(screen.queryByTestId('bonanza-rank')).toBeNull();
  // A cut-off with this formulaType stays hidden although the push brings it.
  await push({ lbDetails: { ...lbDetails, formulaType: 1 } });
  expect(screen.queryByTestId('bonanza-rank')).toBeNull();
  await act(async () => void fireEvent.press(screen.getByText('Ziva Korran')));
  expect(route()).toMatchObject({ name: 'TeamPreview', params: { teamId: 900, teamType: 'EX' } });
});

test('a touch on the place of an expert who is not known yet does nothing', async () => {
  // The page brings no expertTeamDetails, so there is no team that the press could open: the route
  // stays and nothing is queued.
  const { route, queue } = await showBoard(<BTELeaderboardTable contest={contest} />, 2, samplePage([own]));
  await act(async () => void fireEvent.press(screen.getByTestId('expert-points')));
  expect([route()?.name, queue.mock.calls]).toEqual(['Page', []]);
});

test('a board that could not be loaded comes at a press', async () => {
  // The first reply is an error instead of a page; the cast gets it past the type of the helper.
  const { getLeaderboard } = await showBoard(<LeaderboardTable contest={contest} />, 2, {
    errorCode: 5,
    errorMessage: 'No luck',
  } as never);
  // Only from now on does the service answer with a page, so the name can come from nothing but
  // the second request.
  getLeaderboard.mockResolvedValue(samplePage([own]));
  await act(async () => void fireEvent.press(screen.getByText('Try Again')));
  expect(screen.getByText(/asha/)).toBeOnTheScreen();
});
