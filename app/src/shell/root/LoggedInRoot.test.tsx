/*
 * Checks that LoggedInRoot hands its logout to endSession while it is mounted, and takes it back
 * on unmount. The navigation and overlays are replaced by empty components, since only the hooks
 * matter here.
 */
import { render } from '@testing-library/react-native';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { endSession } from '@/shell/services/endSession';
import { LoggedInRoot } from './LoggedInRoot';

jest.mock('@/core/constants/flavour', () => ({
  BUILD_BUNDLE_TYPE: 'ORIGINAL',
  ORIGINAL_BUNDLE: 'ORIGINAL',
  isPlaystoreBuild: false,
}));
jest.mock('@kestrinauth/storage/secureStore', () => jest.requireActual('@kestrinauth/testing/memoryStores'));
jest.mock('../navigation/RootNavigation', () => ({ RootNavigation: () => null }));
jest.mock('./RootOverlays', () => ({ RootOverlays: () => null }));
// These host calls never answer, so no configuration comes from them; the logout is published all
// the same, in an effect that doesn't wait for one.
jest.mock('@/shell/services/native/hostModules', () => ({
  hostModules: {
    NativeCommunication: { getConfigData: () => {}, sendAppUpdateData: () => {} },
    CarromReactNativeBridge: { getConfigData: () => {} },
  },
}));

test('where the host keeps the configuration, a logout leads out too', async () => {
  jest.useFakeTimers();
  const store = createAppStore();
  const logout = jest.fn();
  const { unmount } = render(<LoggedInRoot configDataString="" logout={logout} />, withStore(store));
  await endSession(store);
  expect(logout).toHaveBeenCalledTimes(1);
  unmount();
  await endSession(store);
  // The count is still 1: unmounting published null, so the second endSession had no logout to
  // call.
  expect(logout).toHaveBeenCalledTimes(1);
});
