/*
 * Drives a LiveLeaderboard through paging, scrolling, refreshing and failing with requests that
 * stay open until the test answers them. Each test looks at the tokens asked for, at the rows held
 * and at the failures reported. Timers are faked, so waiting costs no time and replies settle when
 * the test says so.
 */
import { apiError } from '@/core/api/ApiError';
import type { ContestLeaderboardPage } from '@/core/records/scores';
import { LiveLeaderboard } from './LiveLeaderboard';
import { samplePage, sampleTeam, teamsFrom } from './testing/sampleBoard';

type Reply = ContestLeaderboardPage | ReturnType<typeof apiError>;

/** A board whose requests wait for the test to answer them. */
function startBoard() {
  // One entry for each request: null asks for the first page, a token for the page after it.
  const asked: (string | null)[] = [];
  const answers: ((reply: Reply) => void)[] = [];
  const failures: string[] = [];
  const board = new LiveLeaderboard({
    rules: () => ({ matchStatus: 2, expert: 'first' }),
    fetchPage: (token) => {
      asked.push(token);
      return new Promise((resolve) => answers.push(resolve));
    },
    onFirstPage() {},
    onFailure: (message) => failures.push(message),
  });
  const answer = async (reply: Reply) => {
    // Replies go to the oldest open request first.
    answers.shift()?.(reply);
    // Moves no time on, but lets the board work through the reply.
    await jest.advanceTimersByTimeAsync(0);
  };
  // Sends the first request, so every test begins with one open.
  board.start();
  return { board, asked, answer, failures, ids: () => board.now().order };
}

/**
 * A hundred teams: page(1) holds 1 to 100 and leads on with 'after 100', page(101) ends with
 * 'after 200'.
 */
const page = (first: number, pagingToken: string | undefined = `after ${first + 99}`) =>
  samplePage(teamsFrom(first, first + 99), { pagingToken });
/**
 * A resting place given by the lower edge of a window 600 high: at(5000) has offset 4400.
 */
const at = (bottom: number) => ({ offset: bottom - 600, height: 600 });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('pages come one by one; who scrolls back into the first gets it anew, and pushes with it', async () => {
  const { board, asked, answer, ids } = startBoard();
  // The first page is still open, so this asks for nothing. Of the two calls after it, the second
  // is dropped likewise.
  board.loadMore();
  await answer(page(1));
  board.loadMore();
  board.loadMore();
  expect(asked).toEqual([null, 'after 100']);
  await answer(page(101));
  board.push({ leaderboard: [sampleTeam(5)] });
  // With two pages held, a push leaves the 200 rows alone. Once the first page has come anew, the
  // same push replaces them all.
  expect(ids()).toHaveLength(200);
  board.rest(at(5000));
  // A lower edge at 5000 isn't yet back in the first page; one at 4999 is.
  expect(asked).toHaveLength(2);
  board.rest(at(4999));
  expect(asked).toEqual([null, 'after 100', null]);
  await answer(page(1));
  board.push({ leaderboard: [sampleTeam(5)] });
  expect(ids()).toEqual([5]);
  // With just the first page held there is no way back to make, so resting at the top asks for
  // nothing.
  board.rest(at(600));
  expect(asked).toHaveLength(3);
});

test('a failed way back leaves all pages as they are, and the next one is the next', async () => {
  const { board, asked, answer, failures, ids } = startBoard();
  await answer(page(1));
  board.loadMore();
  await answer(page(101));
  // Asks for the first page again. Its failure must not reset the paging token, or the next page
  // would be a wrong one.
  board.rest(at(600));
  await answer(apiError(1, 'No luck'));
  board.loadMore();
  expect(asked.at(-1)).toBe('after 200');
  await answer(page(201));
  // The set shows that no team came twice.
  expect([new Set(ids()).size, failures]).toEqual([300, ['No luck']]);
});

test('a next page that fails says so until it is asked for again; the rows stay', async () => {
  const { board, answer, ids } = startBoard();
  await answer(page(1));
  board.loadMore();
  await answer(apiError(1, 'No luck'));
  expect([board.now().failure, ids().length]).toEqual(['No luck', 100]);
  board.loadMore();
  // The failure goes as soon as the new request starts, not when it is answered.
  expect(board.now()).toMatchObject({ failure: undefined, isLoadingMore: true });
  await answer(page(101));
  expect(ids()).toHaveLength(200);
});

