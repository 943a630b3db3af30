/*
 * Tests the dialog host against a real store, from a queued entry to the view on screen and back
 * to the owner's `onClose`. Most cases go through `setUp`, which renders the host alone and hands
 * out the queue's state and actions. The last one leaves the host out and checks how a dialog that
 * comes by itself waits for open windows.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import { createAppStore } from '@/core/store/appStore';
import { ModalPriority, type ModalQueueEntry, ModalTypes } from '@/core/store/modalTypes';
import { withStore } from '@/core/store/testing/withStore';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { TopToastHost } from '@/ui/toast/TopToastHost';
import { AppModalHost } from './ModalHost';
import { useWaitingDialog } from './useWaitingDialog';

// Jest can't import while it runs: here the views are there from the start.
jest.mock('./modalViews', () => {
  // Jest lifts this mock above the imports, so the factory loads the views itself and doesn't use
  // the imported `ModalTypes`. Kinds missing from this table are drawn by `UndrawableDialog`.
  const { UIModal } = jest.requireActual('@/ui/dialogs/UIModal');
  const { LumbrelConfirmModal } = jest.requireActual('@/ui/dialogs/LumbrelConfirmModal');
  return { modalViews: { 2: UIModal, 16: LumbrelConfirmModal } };
});

/**
 * `more` is spread last and replaces whole fields: a test that gives its own `viewProps` must
 * repeat `modalData` and the children.
 */
const dialog = (text: string, more: Partial<ModalQueueEntry> = {}) =>
  ({
    modalType: ModalTypes.UIModal,
    priority: ModalPriority.HIGH,
    viewProps: { modalData: {}, children: <Text>{text}</Text> },
    ...more,
  }) as ModalQueueEntry;

/**
 * The empty dependency list makes `onMount` count mountings, not renders.
 */
function Content({ onMount }: { onMount: () => void }) {
  useEffect(() => onMount(), []);
  return <Text>content</Text>;
}

/**
 * Throws while rendering, which is what an error boundary catches; a throw in an event handler
 * would pass it by.
 */
function Broken(): never {
  throw new Error('a pushed record without its fields');
}

function setUp() {
  const store = createAppStore();
  render(<AppModalHost />, withStore(store));
  return {
    // Reads the store at the moment of the call, so it also tells the truth inside a callback.
    kinds: () => store.getState().appModals.modals.map((entry) => entry.modalType),
    // The async `act` lets effects and updates settle before the test looks at the screen.
    queue: (entry: ModalQueueEntry) => act(async () => void store.dispatch(showModalWithQueue(entry))),
    dispatch: store.dispatch,
  };
}

test('a dialog has left the queue when its callback runs, so the callback can show the next one', async () => {
  const { kinds, queue, dispatch } = setUp();
  const onClose = jest.fn(() => {
    // Checked inside the callback, because afterwards the order can't be seen. Were the first
    // entry still queued, the second, of equal priority, would be dropped.
    expect(kinds()).toEqual([]);
    dispatch(showModalWithQueue(dialog('second')));
  });
  await queue(dialog('first', { onClose }));
  await act(async () => void fireEvent.press(screen.getByTestId('cancel')));
  expect(onClose).toHaveBeenCalledWith(true);
  expect(screen.queryByText('first')).toBeNull();
  screen.getByText('second');
});

test('a second tap on a closing dialog does nothing', async () => {
  const { queue, kinds, dispatch } = setUp();
  const onClose = jest.fn(() => dispatch(showModalWithQueue(dialog('next'))));
  const cancelCallback = jest.fn();
  await queue(dialog('first', { onClose, viewProps: { modalData: {}, closeIcon: true, cancelCallback } }));
  // The handler is taken once and called twice, as with two taps before the next render. Looking
  // the button up again could find that of the next dialog.
  const { onClick } = screen.getByTestId('close').props;
  await act(async () => {
    onClick();
    onClick();
  });
  expect(onClose).toHaveBeenCalledTimes(1);
  // Had the second tap counted, it would have taken the next dialog out and left the queue empty.
  expect(kinds()).toEqual([ModalTypes.UIModal]);
});

test('a kind without a view leaves the queue and tells its owner', async () => {
  const { queue, kinds } = setUp();
  const onClose = jest.fn();
  await queue(dialog('', { modalType: ModalTypes.RootModal, viewProps: {}, onClose }));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(kinds()).toEqual([]);
  await queue(dialog('later'));
  screen.getByText('later');
});

test('a dialog that fails over its content goes, and the client stays', async () => {
  const { queue, kinds } = setUp();
  // React reports a caught render error on the console; the spy keeps this expected one out of the
  // test output.
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  const onClose = jest.fn();
  await queue(dialog('', { onClose, viewProps: { modalData: {}, children: <Broken /> } }));
  complaints.mockRestore();
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(kinds()).toEqual([]);
  // A later dialog must draw normally: the failure may not stick to the host.
  await queue(dialog('later'));
  screen.getByText('later');
});

test('an urgent dialog waits for the one that is up; another is dropped', async () => {
  const { queue, dispatch } = setUp();
  const onClose = jest.fn();
  const question = {
    modalType: ModalTypes.LumbrelConfirm,
    viewProps: { footerOptions: [], header: 'urgent' },
  };
  await queue(dialog('up', { onClose }));
  // Of equal priority with the one that is up, so it never enters the queue; only the very high
  // one below is kept waiting.
  await queue(dialog('dropped'));
  await queue(dialog('', { ...question, priority: ModalPriority.VERY_HIGH } as Partial<ModalQueueEntry>));
  screen.getByText('up');
  expect(screen.queryByText('urgent')).toBeNull();

  // Takes the entry out through the store, not through the view, so the owner's `onClose` isn't
  // called.
  await act(async () => void dispatch(removeModalFromQueue(ModalTypes.UIModal)));
  screen.getByText('urgent');
  expect(onClose).not.toHaveBeenCalled();
});

test('a view lives as long as its entry heads the queue, and has the last word on nothing of the host', async () => {
  const { queue, dispatch } = setUp();
  const mounted = jest.fn();
  // `modalVisible` and `onClose` clash on purpose with what the host sets after spreading these
  // properties; the host's values must win.
  const viewProps = {
    modalData: {},
    modalVisible: false,
    onClose: jest.fn(),
    children: <Content onMount={mounted} />,
  };
  await queue(dialog('', { viewProps }));
  await queue(dialog('dropped'));
  expect(mounted).toHaveBeenCalledTimes(1);

  await act(async () => {
    // Both entries are of the same kind, so the kind alone can't tell the host that the dialog has
    // changed.
    dispatch(removeModalFromQueue(ModalTypes.UIModal));
    dispatch(showModalWithQueue(dialog('new content')));
  });
  screen.getByText('new content');
  expect(viewProps.onClose).not.toHaveBeenCalled();
});

test('what comes by itself waits until no window is open, also one that the queue knows nothing of', () => {
  const show = jest.fn();
  const withWindow = (isOpen: boolean) => (
    <>
      <TopToastHost />
      {isOpen ? <DialogWindow /> : null}
    </>
  );
  const screens = render(withWindow(true));
  // The queue of this new store is empty, so only the window rendered above can hold `show` back.
  renderHook(() => useWaitingDialog('gift', show), withStore(createAppStore()));
  expect(show).not.toHaveBeenCalled();
  screens.rerender(withWindow(false));
  expect(show).toHaveBeenCalledTimes(1);
});
