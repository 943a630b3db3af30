/*
 * Drives the real handlers through callbacks that the mocks of the bridge and of the script errors
 * capture, so the test raises errors and crashes by hand. What reaches `fetch` shows the reports,
 * `mockTrace` the log and `mockRestart` the restart. Reports count only once `startCrashReports`
 * has run.
 */
import { URL_NOT_FOUND_IN_CONFIG_EXCEPTION } from '@/core/urls/UrlRegistry';
import { startCrashReports } from './crashReports';
import { setUpExceptionHandlers } from './exceptionHandlers';

const mockTrace = jest.fn();
const mockRestart = jest.fn();
let mockRaise: (error: unknown, isFatal: boolean) => void;
let mockCrash: () => void;

jest.mock('@/core/constants/flavour', () => ({ isPlaystoreBuild: false }));
jest.mock('@/core/logger', () => ({ LOG_MODULES: {}, Logger: () => ({ trace: mockTrace }) }));
jest.mock('./native/hostModules', () => ({
  hostModules: {
    subscribe: (_channel: string, handler: () => void) => {
      mockCrash = handler;
      return () => {};
    },
  },
}));
jest.mock('./scriptErrors', () => ({
  onScriptError: (handler: typeof mockRaise) => {
    mockRaise = handler;
    return () => {};
  },
  // The wrapper looks `mockRestart` up at call time; Jest hoists the factory above the imports,
  // where the constant has no value yet.
  restartApp: () => mockRestart(),
}));

test('a script error is reported and the client stays; a native crash restarts it', () => {
  jest.spyOn(Math, 'random').mockReturnValue(0);
  const fetch = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
  const reports = () =>
    fetch.mock.calls.map(([url, request]) => [url, JSON.parse(String(request?.body)).message]);
  setUpExceptionHandlers();
  // Raised too early on purpose: the first entry of `reports()` must be the later URL error.
  mockRaise(new Error('before the reports are set up'), true);
  startCrashReports({ zkData: { sentryConfigs: { url: 'https://key@crash.example/7' } } });

  mockRaise(new Error(`${URL_NOT_FOUND_IN_CONFIG_EXCEPTION}: ws`), true);
  mockRaise('a text', false);
  mockRaise(undefined, false);
  // `undefined` must not throw either, but its report, the third, is left open here.
  expect(reports().slice(0, 2)).toEqual([
    ['https://crash.example/7', `${URL_NOT_FOUND_IN_CONFIG_EXCEPTION}: ws`],
    ['https://crash.example/7', 'a text'],
  ]);
  expect(mockTrace.mock.calls).toEqual([['ZOOKEEPER>>>', 'INVALID URL CONFIGURATION SENT']]);
  expect(mockRestart).not.toHaveBeenCalled();
  mockCrash();
  expect(mockRestart).toHaveBeenCalledTimes(1);
});