test('a user who leaves the top again while a page loads keeps what he reads', async () => {
  const { board, asked, answer } = startBoard();
  await answer(page(1));
  board.loadMore();
  await answer(page(101));
  board.loadMore();
  // The wish for a new first page waits for the open request, and the rest at 9000 takes it back.
  // The second round has no such rest, so there null follows 'after 300'.
  board.rest(at(600));
  board.rest(at(9000));
  await answer(page(201));
  expect(asked).toHaveLength(3);
  board.loadMore();
  board.rest(at(600));
  await answer(page(301));
  expect(asked.slice(3)).toEqual(['after 300', null]);
});

test('ranks that have moved unseen are asked for at the top, and further down on the way back to it', async () => {
  const { board, asked, answer } = startBoard();
  // Comes while the first page is loading, so that page may be stale already: a second request
  // follows its reply.
  board.catchUp();
  await answer(page(1));
  await answer(page(1));
  expect(asked).toEqual([null, null]);
  board.loadMore();
  // With a second page on its way or held, catching up sends nothing by itself.
  board.catchUp();
  await answer(page(101));
  board.catchUp();
  expect(asked).toEqual([null, null, 'after 100']);
});

test('nobody is told that catching up has failed while there are rows to read', async () => {
  const { board, answer, failures, ids } = startBoard();
  await answer(page(1));
  board.catchUp();
  await answer(apiError(1, 'No luck'));
  // Unlike the failed way back to the first page, this failure isn't passed to onFailure.
  expect([failures, ids().length]).toEqual([[], 100]);
});

test('a switched team takes the place of the old one, also when a page was loading or the first try fails', async () => {
  const { board, asked, answer, ids } = startBoard();
  await answer(samplePage(teamsFrom(1, 3), { myTeam: [sampleTeam(50)] }));
  board.reload();
  board.switchTeam();
  // This one was asked for before the switch.
  await answer(samplePage(teamsFrom(1, 3), { myTeam: [sampleTeam(50)] }));
  // The old reply still brings team 50, so the board sends a third request by itself.
  expect(asked).toHaveLength(3);
  await answer(apiError(1, 'No luck'));
  // The failed try leaves team 50 in place. The next reload brings team 60, and 50 must be gone
  // rather than stand beside it.
  expect(ids()).toEqual([50, 1, 2, 3]);
  board.reload();
  await answer(samplePage(teamsFrom(1, 3), { myTeam: [sampleTeam(60)] }));
  expect(ids()).toEqual([60, 1, 2, 3]);
});

test('a pull asks once in thirty seconds, and its sign goes in every case', async () => {
  const { board, asked, answer } = startBoard();
  void board.pull();
  // The pull joins the request that is already open, so there is still just one.
  expect([board.now().isRefreshing, asked.length]).toEqual([true, 1]);
  await answer(page(1));
  expect(board.now().isRefreshing).toBe(false);
  await jest.advanceTimersByTimeAsync(30_000);
  void board.pull();
  // Exactly 30 seconds after the reply is still too early. The sign shows for 3000 ms all the
  // same, then goes without a request.
  expect(asked).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(2999);
  expect(board.now().isRefreshing).toBe(true);
  await jest.advanceTimersByTimeAsync(1);
  expect(board.now().isRefreshing).toBe(false);
  void board.pull();
  // 33 seconds after the reply a pull does ask, and a failure also clears the sign.
  expect(asked).toHaveLength(2);
  await answer(apiError(1, 'No luck'));
  expect(board.now().isRefreshing).toBe(false);
});

test('a board that has failed says why until it is asked again; one that is gone hears nothing', async () => {
  const { board, asked, answer, ids } = startBoard();
  await answer(apiError(1, 'No luck'));
  expect(board.now().failure).toBe('No luck');
  board.reload();
  expect(board.now().failure).toBeUndefined();
  board.stop();
  board.reload();
  await answer(page(1));
  // The second request was open when the board stopped: its reply adds no rows, and the reload
  // after the stop sent none.
  expect([ids(), asked.length]).toEqual([[], 2]);
});
