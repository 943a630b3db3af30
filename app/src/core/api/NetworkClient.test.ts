/** @jest-environment node */
import { ApiCacheHelper } from './ApiCacheHelper';
import { ApiCacheStore } from './ApiCacheStore';
import { API_ERROR_TEXTS } from './ApiError';
import { NetworkClient } from './NetworkClient';
import { matchOperations } from './operations/matches';
import { phoneSettings } from './testing/phoneSettings';
import { loseReply, startTestServer } from './testing/testServer';

const { NETOWRK, UNKNOWN } = API_ERROR_TEXTS;
const UNCLEAR = 'Something went wrong. Our team is looking into it.';

/**
 * Without a cache rule a failure carries its code and text in both spellings, and `toEqual` fails
 * if either pair is missing.
 */
const failure = (code: number | string, message: string) => ({
  errorCode: code,
  errorMessage: message,
  ErrorCode: code,
  ErrorMessage: message,
});

/**
 * One server serves the whole run. Each `answerWith` or `answerJson` sets the behaviour for the
 * requests that follow, so a test has to choose its answer before it calls the client.
 */
let service: Awaited<ReturnType<typeof startTestServer>>;
let client: NetworkClient;

beforeAll(async () => {
  service = await startTestServer();
  client = new NetworkClient(phoneSettings(service.url));
});
afterAll(() => service.stop());

// The HTTP status alone decides nothing. A 200 fails when its body holds a code other than 0 or
// can't be read as JSON, and a 500 gives way to the code in its body: `ErrorCode` 7 is reported as
// 7, while a 404 with a page of HTML stays 404.
test.each([
  ['a success', 200, '{"a":1}', { a: 1 }],
  ['a code of 0', 200, '{"errorCode":0}', { errorCode: 0 }],
  ['an empty success', 200, '', {}],
  ['a business failure', 200, '{"errorCode":102,"errorMessage":"Low"}', failure(102, 'Low')],
  ['the capitalised spelling', 200, '{"ErrorCode":7,"ErrorMessage":"No"}', failure(7, 'No')],
  ['a failure without a text', 200, '{"errorCode":5}', failure(5, UNCLEAR)],
  ['a failure with an empty text', 200, '{"errorCode":5,"errorMessage":""}', failure(5, UNCLEAR)],
  ['a refusal with a code', 500, '{"ErrorCode":7,"ErrorMessage":"No"}', failure(7, 'No')],
  ['a refusal without a code', 404, '<html>', failure(404, UNKNOWN)],
  ["a public network's login page", 200, '<html>Sign in</html>', failure(9999, UNCLEAR)],
  ['half a JSON text', 200, '{"contests":[{"conte', failure(9999, UNCLEAR)],
])('%s becomes a value', async (_name, status, text, expected) => {
  service.answerWith((response) => response.writeHead(status).end(text));
  expect(await client.request('any')).toEqual(expected);
});

// 401 counts whether it comes as a code inside a 200 or as the HTTP status of an empty answer. 410
// is an ordinary failure and must leave the session alone.
test.each([
  [200, '{"errorCode":401,"errorMessage":"Please log in again"}', 1],
  [401, '', 1],
  [200, '{"errorCode":410}', 0],
])('a session that has ended is noticed: %s %s', async (status, text, times) => {
  const sessionEnded = jest.fn();
  service.answerWith((response) => response.writeHead(status).end(text));
  const watchSession = () => sessionEnded;
  await new NetworkClient(phoneSettings(service.url, { watchSession })).request('any');
  expect(sessionEnded).toHaveBeenCalledTimes(times);
});

test('a connection that breaks or is refused is a network error', async () => {
  service.answerWith((response) => {
    // Promises 100 bytes and sends five. The short pause lets the headers and the beginning arrive
    // first, so the break falls in the middle of a body that has a status of 200.
    response.writeHead(200, { 'content-length': 100 }).write('{"a":');
    setTimeout(() => response.destroy(), 10);
  });
  expect(await client.request('any')).toMatchObject({ errorCode: 9999 });
  const offline = new NetworkClient(phoneSettings('http://127.0.0.1:1/'));
  expect(await offline.request('any')).toEqual(failure(9999, NETOWRK));
});

