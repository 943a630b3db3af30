/*
 * Dispatches a generic error and then a location error to one store, and checks which dialog is
 * left on screen. The location dialog must win whether or not the user has closed the first, so an
 * open error can't hold it back.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppModalHost } from '@/appModals/ModalHost';
import { showGenericError, showLocationError } from '@/core/actions/errorActions';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { GenericError } from '@/ui/dialogs/GenericError';
import { LocationError } from '@/ui/dialogs/LocationError';

// Jest can't import while it runs: here the view is there from the start.
jest.mock('@/appModals/modalViews', () => ({
  modalViews: { 2: jest.requireActual('@/ui/dialogs/UIModal').UIModal },
}));

beforeEach(() => jest.useFakeTimers());

test.each([true, false])(
  'the way to the settings is offered after an error, closed or not: %s',
  async (isClosed) => {
    const store = createAppStore();
    const overlays = (
      <>
        <GenericError />
        <LocationError />
        <AppModalHost />
      </>
    );
    render(overlays, withStore(store));
    // The async act lets the queue's follow-up updates settle before the next step; void drops the
    // dispatch result.
    await act(async () => void store.dispatch(showGenericError('Match closed')));
    if (isClosed) await act(async () => void fireEvent.press(screen.getByTestId('cancel')));
    await act(async () => void store.dispatch(showLocationError('Where are you?', 4012)));
    const isShown = (text: string) => screen.queryByText(text) !== null;
    // Both are compared at once, so a leftover error beneath the location dialog fails the test
    // too.
    expect([isShown('Error Message'), isShown('Go To Settings')]).toEqual([false, true]);
  },
);
