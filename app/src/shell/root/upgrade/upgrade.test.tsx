/*
 * Plays the upgrade dialog through from the host's answer to the confirmed download, with a
 * stubbed host and a real store. `open` mounts `Client` while another dialog is up, so an offer
 * first has to wait. `Client` draws the content of the first dialog followed by the hook's two
 * flags, which the tests read as text such as 'true,true'.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import { createAppStore } from '@/core/store/appStore';
import { useAppSelector } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { withStore } from '@/core/store/testing/withStore';
import { useAppUpgrade } from './useAppUpgrade';

jest.mock('@/core/constants/flavour', () => ({ isPlaystoreBuild: false }));
/**
 * The prefix `mock` is required: Jest lifts the factory below above the imports and lets it use
 * outside variables only with such names.
 */
let mockAnswer: unknown;
let mockAnswerAgain = (_text: unknown) => {};
jest.mock('@/shell/services/native/NativeCommunication', () => ({
  NativeCommunication: {
    sendAppUpdateData(answer: (text: unknown) => void) {
      // Kept so that a test can let the host answer a second time.
      mockAnswerAgain = answer;
      answer(mockAnswer);
    },
    startDownload: (answer: () => void) => answer(),
  },
}));

/** The dialog's content without its frame, and what the update checker is told. */
function Client() {
  const upgrade = useAppUpgrade();
  const [dialog] = useAppSelector(({ appModals }) => appModals.modals);
  const { children } = (dialog?.viewProps ?? {}) as { children?: React.ReactElement };
  return (
    <>
      {children}
      {Object.values(upgrade).join()}
    </>
  );
}

/** The host answers while another dialog is up. */
function open(answer: unknown) {
  // Set before rendering, because the hook asks the host as soon as it is mounted.
  mockAnswer = answer;
  const store = createAppStore();
  store.dispatch(
    showModalWithQueue({
      modalType: ModalTypes.UIModal,
      priority: ModalPriority.HIGH,
      viewProps: { modalData: {}, children: <Text>Insufficient Funds</Text> },
    }),
  );
  const { toJSON } = render(<Client />, withStore(store));
  // Throws if the text isn't there, so it also proves that the offer hasn't displaced the dialog
  // that was up first.
  screen.getByText('Insufficient Funds');
  return {
    dialogs: () => store.getState().appModals.modals.length,
    drawn: () => JSON.stringify(toJSON()),
    closeOther: () => act(() => void store.dispatch(removeModalFromQueue(ModalTypes.UIModal))),
  };
}

test('an update is offered when its turn has come, downloaded, and then only confirmed', () => {
  const update = { updateAvailable: true, versionName: '2.0', updatePoint1: 'Faster', updatePoint2: '' };
  const { dialogs, drawn, closeOther } = open(JSON.stringify(update));
  // The first flag says that there is an offer, though its dialog is still waiting; the second
  // that the host has answered.
  expect(drawn()).toContain('true,true');
  closeOther();
  screen.getByText(/An updated version 2.0 of the app is now available/);
  screen.getByText('Faster');
  screen.getByText('Remind me later');
  expect(drawn()).toContain('true,true');

  act(() => void fireEvent.press(screen.getByText('UPGRADE NOW')));
  screen.getByText(/Your download should start shortly/);
  act(() => void fireEvent.press(screen.getByText('Ok')));
  expect(dialogs()).toBe(0);
  // "Ok" ends the offer, while the host's answer still counts as received.
  expect(drawn()).toContain('false,true');
});

test('a forced update cannot be put off', () => {
  open(JSON.stringify({ updateAvailable: true, forceUpgrade: true })).closeOther();
  screen.getByText('UPGRADE NOW');
  expect(screen.queryByText('Remind me later')).toBeNull();
});

// '{}' and null mean no update, and the broken text can't be read. In each case the answer counts
// as received, and the other dialog stays, as `open` checks.
test.each(['{}', null, '{"update'])('the answer %s offers nothing, and leaves what is up', (answer) => {
  const { drawn } = open(answer);
  expect(drawn()).toContain('false,true');
});

test('an update that the host takes back closes its own dialog', () => {
  const { dialogs, drawn, closeOther } = open(JSON.stringify({ updateAvailable: true }));
  closeOther();
  expect(dialogs()).toBe(1);
  act(() => mockAnswerAgain('{}'));
  // With the dialog gone just the flags are drawn, a single string, hence the quotes around it.
  expect([dialogs(), drawn()]).toEqual([0, '"false,true"']);
});
