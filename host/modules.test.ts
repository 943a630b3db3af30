/*
 * Drives the simulated modules as the client does, and checks what comes back: events on a
 * channel, or the values given to a payment's callback. The tests share the one `host` that is
 * created on import.
 */
import { readFileSync } from 'node:fs';
import { host, simulatedModules } from './modules';

jest.mock('./serviceUrl', () => ({ serviceUrl: () => 'https://service.example' }));

const { CarromReactNativeBridge: carrom, ZudNativeCommunication: payments, subscribe } = simulatedModules;

test('loads the carrom game, ends it with any code, and fails while it loads when told to', async () => {
  jest.useFakeTimers();
  const events: string[] = [];
  const stop = subscribe('NativeToJSHandlerForCarrom', (text) => events.push(text));
  host.answer('launchCarrom', { ok: [403] });
  carrom.setLaunchData('{"ptype":"cash"}');
  // Fake time, so the delays of loading pass without a real wait.
  await jest.advanceTimersByTimeAsync(5000);
  expect(events).toEqual(['{"unityLoaded":true}']);
  carrom.launchCarrom();
  // Advancing by 0 still lets pending promises settle, so the event is in before the next step.
  await jest.advanceTimersByTimeAsync(0);
  host.refuse('setLaunchData', 404);
  carrom.setLaunchData('{"ptype":"cash"}');
  await jest.advanceTimersByTimeAsync(0);
  expect(events.slice(1)).toEqual(['{"exitCode":403}', '{"exitCode":404}']);
  stop();
});

test('tells of a payment that the bank has declined', async () => {
  const answer = await new Promise((resolve) => {
    payments.initiatePayment('{"amount":200,"outcome":"declined"}', 'upi', 'bank', (...values) =>
      resolve(values),
    );
  });
  expect(answer).toEqual([false, '', 'Your bank has declined the payment', '{}']);
});

test('a payment without an answer is one that the page tries again under the same name', async () => {
  const asked = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('offline'));
  const [, , message] = await new Promise<unknown[]>((resolve) => {
    payments.initiatePayment('{"amount":200,"attempt":"first"}', 'upi', 'bank', (...values) =>
      resolve(values),
    );
  });
  // The amount goes out as text, whether it was given as a number or not.
  expect(JSON.parse(asked.mock.calls[0]?.[1]?.body as string)).toEqual({ amount: '200', attempt: 'first' });
  // The page keeps its own copy of this message, so a change of wording in one place alone fails
  // here. The path is relative to the folder that jest runs in.
  expect(readFileSync('service/pages/assets/page.js', 'utf8')).toContain(`UNCLEAR = '${message}'`);
  asked.mockRestore();
});
