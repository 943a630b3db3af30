/*
 * Checks four separate parts of the app store: the join that waits for cash, the counters of
 * features, the lists of challenges and the carrom profile. Each test starts with a new store, so
 * nothing carries over from one to the next.
 */
import { getPlayerProfile } from '@/core/actions/carromPlayerActions';
import {
  resetChallenges,
  setActiveChallenges,
  setPastChallenges,
  setTooltipDetails,
} from '@/core/actions/challengerActions';
import { getAllHMSData, updateHMSAttributeInStore, updateHMSDataOfFeature } from '@/core/actions/hmsActions';
import { addCashSuccess, resetJoinFlow, startJoinFlow } from '@/core/actions/joinFlowActions';
import { apiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { type AppStore, createAppStore } from '../appStore';
import { initialChallengerState } from './challenger';

let store: AppStore;
beforeEach(() => {
  store = createAppStore();
});

test('cash counts for a join only while one is waiting, and for the one that replaces it too', () => {
  const joinFlow = () => store.getState().joinFlow;
  // No join has been started, so the reducer drops this.
  store.dispatch(addCashSuccess());
  expect(joinFlow().addCashSuccess).toBe(false);
  store.dispatch(startJoinFlow(jest.fn()));
  store.dispatch(addCashSuccess());
  const second = jest.fn();
  // Replaces the callback alone; the cash reported for the first join still counts.
  store.dispatch(startJoinFlow(second));
  expect(joinFlow()).toEqual({ joinCallback: second, addCashSuccess: true });
  store.dispatch(resetJoinFlow());
  expect(joinFlow()).toEqual({ joinCallback: null, addCashSuccess: false });
});

test('feature data: only counters that exist are counted', () => {
  const data = () => store.getState().allHMSData;
  const count = (feature: string, property: string) =>
    store.dispatch(updateHMSDataOfFeature(feature, property, 2));
  // Nothing has been loaded yet, so the counter and the attribute below have no place to go and
  // the state stays empty.
  count('quizzer', 'popup');
  store.dispatch(updateHMSAttributeInStore('seen', true));
  expect(data()).toEqual({});

  const configData = { quizzer: { popup: { count: 1, maxcount: 3 } }, coins: {} };
  store.dispatch(getAllHMSData({ configData, attributes: {} }));
  // The 2 is the new count, not an amount to add: 1 becomes 2, not 3.
  count('quizzer', 'popup');
  // Neither this property nor the feature on the next line exists, and neither may be created by
  // counting.
  count('quizzer', 'other');
  count('other', 'popup');
  store.dispatch(updateHMSAttributeInStore('seen', true));
  expect(data()).toEqual({
    featureData: { quizzer: { popup: { count: 2, maxcount: 3 } }, coins: {} },
    attributes: { seen: true },
  });
  // The object that was dispatched must not change along with the state.
  expect(configData.quizzer.popup.count).toBe(1);
});

test('challenges are replaced list by list and emptied together', () => {
  store.dispatch(setActiveChallenges([{ id: 1 }, { id: 2 }]));
  const active = store.getState().challenger.ActiveChallenges;
  store.dispatch(setPastChallenges([{ id: 3 }]));
  store.dispatch(setTooltipDetails({ header: 'h', desc: 'd', iconUrl: 'i' }));
  expect(active.challengeChainArr.map(({ id }) => id)).toEqual([1, 2]);
  // Setting the past list leaves the active one alone, and `iconUrl` ends up as `icon`.
  expect(store.getState().challenger).toMatchObject({
    ActiveChallenges: active,
    PastChallenges: { challengeChainArr: [{ id: 3 }] },
    MilestoneAssociationTooltip: { header: 'h', desc: 'd', icon: 'i' },
  });
  store.dispatch(resetChallenges());
  const emptied = store.getState().challenger;
  expect(emptied).toEqual(initialChallengerState());
  store.dispatch(resetChallenges());
  // A second reset builds new lists, although their content equals that of the first.
  expect(store.getState().challenger.ActiveChallenges).not.toBe(emptied.ActiveChallenges);
});

test('a failed fetch keeps the carrom profile that is there', async () => {
  // Handed out in order: the first fetch gets the profile, the second the failure.
  const replies = [{ loginid: 'asha', stats: {} }, apiError()];
  const api = { getPlayerProfile: async () => replies.shift() };
  // `CarromApi` is read as a getter, so the spy replaces the read rather than a call.
  jest.spyOn(ApiWrapper, 'CarromApi', 'get').mockReturnValue(api as unknown as typeof ApiWrapper.CarromApi);
  await store.dispatch(getPlayerProfile());
  await store.dispatch(getPlayerProfile());
  // The failure ends the loading but does not clear what the first fetch brought.
  expect(store.getState().carromPlayer).toMatchObject({ loading: false, profile: { loginid: 'asha' } });
});