test('only the retrying client asks again, and gives up after three repeats', async () => {
  service.answerWith(loseReply);
  expect(await client.request('read', {}, true)).toEqual(failure(9999, NETOWRK));
  // The first request and three repeats.
  expect(service.received).toHaveLength(4);
  // The count has to start anew with `answerWith`. The first two requests then get a 503 and the
  // third succeeds; with the four earlier ones still listed, the first would succeed and no repeat
  // would be tested.
  service.answerWith((response) =>
    response.writeHead(service.received.length < 3 ? 503 : 200).end('{"a":1}'),
  );
  expect(await client.request('read', {}, true)).toEqual({ a: 1 });
  service.answerWith(loseReply);
  await client.request('join', {});
  expect(service.received).toHaveLength(1);
});

test('requests leave in the order in which they were made, repeated ones or not', async () => {
  service.answerJson({});
  // Alternates between the two clients, so a client that took longer over its interceptors would
  // let the other's requests overtake its own.
  await Promise.all([true, false, true, false].map((retries, n) => client.request(`${n}`, {}, retries)));
  expect(service.received.map(({ url }) => url)).toEqual(['/0', '/1', '/2', '/3']);
});

test('a request that outlasts its time limit says so and is not repeated', async () => {
  // Never answers, so the limit of 50 milliseconds is what ends the request. It goes through the
  // retrying client on purpose: a timeout must not count as a lost connection worth repeating.
  service.answerWith(() => {});
  const reply = await client.request('any', {}, true, true, null, { timeout: 50 });
  expect(reply).toEqual(failure('ETIMEDOUT', NETOWRK));
  expect(service.received).toHaveLength(1);
});

// Under a cache rule a request that throws resolves with `errorCode` alone, so a caller that tests
// `ErrorCode` would take the failure for a success.
test('no reply is cached whose callers test the capitalised code', () => {
  const { getInitialMatches, getMatches, getMyMatches, getMatchesByPeerMatch, getMatchSquad } =
    matchOperations;
  const { cacheHelper } = phoneSettings(service.url);
  for (const { path } of [
    getInitialMatches,
    getMatches,
    getMyMatches,
    getMatchesByPeerMatch,
    getMatchSquad,
  ]) {
    expect(cacheHelper.getApiConfigObject(path)).toBeUndefined();
  }
});

describe('with a cache rule', () => {
  const rule = {
    api: 'rules',
    getKey: ({ id }: Record<string, unknown>) => String(id),
    validate: ({ texts }: Record<string, unknown>) => Array.isArray(texts),
  };
  let cached: NetworkClient;

  // A new store for each test keeps replies stored by one from standing in for failures in
  // another.
  beforeEach(() => {
    const cacheHelper = new ApiCacheHelper([rule], new ApiCacheStore());
    cached = new NetworkClient(phoneSettings(service.url, { cacheHelper }));
  });

  test('the last valid reply stands in for a failed or invalid one of the same key', async () => {
    service.answerJson({ texts: ['one'] });
    await cached.request('rules', { id: 1 });
    service.answerJson({}, 500);
    const standIn = { texts: ['one'], timeStamp: expect.any(Number) };
    expect(await cached.request('rules', { id: 1 })).toEqual(standIn);
    expect(await cached.request('rules', { id: 2 })).toEqual({ errorCode: 500, errorMessage: UNKNOWN });
    // A 200 whose `texts` is no array fails `validate`, so it neither reaches the caller nor
    // overwrites the good copy.
    service.answerJson({ texts: 'none' });
    expect(await cached.request('rules', { id: 1 })).toEqual(standIn);
    expect(await cached.request('rules', { id: 2 })).toEqual(failure(9999, UNCLEAR));
    service.answerJson({ errorCode: 5, errorMessage: 'No' });
    expect(await cached.request('rules', { id: 2 })).toEqual(failure(5, 'No'));
    // The slash makes it another path, so no rule applies and the failure comes through although a
    // copy for id 1 is stored.
    expect(await cached.request('/rules', { id: 1 })).toEqual(failure(5, 'No'));
  });
});
