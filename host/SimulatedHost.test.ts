import { SimulatedHost } from './SimulatedHost';

const told = () => {
  const host = new SimulatedHost({ GET_LAT_LONG: { ok: ['{"pinCode":"560001"}'] } });
  const ask = (name: string) =>
    new Promise((resolve) => {
      void host.request(
        name,
        null,
        (...values) => resolve({ values }),
        (error) => resolve({ error }),
      );
    });
  return { host, ask };
};

test('answers as usual until it is told otherwise', async () => {
  const { host, ask } = told();
  expect(await ask('GET_LAT_LONG')).toEqual({ values: ['{"pinCode":"560001"}'] });
  expect(await ask('VENDOR_JOURNEY_ACK')).toEqual({ values: [] });
  host.answer('GET_LAT_LONG', { ok: ['{broken'] });
  expect(await ask('GET_LAT_LONG')).toEqual({ values: ['{broken'] });
  host.refuse('GET_LAT_LONG', 'denied');
  expect(await ask('GET_LAT_LONG')).toEqual({ error: 'denied' });
  expect(host.requests.map(({ name }) => name)).toContain('VENDOR_JOURNEY_ACK');
  host.answer('carromConfig', async () => {
    throw new TypeError('Failed to fetch');
  });
  expect(await ask('carromConfig')).toEqual({ error: 'TypeError: Failed to fetch' });
});

test('answers late, or never', async () => {
  jest.useFakeTimers();
  const { host, ask } = told();
  const answered = jest.fn();
  host.delay('GET_LAT_LONG', 5000);
  host.answer('PERMISSION', 'silence');
  void ask('PERMISSION').then(answered);
  void ask('GET_LAT_LONG').then(answered);
  await jest.advanceTimersByTimeAsync(4999);
  expect(answered).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(answered.mock.calls).toEqual([[{ values: ['{"pinCode":"560001"}'] }]]);
});

test('delivers events as JSON text in JSON, until nobody listens', () => {
  const { host } = told();
  const heard = jest.fn();
  const stop = host.subscribe('NativeToJSHandler', heard);
  host.deliver('NOTIFIER_CONNECT', true);
  stop();
  host.deliver('NOTIFIER_CONNECT', true);
  expect(heard.mock.calls).toEqual([['{"key":"NOTIFIER_CONNECT","payload":"true"}']]);
});
