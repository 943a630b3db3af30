/*
 * Spies on the console to check which modules print and from which level. 'EDS' is a printed name
 * and no key, and 'constructor' would be found on a plain object, so both must stay silent.
 */
import { LOG_MODULES, Logger } from './logger';

test('a module prints from its threshold on, under its name', () => {
  const print = jest.spyOn(console, 'log').mockImplementation(() => {});
  const callAll = (name: string) => {
    const { trace, log, warn, error } = Logger(name);
    for (const call of [trace, log, warn, error]) call(name, 1);
  };
  for (const silent of [
    'WEBSOCKET',
    'TAXONOMY',
    'CONTEST_DETAIL',
    'EDS',
    LOG_MODULES.NOTIFIER,
    'constructor',
  ]) {
    callAll(silent);
  }
  expect(print).not.toHaveBeenCalled();
  callAll(LOG_MODULES.HOME);
  expect(print.mock.calls).toEqual(Array(3).fill(['HOME >>> ', 'HOME', 1]));
  print.mockRestore();
});
