/*
 * Follows one hub notification through a real store: it waits while no matches are known, is
 * opened once, and is then cleared on both sides. Only the link manager's processing is replaced
 * by a spy.
 */
import { act, renderHook } from '@testing-library/react-native';
import { setInitialSportsTabsData } from '@/core/actions/matchListActions';
import { cleanUpDeepLinkData, setBundleType, setHalvoroDeeplinkData } from '@/core/actions/rootActions';
import { HALVORO_BUNDLE } from '@/core/constants/flavour';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { useLobbyLinks } from './useLobbyLinks';

const cricket = { sportsType: 1, displayName: 'Cricket', orderNum: 1, displayOption: true } as const;

test("a notification of the hub opens its link once the matches are there, and the hub's copy is used up", () => {
  const follow = jest.spyOn(DeepLinkManager, 'processDeeplink').mockImplementation(() => {});
  const forget = jest.fn();
  const navigator = { navigate: jest.fn() };
  const store = createAppStore();
  store.dispatch(setBundleType({ bundleType: HALVORO_BUNDLE }));
  store.dispatch(setHalvoroDeeplinkData({ url: 'https://lumbrel.example/lobby/new_wallet', source: '5000' }));
  // Puts the hub's own clean-up callback into the store, for the hook to call after the link is
  // processed.
  store.dispatch(cleanUpDeepLinkData(forget));
  renderHook(() => useLobbyLinks(navigator), withStore(store));
  expect(follow).not.toHaveBeenCalled();

  // Filling the sport tabs is enough to release the link; no match list has to be loaded.
  act(() => void store.dispatch(setInitialSportsTabsData([cricket], 1)));
  const link = { landingPageURL: 'https://lumbrel.example/lobby/new_wallet', source: 'hv_notifier' };
  // One call in all: clearing the notification afterwards doesn't process the link again. The
  // source given as 5000 arrives as hv_notifier.
  expect(follow.mock.calls).toEqual([[link, navigator, HALVORO_BUNDLE]]);
  expect(forget).toHaveBeenCalledTimes(1);
  expect(store.getState().root.halvoroNotifierData).toBeNull();
});
