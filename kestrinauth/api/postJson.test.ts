import axios, { CanceledError } from 'axios';
import { RequestFailure } from './LoginReply';
import { postJson } from './postJson';

jest.mock('../native/phone', () => jest.requireActual('../testing/androidPhone'));

test('a service that never answers counts as a lost reply', async () => {
  jest.useFakeTimers();
  const { adapter } = axios.defaults;
  axios.defaults.adapter = ({ signal }) =>
    new Promise((_resolve, reject) =>
      signal?.addEventListener?.('abort', () => reject(new CanceledError('canceled'))),
    );
  const failure = postJson('https://play.test/slow', {}, {}).catch((error) => error);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await failure).toBeInstanceOf(RequestFailure);
  expect(await failure).toMatchObject({ status: undefined, reply: undefined });
  axios.defaults.adapter = adapter;
  jest.useRealTimers();
});
