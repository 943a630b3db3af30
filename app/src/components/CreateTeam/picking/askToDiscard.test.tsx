/*
 * Checks how the discard question behaves when another dialog is already up. Each test puts a win
 * dialog in the queue, tries to leave the team, then closes the win and looks at which dialogs
 * remain. A link has to wait and ask later, while a step back is dropped.
 */
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import { setCheckLoginResponse } from '@/core/actions/rootActions';
import { createAppStore } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { askBeforeLeaving, leaveScreens } from '@/shell/services/navigation/leaving';
import { askToDiscard } from './askToDiscard';

// Leaving and the retry run on timers, so the tests move them on by hand with runAllTimers.
jest.useFakeTimers();

const { challengerCongratsModal: WIN, LumbrelConfirm: QUESTION } = ModalTypes;

/** A team is half built, and the user is being told of a win. */
function setUp() {
  const store = createAppStore();
  const { dispatch, getState } = store;
  dispatch(setCheckLoginResponse({ userId: 1 }));
  const viewProps = { winData: {} } as never;
  dispatch(showModalWithQueue({ modalType: WIN, priority: ModalPriority.HIGH, viewProps }));
  return {
    store,
    dialogs: () => getState().appModals.modals.map(({ modalType }) => modalType),
    closeWin: () => {
      dispatch(removeModalFromQueue(WIN));
      jest.runAllTimers();
    },
  };
}

test.each<[string, { isSaved?: boolean; userId?: number; opened: number; dialogs: number[] }]>([
  ['is asked for once that has gone', { opened: 0, dialogs: [QUESTION] }],
  ['just opens when the team has been saved by then', { isSaved: true, opened: 1, dialogs: [] }],
  ['is forgotten with its user', { userId: 2, opened: 0, dialogs: [] }],
])('a link that meets another dialog over the team %s', (_, { isSaved, userId = 1, ...expected }) => {
  const { store, dialogs, closeWin } = setUp();
  // Stands in for the screen's own guard; the function it returns takes the guard down.
  let endTeam = askBeforeLeaving((leave, stay) => askToDiscard(store, false, leave, stay));
  const [open, forget] = [jest.fn(), jest.fn()];
  leaveScreens(open, forget);
  jest.runAllTimers();
  // While the win is up, the link has neither opened nor been forgotten: it is waiting.
  expect([dialogs(), open.mock.calls, forget.mock.calls]).toEqual([[WIN], [], []]);

  // Saving takes the guard down, so the retry finds nothing to ask and opens the link. The empty
  // function keeps the last line from ending the same guard twice.
  if (isSaved) {
    endTeam();
    endTeam = () => {};
  }
  // Sent before the win closes, because the retry compares the user then with the one who followed
  // the link.
  store.dispatch(setCheckLoginResponse({ userId }));
  closeWin();
  expect({ opened: open.mock.calls.length, dialogs: dialogs() }).toEqual(expected);
  endTeam();
});

test('a second press of "back", before the dialog of the first is seen, is no second question', () => {
  const { store, dialogs, closeWin } = setUp();
  // No `keep` is given, which marks a step back, so nothing is left waiting for the win to close.
  askToDiscard(store, false, () => {});
  closeWin();
  expect(dialogs()).toEqual([]);
});
