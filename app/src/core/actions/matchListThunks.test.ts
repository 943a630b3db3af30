/*
 * Runs the match list thunks against a real store and a mocked service, and checks what late
 * replies, failures and first loads leave behind. `openTab` holds a request open until the test
 * answers it, so replies can be made to cross. The match ids in the replies show which of them
 * reached the store. Toasts, loaders and tracked events are read in the same way, from outside the
 * thunks.
 */
import { type ApiError, apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import { connectPorts } from '@/core/ports';
import type { MatchListReply, Sport } from '@/core/records/matches';
import { type AppStore, createAppStore } from '@/core/store/appStore';
import { getInitialMatchList, getList, getPeerMatchList, refreshMatches, setSportsType } from './homeActions';
import { resetStore, setCheckLoginResponse } from './rootActions';

type Reply = Partial<MatchListReply & ApiError> & Record<string, unknown>;

/**
 * A reply with a single upcoming match. `fields` is spread last and can add to it or replace any
 * part.
 */
const listOf = (matchId: number, fields: Reply = {}): Reply => ({
  matches: { 1: [{ matchId }], 2: [], 3: [] } as unknown as MatchListReply['matches'],
  systemTime: Date.now(),
  ...fields,
});

let store: AppStore;
let service: Record<string, jest.Mock>;
const track = jest.fn();

beforeEach(() => {
  store = createAppStore();
  store.dispatch(setCheckLoginResponse({ userId: 1 }));
  track.mockClear();
  // The thunks report events through the ports, so these have to be connected before anything is
  // dispatched.
  connectPorts({ track, journeyDetails: () => ({}) });
  // Only `getMatches` has an answer by default. The other methods give undefined, so a test that
  // needs them has to set a reply.
  service = {
    getMatches: jest.fn(async () => listOf(20)),
    getMyMatches: jest.fn(),
    getInitialMatches: jest.fn(),
  };
  service.getMatchesByPeerMatch = jest.fn();
  playApi(service);
});
afterEach(() => jest.restoreAllMocks());

const upcoming = () => store.getState().match.list.matches[1].map(({ matchId }) => matchId);
/**
 * Gives null both when no error is shown and when one is shown as a dialog, so a text here proves
 * the toast.
 */
const toast = () => {
  const { showGenericError, errorMsg, type } = store.getState().error;
  return showGenericError && type === 'TOAST' ? errorMsg : null;
};

/** Opens a sport's tab, and returns a function by which the service answers. */
function openTab(sport: Sport, load = getList(false, false, sport)) {
  // The empty function only satisfies the compiler. The promise below runs its callback at once,
  // so `answer` is the real one before the load starts.
  let answer: (reply: Reply) => void = () => {};
  service.getMatches?.mockReturnValueOnce(new Promise<Reply>((resolve) => (answer = resolve)));
  // The sport is set before the load, as a user would do it; a reply counts only while its sport
  // is the open one.
  store.dispatch(setSportsType(sport));
  const finished = store.dispatch(load);
  return async (reply: Reply) => {
    answer(reply);
    // Waits for the whole thunk and not just the reply, so the store can be checked straight
    // after.
    await finished;
  };
}

test.each(['reply', 'failure'])('the late %s of a tab that was left changes nothing', async (kind) => {
  const answerCricket = openTab(1);
  const answerFootball = openTab(3);
  // The tab that is open now is answered first, so the late reply would overwrite match 30 if it
  // were let through.
  await answerFootball(listOf(30));
  await answerCricket(kind === 'reply' ? listOf(10) : apiError());
  expect([upcoming(), toast()]).toEqual([[30], null]);
});

test('an older list that comes after a newer one of the same sport changes nothing', async () => {
  const answerFirst = openTab(1, getList(false, true, 1));
  // The sport is the same for both loads, so only the order of the requests can tell them apart.
  const answerSecond = openTab(
    1,
    refreshMatches(() => {}, false, 1),
  );
  await answerSecond(listOf(20));
  await answerFirst(listOf(10));
  expect(upcoming()).toEqual([20]);
});

test('a late reply leaves the loader of the open tab alone', async () => {
  const answerCricket = openTab(1);
  // This second load is left unanswered on purpose: its loader must still be on at the end.
  openTab(3);
  await answerCricket(listOf(10));
  expect(store.getState().match.matchesLoading).toBe(true);
});

test('pull to refresh always ends its spinner, also when its sport was left', async () => {
  const done = jest.fn();
  const answerCricket = openTab(1, refreshMatches(done, false, 1));
  store.dispatch(setSportsType(3));
  await answerCricket(listOf(10));
  // The list is thrown away, yet the callback runs once; otherwise the spinner would turn for
  // ever.
  expect(done).toHaveBeenCalledTimes(1);
  expect(upcoming()).toEqual([]);
});

test('the list of a user who has logged out does not greet the next one', async () => {
  const answer = openTab(1);
  store.dispatch(resetStore());
  // The next user is already there when the reply comes, so a check for somebody being logged in
  // would not be enough.
  store.dispatch(setCheckLoginResponse({ userId: 2 }));
  await answer(listOf(10, { controlFlags: { joined: true } }));
  expect(upcoming()).toEqual([]);
});

test.each([
  ['its text', apiError(500, 'Try later'), 'Try later'],
  ['a general one', apiError(500, ''), 'Something went wrong. Our team is looking into it.'],
])('a failure: a toast with %s, no loader, and the refreshed lists stay', async (_, reply, message) => {
  // Puts match 10 in the store first, so that there is a list which the failed refresh could
  // wrongly clear.
  await openTab(1)(listOf(10));
  service.getMatches?.mockResolvedValueOnce(reply);
  await store.dispatch(refreshMatches(() => {}, false, 1));
  expect([toast(), upcoming(), store.getState().match.matchesLoading]).toEqual([message, [10], false]);

  const loads = [
    () => store.dispatch(getInitialMatchList()),
    () => store.dispatch(getPeerMatchList(4)),
    () => store.dispatch(getList(true)),
  ];
  for (const load of loads) {
    // Each load uses a method of its own, so all of them are set to fail. Replies left over fail
    // in the same way and do not disturb the next round.
    for (const ask of Object.values(service)) ask.mockResolvedValueOnce(reply);
    await load();
    expect([toast(), store.getState().match.myMatchesLoading]).toEqual([message, false]);
  }
});

test('the first list sets the tabs, the sport, the leaderboards and the lists', async () => {
  const sportsTabsInfo = {
    sportsTabs: [{ sportsType: 3, displayOption: true }],
    defaultSelectedSportsType: 3,
  };
  const lbDetails = [{ lbId: 7, lbDName: 'Cup', status: 21 }] as MatchListReply['lbDetails'];
  service.getInitialMatches?.mockResolvedValue(listOf(10, { sportsTabsInfo, lbDetails }));
  // One reply has to fill four places: sport 3 comes from the default of the tabs, the tabs lose
  // their wrapper, and the leaderboards go to the root slice unchanged.
  await store.dispatch(getInitialMatchList());
  const { match, root } = store.getState();
  expect(match).toMatchObject({
    sportsType: 3,
    sportsTabsInfo: sportsTabsInfo.sportsTabs,
    matchesLoading: false,
  });
  expect([upcoming(), root.leaderboardGifList]).toEqual([[10], lbDetails]);
});

test('who waits for the list around a match finds it in the store, and the lobby has its own when that fails', async () => {
  const seen: unknown[] = [];
  // Reads the store inside the listener, which shows that the list was stored before the event
  // went out.
  Events.once(EventNames.ON_DEMAND_MATCH_LIST_LOADED, () => {
    seen.push(upcoming(), store.getState().match.sportsType);
  });
  service.getMatchesByPeerMatch?.mockResolvedValueOnce(apiError());
  let answer: (reply: Reply) => void = () => {};
  service.getMatches?.mockReturnValueOnce(new Promise<Reply>((resolve) => (answer = resolve)));
  await store.dispatch(getPeerMatchList(10));
  // The list around the match has failed, but the lobby's own is still on its way. So the loader
  // stays on and no failure is shown yet.
  expect(store.getState().match).toMatchObject({ matchesLoading: true, hasFailed: false });
  answer(listOf(20));
  await new Promise(process.nextTick);
  // The fallback list is stored without the event: a listener that waits for match 10 would not
  // find it among the lobby's matches.
  expect([seen, upcoming()]).toEqual([[], [20]]);
  service.getMatchesByPeerMatch?.mockResolvedValueOnce(listOf(10, { sportsType: 2 }));
  await store.dispatch(getPeerMatchList(10));
  // The second try succeeds, and the listener sees both match 10 and sport 2, which came with the
  // reply.
  expect(seen).toEqual([[10], 2]);
});

test('a load of the lobby and a silent refresh are counted apart', async () => {
  service.getMatches?.mockResolvedValue(listOf(10));
  await store.dispatch(getList(false));
  // The second argument makes the load silent, and that alone changes the event that is tracked: 0
  // and false both ask for the lobby.
  await store.dispatch(getList(0, true));
  expect(track.mock.calls.map(([, event]) => event)).toEqual([
    'T_LOAD_OF_LOBBY',
    'T_AVAILABLE_MATCHES_REFRESHED',
  ]);
});
