/*
 * Checks what a press for adding cash leads to: which page opens, with which parameters, and how
 * often the permission is asked for. The helper setUp renders the hook on a fresh store, with the
 * wallet experiment on or off, and returns the press function. The native request is a mock, and
 * pushes are recorded without navigating.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { NavigationService, setKnownRoutes } from '@/shell/services/navigation/NavigationService';
import { useAddCash } from './useAddCash';

/**
 * Jest hoists the jest.mock calls above the imports and this line, so requireMock already gets the
 * object from the factory.
 */
const platform = jest.requireMock('@/core/platformName');
jest.mock('@/core/platformName', () => ({ isAndroid: jest.fn(), isIOS: () => false }));
const { hostRequest } = jest.requireMock('@/shell/services/native/hostRequest');
jest.mock('@/shell/services/native/hostRequest', () => ({ hostRequest: jest.fn() }));
const push = jest.spyOn(NavigationService, 'push').mockImplementation(() => {});

const callback = () => {};

function setUp({
  hasWallet = false,
  ...props
}: Parameters<typeof useAddCash>[0] & { hasWallet?: boolean } = {}) {
  const store = createAppStore();
  const promocash_exp = { data: { showNewWalletPage: hasWallet } };
  const { root } = store.getState();
  // From here on getState returns this fixed snapshot, whatever is dispatched later.
  jest.spyOn(store, 'getState').mockReturnValue({
    ...store.getState(),
    root: { ...root, experimentData: { promocash_exp } },
  });
  return renderHook(() => useAddCash(props), withStore(store)).result.current;
}

beforeEach(() => {
  // Clears the recorded calls only; the empty implementation of push stays in place.
  jest.clearAllMocks();
  setKnownRoutes(['PexoContainer', 'PromoCashExpiry']);
  platform.isAndroid.mockReturnValue(true);
  hostRequest.mockResolvedValue({ ok: true, values: [] });
});

const page = { comingFromAddCash: true, appUrl: 'pexoAddCash' };

test('two presses ask for the permission once and open one page', async () => {
  const press = setUp({ callback });
  // The second press comes while the question of the first is still open.
  await act(async () => void (await Promise.all([press(), press()])));
  expect(hostRequest).toHaveBeenCalledTimes(1);
  expect(push.mock.calls).toEqual([['PexoContainer', { ...page, joinCallbackForAddCash: callback }]]);
});

test('a refused permission leaves the user where they are, and the next press asks again', async () => {
  // Holds for one request; the second press gets the granted answer from beforeEach.
  hostRequest.mockResolvedValueOnce({ ok: false });
  const press = setUp();
  await press();
  expect(push).not.toHaveBeenCalled();
  await press();
  expect(push).toHaveBeenCalledTimes(1);
});

test('the wallet takes the place of the page, except where cash is missing for something', async () => {
  await setUp({ hasWallet: true })();
  await setUp({ hasWallet: true, callback })();
  expect(push.mock.calls.map(([route]) => route)).toEqual(['PromoCashExpiry', 'PexoContainer']);
});

test('a phone that never answers holds up no later press, and late answers open nothing elsewhere', async () => {
  jest.useFakeTimers();
  const screen = jest.spyOn(NavigationService, 'frontKey');
  const press = setUp();
  // This promise never settles, so it is the 2000 ms passing below that let the next press ask
  // anew.
  hostRequest.mockReturnValueOnce(new Promise(() => {}));
  void press();
  jest.advanceTimersByTime(2000);
  // Set after the first press, so both keys belong to the second one: the front screen differs
  // before and after its question, hence two requests and no push.
  screen.mockReturnValueOnce('Contests-1').mockReturnValueOnce('CreateTeam-1');
  await press();
  expect([hostRequest.mock.calls.length, push.mock.calls.length]).toEqual([2, 0]);
  await press();
  expect(push).toHaveBeenCalledTimes(1);
  screen.mockRestore();
  jest.useRealTimers();
});
