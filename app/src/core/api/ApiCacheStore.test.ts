/*
 * Runs the cache helper and its store against `AsyncStorage`. One store serves all the tests, so
 * the storage is cleared before each.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { ApiCacheHelper } from './ApiCacheHelper';
import { ApiCacheStore } from './ApiCacheStore';

const HOUR = 3_600_000;
/**
 * Only fills the type: the helper calls neither function.
 */
const rule = { getKey: () => '', validate: () => true };
const helper = new ApiCacheHelper([{ ...rule, api: 'daily', timeDelta: 24 }], new ApiCacheStore());
const read = (path: string, key: string) => helper.getDataFromCache(path, key, null);

beforeEach(() => AsyncStorage.clear());
afterEach(() => jest.restoreAllMocks());

test('writes that overlap are all kept', async () => {
  // Each write stores the whole JSON text again. Without the store's queue, the last one could
  // wipe out the entries of the others.
  await Promise.all([
    helper.updateCache('one', 'a', { n: 1 }),
    helper.updateCache('two', 'a', { n: 2 }),
    helper.updateCache('one', 'b', { n: 3 }),
  ]);
  expect(await read('one', 'a')).toMatchObject({ n: 1 });
  expect(await read('two', 'a')).toMatchObject({ n: 2 });
  expect(await read('one', 'b')).toMatchObject({ n: 3 });
});

test('a write drops what is too old, of its own path only', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  await helper.updateCache('daily', 'old', { n: 1 });
  await helper.updateCache('other', 'old', { n: 2 });
  now.mockReturnValue(HOUR);
  await helper.updateCache('daily', 'younger', { n: 3 });
  // The first reply is 24 hours old now but still readable, because age counts only on a write.
  // The next write drops it, as 24 < 24 is false; the reply from hour 1 is 23 hours old and stays.
  now.mockReturnValue(24 * HOUR);
  expect(await read('daily', 'old')).toMatchObject({ n: 1 });
  await helper.updateCache('daily', 'new', { n: 4 });
  expect(await read('daily', 'old')).toBeNull();
  expect(await read('daily', 'younger')).toMatchObject({ n: 3 });
  expect(await read('other', 'old')).toMatchObject({ n: 2 });
});

test('a damaged cache reads as empty and is replaced by the next write', async () => {
  // Cut-off JSON makes `JSON.parse` throw.
  await AsyncStorage.setItem('cacheApi', '{"one":');
  expect(await read('one', 'a')).toBeNull();
  await helper.updateCache('one', 'a', { n: 1 });
  expect(await read('one', 'a')).toMatchObject({ n: 1 });
});

test('one reply can be deleted, or all', async () => {
  await helper.updateCache('one', 'a', { n: 1 });
  await helper.updateCache('one', 'b', { n: 2 });
  await helper.deleteFromCache('one', 'a', true);
  expect(await read('one', 'a')).toBeNull();
  expect(await read('one', 'b')).toMatchObject({ n: 2 });
  // The path given here has no entry, yet the reply under the other path goes too.
  await helper.deleteFromCache('two', 'a', false);
  expect(await read('one', 'b')).toBeNull();
});
