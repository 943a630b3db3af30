import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import { createAppStore } from '@/core/store/appStore';
import { useAppSelector } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { withStore } from '@/core/store/testing/withStore';
import { useAppUpgrade } from './useAppUpgrade';

jest.mock('@/core/constants/flavour', () => ({ isPlaystoreBuild: false }));
let mockAnswer: unknown;
jest.mock('@/shell/services/native/NativeCommunication', () => ({
  NativeCommunication: {
    sendAppUpdateData: (answer: (text: unknown) => void) => answer(mockAnswer),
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

function open(answer: unknown) {
  mockAnswer = answer;
  const store = createAppStore();
  store.dispatch(
    showModalWithQueue({
      modalType: ModalTypes.UIModal,
      priority: ModalPriority.HIGH,
      viewProps: { modalData: {} },
    }),
  );
  if (String(answer).includes('updateAvailable')) {
    store.dispatch({ type: 'REMOVE_MODAL_FROM_QUEUE', payload: ModalTypes.UIModal });
  }
  const { toJSON } = render(<Client />, withStore(store));
  return { dialogs: () => store.getState().appModals.modals.length, drawn: () => JSON.stringify(toJSON()) };
}

test('an update is offered, downloaded, and then only confirmed', () => {
  const update = { updateAvailable: true, versionName: '2.0', updatePoint1: 'Faster', updatePoint2: '' };
  const { dialogs, drawn } = open(JSON.stringify(update));
  screen.getByText(/An updated version 2.0 of the app is now available/);
  screen.getByText('Faster');
  screen.getByText('Remind me later');
  expect(drawn()).toContain('true,true');

  act(() => void fireEvent.press(screen.getByText('UPGRADE NOW')));
  screen.getByText(/Your download should start shortly/);
  act(() => void fireEvent.press(screen.getByText('Ok')));
  expect(dialogs()).toBe(0);
  expect(drawn()).toContain('false,true');
});

test('a forced update cannot be put off', () => {
  open(JSON.stringify({ updateAvailable: true, forceUpgrade: true }));
  screen.getByText('UPGRADE NOW');
  expect(screen.queryByText('Remind me later')).toBeNull();
});

test.each([
  ['{}', 0],
  [null, 0],
  ['{"update', 1],
])('the answer %s offers nothing and leaves %i dialogs', (answer, left) => {
  const { dialogs, drawn } = open(answer);
  expect([dialogs(), drawn()]).toEqual([left, '"false,true"']);
});
