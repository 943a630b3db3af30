/*
 * Runs the whole add-cash flow against a stubbed service, platform and native host, without
 * drawing a screen. The helper ask plays one reply through a fresh store and gathers the outcome
 * from two places: the events that were emitted, and the errors and dialogs left in the store. The
 * tests then compare that summary for allowed, refused and failed replies.
 */
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import { createAppStore } from '@/core/store/appStore';
import { ZudNativeCommunication } from '@/shell/services/native/NativeCommunication';
import { startAddCash } from './startAddCash';

/**
 * Jest lifts the mock factories above the imports and lets them refer to outer variables whose
 * names begin with mock. The value is read on each call, so ask can switch platforms between runs.
 */
let mockIsIOS = false;
jest.mock('@/core/platformName', () => ({
  isIOS: () => mockIsIOS,
  isAndroid: () => !mockIsIOS,
  platformName: () => 'android',
}));
// By default the host answers at once, with its list as JSON text, so no timer is involved.
jest.mock('@/shell/services/native/NativeCommunication', () => ({
  ZudNativeCommunication: {
    createUpiPresenters: jest.fn(),
    getSDKSupportedApps: jest.fn((_: string, answer: (...values: unknown[]) => void) =>
      answer('["upi"]', true),
    ),
  },
}));

const { ADDCASHDATAFETCHED, NAVIGATETOADDCASH, ADDCASHCALLBACK, GO_TO_ADDRESS_FORM } = EventNames;

async function ask(getAddCashDetails: () => Promise<unknown>, isIOS = false) {
  mockIsIOS = isIOS;
  playApi({ getAddCashDetails });
  const emit = jest.spyOn(Events, 'emit');
  // Spying again on the same method returns the existing spy, so without this the calls of an
  // earlier run would be counted as well.
  emit.mockClear();
  const store = createAppStore();
  await startAddCash(store);
  const { error, appModals } = store.getState();
  return {
    events: emit.mock.calls.map(([name]) => name),
    data: emit.mock.calls.find(([name]) => name === NAVIGATETOADDCASH)?.[1],
    message: error.showGenericError ? error.errorMsg : undefined,
    location: error.showLocationError ? error.errorMsg : undefined,
    dialogs: appModals.modals.map(({ viewProps }) => (viewProps as { modalData: object }).modalData),
  };
}

test('an allowed user gets to the amounts, with the payment apps of this phone', async () => {
  const paymentModes = { path: 1, UPI_INTENT: [{ info: { gateway: 'bank' } }] };
  const reply = { isAuthorized: true, bonusDetails: [{}], paymentModes };
  const { events, data } = await ask(async () => reply);
  expect(events).toEqual([ADDCASHDATAFETCHED, NAVIGATETOADDCASH, ADDCASHCALLBACK]);
  expect(data).toMatchObject({ data: { ...reply, userInstalledAppsList: ['upi'], shouldShowNewUpi: true } });
  expect(ZudNativeCommunication.getSDKSupportedApps).toHaveBeenCalledWith('bank', expect.anything());
});

test('a host that does not name its payment apps holds nobody up', async () => {
  jest.useFakeTimers();
  // Replaces one call only: this host never calls back, and later tests get the answering one
  // again.
  jest.mocked(ZudNativeCommunication.getSDKSupportedApps).mockImplementationOnce(() => {});
  const paymentModes = { UPI_INTENT: [{ info: { gateway: 'bank' } }] };
  // Not awaited yet, because the flow can end only after the fake clock has moved; awaiting here
  // would hang.
  const asked = ask(async () => ({ isAuthorized: true, bonusDetails: [{}], paymentModes }));
  // Exactly the patience of askPaymentApps, after which the flow goes on with the empty list.
  await jest.advanceTimersByTimeAsync(4_000);
  expect((await asked).data).toMatchObject({ data: { userInstalledAppsList: [] } });
  jest.useRealTimers();
});

test.each([
  ['no offer', { isAuthorized: true, bonusDetails: [] }, 'Something went wrong. Please try again.'],
  ['a message', { authorizationCode: 2, authorizationMsg: 'Not today' }, 'Not today'],
  ['nothing', {}, 'UNKNOWN ERROR'],
  ['an unknown code', { authorizationCode: 7 }, undefined],
  ['a failure', apiError(500, 'Down'), 'Down'],
  ['a silent failure', apiError(1020, 'Quiet'), undefined],
  ['a refused location', apiError(409, 'Where?'), undefined],
])('%s opens nothing', async (_, reply, message) => {
  // An undefined message is compared too, so those rows check that no general error is shown. The
  // event list must match in full, which rules out NAVIGATETOADDCASH.
  expect(await ask(async () => reply)).toMatchObject({ events: [ADDCASHDATAFETCHED], message, dialogs: [] });
});

test('a refusal says why, or leads to the missing address', async () => {
  // Every call builds its own store, so the dialog of one refusal does not show up in the next.
  const refused = (authorizationCode: number) => ask(async () => ({ authorizationCode }));
  expect((await refused(1)).dialogs).toEqual([{ header: 'Sorry!' }]);
  expect((await refused(5)).dialogs).toEqual([{ header: 'Invalid Jurisdiction!' }]);
  expect((await refused(4)).events).toEqual([ADDCASHDATAFETCHED, GO_TO_ADDRESS_FORM]);
  // The service's errors come back as values, here on iOS with a location message; the rejected
  // promise in the next check takes the catch branch instead.
  expect((await ask(async () => apiError(410, 'Where?'), true)).location).toBe('Where?');
  expect((await ask(() => Promise.reject(new Error()))).message).toBe('UNKNOWN ERROR in Catch');
});
