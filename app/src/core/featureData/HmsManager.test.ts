/*
 * Checks `HmsManager` with a mocked service and a real store: first how the data is fetched,
 * shared and asked for again, then how a hint's counter is raised. The manager keeps its store and
 * its running request at module level, so each test starts it on a new store and stops it
 * afterwards.
 */
import { getAllHMSData } from '@/core/actions/hmsActions';
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { HmsManager } from './HmsManager';

const api = { getAllHMSData: jest.fn(), updateHMSData: jest.fn(), setHMSattribute: jest.fn() };
/** The service calls the counters `configData`. */
const complete = { attributes: {}, configData: { vip: { tip: { count: 2, maxcount: 3 } } } };

let store = createAppStore();
const data = () => store.getState().allHMSData;

beforeEach(() => {
  // Also drops replies that an earlier test queued but didn't use.
  jest.resetAllMocks();
  playApi(api);
  // Must come before `start`, which keeps the store it is given; `data` reads this same variable.
  store = createAppStore();
  HmsManager.start(store);
});
afterEach(() => HmsManager.stop());

test('calls during a request share it, and the data is fetched once', async () => {
  api.getAllHMSData.mockResolvedValue({ success: true, payload: complete });
  const [first, second, third] = [jest.fn(), jest.fn(), jest.fn()];
  // The first call runs up to its `await` before the second begins, so the second finds a request
  // under way and returns without its callback. The third finds the data in the store and succeeds
  // without asking.
  await Promise.all([HmsManager.getAllHMSData(first), HmsManager.getAllHMSData(second)]);
  await HmsManager.getAllHMSData(third);
  expect([first, second, third].map((each) => each.mock.calls.length)).toEqual([1, 0, 1]);
  expect(api.getAllHMSData).toHaveBeenCalledTimes(1);
  expect(data().featureData).toEqual(complete.configData);
});

test('an incomplete record counts as empty, a refusal and an error as failures; each is asked again', async () => {
  const [onSuccess, onFailure] = [jest.fn(), jest.fn()];
  // Without `configData` the manager stores an empty record and still reports success.
  // `featureData` stays undefined, so the next call asks the service again.
  api.getAllHMSData.mockResolvedValueOnce({ success: true, payload: { attributes: {} } });
  await HmsManager.getAllHMSData(onSuccess, onFailure);
  expect([onSuccess.mock.calls.length, data().featureData]).toEqual([1, undefined]);

  const error = new Error('broken');
  // The two calls below use up these replies in order: first the refusal, then the error.
  api.getAllHMSData.mockResolvedValueOnce({ success: false }).mockRejectedValueOnce(error);
  await HmsManager.getAllHMSData(onSuccess, onFailure);
  await HmsManager.getAllHMSData(onSuccess, onFailure);
  expect(onFailure.mock.calls).toEqual([
    [{ errorMsg: "HMS ERROR: Couldn't fetch data, please try again later" }],
    [{ errorMsg: 'HMS ERROR: Exception Occurred', errorDescription: error }],
  ]);
});

// Each row gives the counter, `allowOneOver` and the count written, or null for a refusal. A count
// equal to the limit passes only with `allowOneOver`: 3 of 3 becomes 4, and 4 of 3 is refused
// either way.
test.each([
  [{ count: 2, maxcount: 3 }, false, 3],
  [{ count: 3, maxcount: 3 }, true, 4],
  [{ count: 3, maxcount: 3 }, false, null],
  [{ count: 4, maxcount: 3 }, true, null],
  [undefined, true, null],
])('a hint counted %j, one over: %s, is counted on to %s', (counter, allowOneOver, written) => {
  const vip = counter ? { tip: { ...counter } } : {};
  store.dispatch(getAllHMSData({ attributes: {}, configData: { vip } }));
  const seen: unknown[] = [];
  // Notes the stored count at the moment of the callback, which shows that the store changes
  // before the caller hears of it.
  const see = (answer: string) => () => seen.push(answer, data().featureData?.vip?.tip?.count);
  HmsManager.checkCountAndUpdateFeatureData(data(), 'vip', 'tip', allowOneOver, see('yes'), see('no'));
  expect(seen).toEqual(written ? ['yes', written] : ['no', counter?.count]);
  expect(api.updateHMSData.mock.calls).toEqual(written ? [['vip', { tip: { count: written } }]] : []);
});
