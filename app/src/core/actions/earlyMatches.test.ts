/*
 * Checks when the matches asked for ahead of the login may be used, and when the service must be
 * asked again. The replies are handed out in order, so the text that comes back tells which
 * request it belongs to: the setup uses up "early", and the next request gets "fresh".
 */
import { keyValueStore } from '@kestrinauth/storage/keyValueStore';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { AsyncKeys } from '@/core/constants/AsyncKeys';
import { askMatchesEarly, dropEarlyMatches, takeInitialMatches } from './earlyMatches';

let replies: unknown[] = [];

beforeEach(async () => {
  // The clock starts at 0 and stands still, so the early request is stamped 0.
  jest.useFakeTimers({ now: 0 });
  playApi({ getInitialMatches: async () => replies.shift() });
  replies = ['early', 'fresh', 'later'];
  await keyValueStore.setItem(AsyncKeys.USER_ID, '5');
  await askMatchesEarly();
});
afterEach(() => jest.useRealTimers());

test('the answer that was asked for at the start serves once', async () => {
  expect(await takeInitialMatches(5)).toBe('early');
  expect(await takeInitialMatches(5)).toBe('fresh');
});

// Each row spoils one condition. In the last one the clock reaches exactly 15000, and since the
// age must be below that limit, the early answer has just expired.
test.each([
  ['another user', () => {}, 6],
  ['a renewed session', dropEarlyMatches, 5],
  ['a login that took its time', () => void jest.setSystemTime(15_000), 5],
])('%s asks anew', async (_name, happen, userId) => {
  happen();
  expect(await takeInitialMatches(userId)).toBe('fresh');
});

test('an early failure is nobody’s', async () => {
  dropEarlyMatches();
  replies = [apiError(401, 'No session'), 'fresh'];
  // The error takes the first reply, so only a second request can bring "fresh".
  await askMatchesEarly();
  expect(await takeInitialMatches(5)).toBe('fresh');
});
