import { postJson } from '@kestrinauth/api/postJson';
import { postLogin } from '@kestrinauth/api/postLogin';
import { render } from '@testing-library/react-native';
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import { appStore } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { AppRoot } from './AppRoot';

jest.mock('@kestrinauth/api/postJson', () => ({ postJson: jest.fn() }));
jest.mock('@/ui/text/useAppFonts', () => ({ useAppFonts: () => true }));
jest.mock('./startServices', () => ({ startServices: () => () => {} }));
jest.mock('./startup/StartupContainer', () => ({ StartupContainer: () => null }));

test('a login that is under way ends with its window, and never lasts into the next one', () => {
  jest.mocked(postJson).mockReturnValue(new Promise(() => {}));
  const begin = () => void postLogin('/login', {}, {});
  const isCalledOff = () => jest.mocked(postJson).mock.lastCall?.[3]?.signal.aborted;
  begin();
  const { unmount } = render(<AppRoot />);
  expect(isCalledOff()).toBe(true);
  begin();
  unmount();
  expect(isCalledOff()).toBe(true);
});

test('a window that opens anew shows no dialog of the one before it', () => {
  const question = { modalType: ModalTypes.PromoCash, priority: ModalPriority.VERY_HIGH } as const;
  appStore.dispatch(showModalWithQueue(question));
  render(<AppRoot />);
  expect(appStore.getState().appModals.modals).toEqual([]);
});
