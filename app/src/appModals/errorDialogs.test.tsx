import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { closeGenericError, showGenericError, showLocationError } from '@/core/actions/errorActions';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import { createAppStore } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { withStore } from '@/core/store/testing/withStore';
import { NativeCommunication } from '@/shell/services/native/NativeCommunication';
import { GenericError } from '@/ui/dialogs/GenericError';
import { LocationError } from '@/ui/dialogs/LocationError';
import { TopToastHost } from '@/ui/toast/TopToastHost';
import { AppModalHost } from './ModalHost';

// Jest can't import while it runs: here the views are there from the start.
jest.mock('./modalViews', () => {
  const { UIModal } = jest.requireActual('@/ui/dialogs/UIModal');
  const { LumbrelConfirmModal } = jest.requireActual('@/ui/dialogs/LumbrelConfirmModal');
  return { modalViews: { 2: UIModal, 16: LumbrelConfirmModal } };
});

jest.mock('@/shell/services/native/NativeCommunication', () => ({
  NativeCommunication: { openSettings: jest.fn() },
}));

jest.mock('@/shell/services/analytics/Taxonomy', () => ({
  Taxonomy: { queue: jest.fn() },
  TaxonomyEvents: { LOCATION_ERROR: {} },
}));

const failure = 'Something went wrong. Our team is looking into it.';
const gps = 'Your GPS seem to be disabled. Please turn on your GPS and try again.';

function setUp() {
  const store = createAppStore();
  render(
    <>
      <GenericError />
      <LocationError />
      <AppModalHost />
      <TopToastHost />
    </>,
    withStore(store),
  );
  return {
    store,
    error: () => store.getState().error,
    raise: (...error: Parameters<typeof showGenericError>) =>
      act(async () => void store.dispatch(showGenericError(...error))),
    close: () => act(async () => void store.dispatch(closeGenericError())),
    raiseLocation: (message: string, code: number) =>
      act(async () => void store.dispatch(showLocationError(message, code))),
  };
}

const press = (testId: string) => act(async () => void fireEvent.press(screen.getByTestId(testId)));

test('an error is a toast only when its type says so, and is over when the toast closes', async () => {
  jest.useFakeTimers();
  const { raise, error } = setUp();
  await raise(failure, 'TOAST');
  screen.getByTestId('top-toast');
  expect(screen.queryByText('Error Message')).toBeNull();
  await act(async () => void jest.advanceTimersByTime(1990));
  expect(error().showGenericError).toBe(true);
  await act(async () => void jest.advanceTimersByTime(20));
  expect(error().showGenericError).toBe(false);
  jest.useRealTimers();
});

test('an error that others close takes its dialog along', async () => {
  const { raise, close } = setUp();
  await raise(failure);
  screen.getByText('Error Message');
  await close();
  expect(screen.queryByText('Error Message')).toBeNull();
});

test.each([
  ['cancel', true],
  ['close', true],
  ['confirm', false],
])('"%s" takes the error dialog down; the error stays set: %s', async (button, isStillSet) => {
  const { raise, error } = setUp();
  await raise(failure);
  screen.getByText('Error Message');
  await press(button);
  expect(screen.queryByText('Error Message')).toBeNull();
  expect(error().showGenericError).toBe(isStillSet);
});

test('the GPS message has its one button in the body', async () => {
  const { raise, error } = setUp();
  await raise(gps);
  expect(screen.queryByTestId('confirm')).toBeNull();
  expect(screen.queryByTestId('cancel')).toBeNull();
  await press('cta-OK');
  expect(error().showGenericError).toBe(false);
  expect(screen.queryByText(gps)).toBeNull();
});

test('the way to the settings keeps the error code, though closing clears it', async () => {
  const { raiseLocation, error } = setUp();
  expect(screen.queryByText('Provide Location Access')).toBeNull();
  await raiseLocation('Where are you?', 4012);
  screen.getByText('Provide Location Access');
  await press('cta-Go To Settings');
  expect(NativeCommunication.openSettings).toHaveBeenCalledWith(4012);
  expect(error().showLocationError).toBe(false);
  expect(screen.queryByText('Provide Location Access')).toBeNull();

  await raiseLocation('Where are you?', 4012);
  await press('close');
  expect(error().showLocationError).toBe(false);
});

test('a question for the location that found another dialog up does not come back with the next error', async () => {
  const { store, raise, raiseLocation } = setUp();
  const other = { modalType: ModalTypes.UIModal, priority: ModalPriority.HIGH } as const;
  await act(async () => {
    store.dispatch(showModalWithQueue({ ...other, viewProps: { modalData: { header: 'Add Cash' } } }));
  });
  await raiseLocation('Where are you?', 4012);
  screen.getByText('Add Cash');
  jest.useFakeTimers();
  await act(async () => void store.dispatch(removeModalFromQueue(ModalTypes.UIModal)));
  await raise(failure, 'TOAST');
  expect(screen.queryByText('Provide Location Access')).toBeNull();
  await act(async () => void jest.runAllTimers());
  jest.useRealTimers();
});
