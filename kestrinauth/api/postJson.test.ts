/*
 * Checks how `postJson` sorts outcomes into replies and `RequestFailure`s. A fake takes the place
 * of axios's default adapter, so nothing goes over the network. That default is shared by all
 * tests here, hence each one puts the old adapter back after its call.
 */
import axios, { AxiosError, CanceledError } from 'axios';
import { RequestFailure } from './LoginReply';
import { postJson } from './postJson';

jest.mock('../native/phone', () => jest.requireActual('../testing/androidPhone'));

// The last column says whether the call must reject. Both pages come with status 200; only the
// downtime header makes the second one count as a reply.
test.each([
  ['the page of a hotel', '<html>Welcome to our WLAN</html>', {}, true],
  ['the page of a service that is down', '<html>Back at nine</html>', { downtime: 'true' }, false],
  ['a record', { success: true }, {}, false],
])('%s with a good status', async (_case, data, headers, isLost) => {
  const { adapter } = axios.defaults;
  axios.defaults.adapter = async (config) => ({ data, headers, config, status: 200, statusText: 'OK' });
  const answer = await postJson('https://play.test/any', {}, {}).catch((error) => error);
  axios.defaults.adapter = adapter;
  expect(answer instanceof RequestFailure).toBe(isLost);
});

test('a refusal reads the same in both spellings', async () => {
  const { adapter } = axios.defaults;
  axios.defaults.adapter = async (config) => {
    const data = { errorCode: 12, errorMessage: 'Too many tries' };
    const response = { data, headers: {}, config, status: 429, statusText: '' };
    // A custom adapter has to reject by itself on a bad status. The response is the fifth
    // argument, from which `postJson` reads the refusal.
    throw new AxiosError('Request failed', 'ERR_BAD_REQUEST', config, null, response);
  };
  const failure = await postJson('https://play.test/any', {}, {}).catch((error) => error);
  axios.defaults.adapter = adapter;
  expect(failure.reply.data).toMatchObject({ ErrorCode: 12, ErrorMessage: 'Too many tries' });
});

test('a service that never answers counts as a lost reply', async () => {
  // Must come before the call, because `postJson` starts its timer at once.
  jest.useFakeTimers();
  const { adapter } = axios.defaults;
  // Settles only when the signal is aborted, so the test would hang if the time limit went
  // missing.
  axios.defaults.adapter = ({ signal }) =>
    new Promise((_resolve, reject) =>
      signal?.addEventListener?.('abort', () => reject(new CanceledError('canceled'))),
    );
  const failure = postJson('https://play.test/slow', {}, {}).catch((error) => error);
  // Well past the limit of 30 seconds. The async variant also lets promise callbacks run between
  // timers.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await failure).toBeInstanceOf(RequestFailure);
  expect(await failure).toMatchObject({ status: undefined, reply: undefined });
  axios.defaults.adapter = adapter;
  jest.useRealTimers();
});
