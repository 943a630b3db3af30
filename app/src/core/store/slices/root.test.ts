/*
 * Checks the root slice through a real store: the tests dispatch actions, then read the state
 * directly or through the experiment selectors. They pin down the cases that do more than copy a
 * payload, such as the fixed experiment arm, the choice of lobby leaderboards and the merging of
 * the configuration. The last test looks at an action creator alone and needs no store.
 */
import { ActionTypes } from '@/core/actions/ActionTypes';
import {
  markDYWAnimationAsShownForContest,
  resetStore,
  setCarromZkData,
  setCheckLoginResponse,
  setConfigData,
  setHalvoroDeeplinkData,
  setLeaderBoards,
  setSOLoaderStatus,
  setUserAgent,
} from '@/core/actions/rootActions';
import type { LbStatus, LeaderboardSummary, SeriesLeaderboardInfo } from '@/core/records/leaderboards';
import { type AppStore, createAppStore } from '../appStore';
import { selectIsControlArm, selectIsNewerArm, selectOpensSectionedLobby } from '../selectors/experiments';

let store: AppStore;
// A fresh store for each test keeps dispatched data from reaching the next one.
beforeEach(() => {
  store = createAppStore();
});
/**
 * A function and not a constant, because a dispatch that changes something produces a new state
 * object.
 */
const root = () => store.getState().root;

describe('the contest revamp', () => {
  const tests = () =>
    [selectIsControlArm, selectIsNewerArm, selectOpensSectionedLobby].map((ask) => ask(store.getState()));
  const arrive = (payload: object) => store.dispatch({ type: ActionTypes.SET_EXPERIMENT_DATA, payload });

  test('is no arm at all until the experiments have come', () => {
    expect(tests()).toEqual([false, false, false]);
  });

  test.each([
    { cre_exp_1: { data: { cre_experiment_1: '4', exclude_section_type: 2 } }, other: { data: { on: 1 } } },
    { other: { data: { on: 1 } } },
  ])('the store build stays with the first contest screens, whatever the service says', (reply) => {
    arrive(reply);
    // The whole `cre_exp_1` entry is replaced, not merged: arm '4' becomes '1' and
    // `exclude_section_type` disappears, while `other` stays. The second reply has no such entry
    // and still gets one.
    expect(root().experimentData).toEqual({ ...reply, cre_exp_1: { data: { cre_experiment_1: '1' } } });
    expect(tests()).toEqual([true, false, false]);
  });

  // The answers stand in the order control, newer, sectioned lobby. An undefined arm is not taken
  // for the control arm.
  test.each([
    ['1', true, false, false],
    ['2', false, true, false],
    ['3', false, true, true],
    ['5', false, true, true],
    [undefined, false, false, false],
  ])('arm %s of the other builds', (arm, ...answers) => {
    const experimentData = { cre_exp_1: { data: { cre_experiment_1: arm } } };
    // The arm is put into the state by hand, because a dispatch would pass through the reducer,
    // which sets arm '1' in this build.
    const state = { ...store.getState(), root: { ...root(), experimentData } };
    const asked = [selectIsControlArm, selectIsNewerArm, selectOpensSectionedLobby].map((ask) => ask(state));
    expect(asked).toEqual(answers);
  });
});

describe('the leaderboards of a lobby', () => {
  // The key 1 is the number passed below as the sports type and used to read the series back.
  const series = (fields: Partial<SeriesLeaderboardInfo>) => ({
    1: { seriesId: 5, headerTitle: 'Cup', ...fields },
  });
  // The id of a board is its position in the argument list, so the expected numbers below are
  // positions.
  const boards = (...statuses: LbStatus[]): LeaderboardSummary[] =>
    statuses.map((status, lbId) => ({ lbId, status, lbDName: '' }));

  // In the first row the boards with status 21 and 11 are kept, which are ids 1 and 3. In the
  // fifth row no board qualifies, so the first one, id 0, is shown instead of an empty list.
  test.each([
    ['series first, then the open ones', series({ lobbyIcon: ' a ' }), boards(31, 21, 51, 11), ['a', 1, 3]],
    ['the special icon wins', series({ lobbyIcon: 'a', bnzLobbyIcon: ' b ' }), [], ['b']],
    ['unless it is blank', series({ lobbyIcon: ' a ', bnzLobbyIcon: '  ' }), [], ['a']],
    ['a series that is phased out', series({ lobbyIcon: 'a', seriesPhasedOut: true }), boards(21), [0]],
    ['never none while there is one', undefined, boards(41, 31, 51), [0]],
    ['none', undefined, undefined, []],
  ])('%s', (_, seriesLeaderBoards, newLeaderboards, shown) => {
    store.dispatch(setLeaderBoards(seriesLeaderBoards, newLeaderboards, 1));
    const list = root().leaderboardGifList?.map((entry) =>
      'lbId' in entry ? entry.lbId : entry.lobbyIconUrl,
    );
    expect(list).toEqual(shown);
    // The chosen icon is also written to the series record, trimmed: ' b ' gives 'b'.
    if (typeof shown[0] === 'string') expect(root().seriesLeaderBoards?.[1]?.lobbyIconUrl).toBe(shown[0]);
  });
});

test('a new login replaces the configuration, but for the carrom part', () => {
  const carromZkData = { physics_version: 'v2' };
  store.dispatch(setConfigData({ ssid: 'a', useragent: 'old', ip: '1.2.3.4' }));
  store.dispatch(setCarromZkData({ carromZkData }));
  store.dispatch(setUserAgent('newer'));
  expect(root().configData).toMatchObject({ userAgent: 'newer', ip: '1.2.3.4', carromZkData });
  store.dispatch(setConfigData({ ssid: 'b' }));
  expect(root().configData).toMatchObject({ ssid: 'b', ip: '', geo: {}, carromZkData });
  // The second login names no user agent, so the one set in between has to go.
  expect(root().configData.userAgent).toBeUndefined();
});

test('a login reply sets the balance only when it has one', () => {
  store.dispatch(setCheckLoginResponse({ userId: 1, cashBalance: 0, promoCash: 4 }));
  const balance = root().accountBalance;
  // A cash balance of 0 counts as a balance, and amounts the reply leaves out become 0.
  expect(balance).toMatchObject({ cashBalance: 0, promocashBalance: 4, depositBalance: 0 });
  store.dispatch(setCheckLoginResponse({ userId: 1, depositString: 9 }));
  // `toBe` compares identity: without a cash balance the record is not rebuilt, even though a
  // deposit came.
  expect(root().accountBalance).toBe(balance);
});

test('contests whose animation has run are remembered until the session ends', () => {
  store.dispatch(markDYWAnimationAsShownForContest(7, true));
  expect([root().animationRecord.has(7), root().animationRecord.has(8)]).toEqual([true, false]);
  store.dispatch(resetStore());
  expect(root().animationRecord.size).toBe(0);
});

test('only the two known libraries can be reported as loaded', () => {
  // Only the first key of the report is looked at. Here that is `other`, so the valid flag behind
  // it is ignored too.
  store.dispatch(setSOLoaderStatus({ other: 1, isTQSOFileLoaded: true } as never));
  expect(root().isTQSOFileLoaded).toBeUndefined();
  store.dispatch(setSOLoaderStatus({ isTQSOFileLoaded: true }));
  expect(root().isTQSOFileLoaded).toBe(true);
});

test("a link of the hub's counter names the notifier as its source", () => {
  const sources = ['5000', 'mail'].map(
    (source) => setHalvoroDeeplinkData({ url: 'u', source }).payload.source,
  );
  expect(sources).toEqual(['hv_notifier', 'mail']);
});
