import { render } from '@testing-library/react-native';
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import { appStore } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { AppRoot } from './AppRoot';

jest.mock('@/ui/text/useAppFonts', () => ({ useAppFonts: () => true }));
jest.mock('./startServices', () => ({ startServices: () => () => {} }));
jest.mock('./startup/StartupContainer', () => ({ StartupContainer: () => null }));

test('a window that opens anew shows no dialog of the one before it', () => {
  const question = { modalType: ModalTypes.PromoCash, priority: ModalPriority.VERY_HIGH } as const;
  appStore.dispatch(showModalWithQueue(question));
  render(<AppRoot />);
  expect(appStore.getState().appModals.modals).toEqual([]);
});
