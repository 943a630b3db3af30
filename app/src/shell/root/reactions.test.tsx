/*
 * Runs the hooks that react to store changes, notifier messages and socket events, on a real store
 * and without any screen. `running` mounts a hook and returns the means to dispatch, to push a
 * message the way the host's arrive, and to read the dialogs that are up. Most scenarios put up
 * one dialog, trigger a second, and then remove the first to see what follows. Closing is done by
 * removing a dialog's type from the queue, in some tests followed by its `onClose`.
 */
import { act, renderHook } from '@testing-library/react-native';
import { ActionTypes } from '@/core/actions/ActionTypes';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import { setConfigData, setNavigation } from '@/core/actions/rootActions';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { Notifier } from '@/core/constants/Notifier';
import { Screen } from '@/core/constants/Screen';
import { handleNotifierMessage } from '@/core/notifier/handleNotifierMessage';
import { createAppStore } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { selectZone } from '@/core/store/selectors/notifier';
import { withStore } from '@/core/store/testing/withStore';
import { REQUIRED_URL_KEYS, UrlRegistry } from '@/core/urls/UrlRegistry';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';
import { promoCashMessage } from '@/wallet/promoCash/promoCashMessage';
import { usePromoCash } from '@/wallet/promoCash/usePromoCash';
import { useClubChanges } from '@/wallet/vip/useClubChanges';
import { useChallengeMessages } from './useChallengeMessages';
import { useEventOverlay } from './useEventOverlay';
import { type HubInputs, useHubInputs } from './useHubInputs';
import { useMainSocket } from './useMainSocket';

// Jest lifts these mocks above the imports, so the hooks load as on an Android phone with a build
// that isn't from the Play Store.
jest.mock('@/core/constants/flavour', () => ({ HALVORO_BUNDLE: 'HALVORO', isPlaystoreBuild: false }));
jest.mock('@/core/platformName', () => ({
  isAndroid: () => true,
  isIOS: () => false,
  platformName: () => 'android',
}));
jest.mock('@/appModals/modalViews', () => ({ modalViews: { 34: () => null } }));

/**
 * Creates a new store for each call, so tests share nothing through it. Dispatching and pushing
 * are wrapped in `act`, which lets the hook's effects finish before the next expectation reads the
 * state.
 */
function running(useReaction: () => void) {
  const store = createAppStore();
  renderHook(useReaction, withStore(store));
  const dispatch = (action: Parameters<typeof store.dispatch>[0]) => act(() => void store.dispatch(action));
  return {
    dispatch,
    getState: store.getState,
    dialogs: () => store.getState().appModals.modals,
    // The message is sent as JSON text, in a list of one entry under the Android name of the zone.
    // It passes through the real `handleNotifierMessage`, so its handling of ids and repeats is
    // part of what is tested.
    push: (kind: keyof typeof Notifier.android, id: number, message: object) =>
      act(() => {
        const zone = Notifier.android[kind] as string;
        const dataList = [{ id, message: JSON.stringify(message) }];
        handleNotifierMessage({ zoneDataList: [{ zone, dataList }], OS: 'android' }, store.dispatch);
      }),
  };
}

/**
 * Occupies the screen with high priority, so that whatever the hooks want to show has to wait.
 * Removing `ModalTypes.UIModal` makes room again.
 */
const otherDialog = showModalWithQueue({
  modalType: ModalTypes.UIModal,
  priority: ModalPriority.HIGH,
  viewProps: { modalData: {} },
});

test('the main connection comes back once when the carrom lobby is left', () => {
  // The stub keeps a real connection from being opened and counts the attempts.
  const init = jest.spyOn(WebSocketEventWrapper, 'init').mockImplementation(() => {});
  // Gives each required address a recognisable text: the key `ws` becomes 'at ws', which the last
  // expectation finds again.
  UrlRegistry.setUrls(Object.fromEntries(REQUIRED_URL_KEYS.map((key) => [key, `at ${key}`])));
  const { dispatch, push } = running(useMainSocket);
  dispatch(setConfigData({ ssid: 'session' }));
  dispatch(setNavigation(Screen.MATCH_CENTER, Screen.CARROM_LOBBY));
  expect(init).not.toHaveBeenCalled();
  dispatch(setNavigation(Screen.CARROM_LOBBY, Screen.MATCH_CENTER));
  // A message and a dialog change the store while the route stays the same. Neither may open a
  // second connection.
  push('challengeWon', 1, {});
  dispatch(otherDialog);
  expect(init).toHaveBeenCalledTimes(1);
  dispatch(setNavigation(Screen.MATCH_CENTER, Screen.CARROM_LOBBY));
  dispatch(setNavigation(Screen.CARROM_LOBBY, Screen.MATCH_CENTER));
  // The count goes from 1 to 2, so it is once for each time the lobby is left, not once for the
  // life of the hook.
  expect(init).toHaveBeenCalledTimes(2);
  expect(init).toHaveBeenLastCalledWith('at ws', 'session');
});

test('a link of the hub is for the user who comes with it, and not for the next one', () => {
  const hub = { bundleType: 'HALVORO', deeplinkData: { notificationDeepLinkData: { url: 'vip' } } };
  const linkFor = (inputs: HubInputs) =>
    running(() => useHubInputs(inputs)).getState().root.halvoroNotifierData?.landingPageURL;
  // Both calls get the same `hub` object but have stores of their own. That the second finds no
  // link shows that its use is remembered outside the store.
  expect([linkFor(hub), linkFor(hub)]).toEqual(['vip', undefined]);
  // Equal content in a new object counts as a new arrival, so the link is given out again.
  expect(linkFor({ ...hub, deeplinkData: { notificationDeepLinkData: { url: 'vip' } } })).toBe('vip');
});

test('whoever has become a member is one on every screen', async () => {
  const club = { currentClub: { id: 2 } };
  playApi({ fetchVipInfo: async () => club });
  const { getState } = running(useClubChanges);
  // The asynchronous `act` also waits for the club to be fetched; without it the store would be
  // read too early.
  await act(async () =>
    WebSocketEventWrapper.emit('clubstatuschange', { prevClubStatus: 1, currentClubStatus: 2 }),
  );
  expect(getState().vip.vipInfo).toEqual(club);
});

test('each gift of promo cash is told, however the dialog before it was closed', () => {
  playApi({ getAccountBalance: async () => undefined });
  const { push, dialogs, dispatch, getState } = running(usePromoCash);
  const close = () => {
    // Has to be read before the removal, because afterwards the first place is empty or belongs to
    // the next dialog.
    const onClose = dialogs()[0]?.onClose;
    dispatch(removeModalFromQueue(ModalTypes.PromoCash));
    act(() => onClose?.());
  };
  push('receivePromoCashZone', 1, { txnType: 1, promoCash: 50 });
  expect(dialogs()).toMatchObject([{ viewProps: { configData: { promoCash: 50 } } }]);
  close();
  // A message with `txnType` 2 opens no dialog and leaves the flag down, so the next gift isn't
  // held up.
  push('receivePromoCashZone', 2, { txnType: 2 });
  expect([dialogs(), getState().root.promoCashEventFlag]).toEqual([[], false]);
  push('receivePromoCashZone', 3, { txnType: 1, promoCash: 70 });
  expect(dialogs()).toMatchObject([{ viewProps: { configData: { promoCash: 70 } } }]);
  // While 70 is on the screen, 90 arrives and 70 comes again under its old id 3. Closing shows 90
  // and then nothing: the new gift has waited its turn and the repeated one is dropped.
  push('receivePromoCashZone', 4, { txnType: 1, promoCash: 90 });
  push('receivePromoCashZone', 3, { txnType: 1, promoCash: 70 });
  close();
  expect(dialogs()).toMatchObject([{ viewProps: { configData: { promoCash: 90 } } }]);
  close();
  expect(dialogs()).toEqual([]);
});

// The message may come bare or wrapped in the notifier's zone list. An empty list, like no entry
// at all, gives `undefined`.
test.each([
  [
    { id: 1, txnType: 1 },
    { id: 1, txnType: 1 },
  ],
  [{ zoneDataList: [{ dataList: [{ message: { txnType: 2 } }] }] }, { txnType: 2 }],
  [{ zoneDataList: [] }, undefined],
  [undefined, undefined],
])('promo cash is read from %j', (entry, message) => {
  expect(promoCashMessage(entry)).toEqual(message);
});

test('an event overlay waits for another dialog, and shows once for each wish', () => {
  const { dispatch, dialogs } = running(useEventOverlay);
  const overlay = [{ modalType: ModalTypes.RootModal }];
  const close = () => {
    const onClose = dialogs()[0]?.onClose;
    dispatch(removeModalFromQueue(ModalTypes.RootModal));
    act(() => onClose?.());
  };
  dispatch(otherDialog);
  // The wish is made while the other dialog is up, so it has to be remembered until that one is
  // gone.
  dispatch({ type: ActionTypes.SHOW_PLO });
  dispatch(removeModalFromQueue(ModalTypes.UIModal));
  expect(dialogs()).toMatchObject(overlay);
  close();
  // The wish was used up by being shown; closing the overlay doesn't bring it back. A second
  // `SHOW_PLO` is a new wish and opens it again.
  expect(dialogs()).toEqual([]);
  dispatch({ type: ActionTypes.SHOW_PLO });
  expect(dialogs()).toMatchObject(overlay);
});

test('of two dialogs that wait for the same moment neither is lost', () => {
  // Both hooks live in one component and see the same free moment, which is where one dialog could
  // push out the other.
  const { push, dispatch, dialogs, getState } = running(() => {
    useEventOverlay();
    useChallengeMessages();
  });
  dispatch(otherDialog);
  dispatch({ type: ActionTypes.SHOW_PLO });
  push('challengeWon', 1, { amount: 100 });
  dispatch(removeModalFromQueue(ModalTypes.UIModal));
  expect(dialogs()).toMatchObject([{ modalType: ModalTypes.RootModal }]);
  // The overlay went first, and the win isn't yet marked as shown. If it were marked now, it would
  // be lost, since nothing would bring it up after the overlay.
  expect(selectZone(getState() as never, 'challengeWon')?.shownEvent).toBeFalsy();
  dispatch(removeModalFromQueue(ModalTypes.RootModal));
  expect(dialogs()).toMatchObject([{ modalType: ModalTypes.challengerCongratsModal }]);
});

test('a won challenge waits until no dialog is in its way, and is told once', () => {
  const { push, dialogs, dispatch, getState } = running(useChallengeMessages);
  dispatch(otherDialog);
  push('challengeWon', 1, { amount: 100 });
  // The one dialog is still `otherDialog`; the win waits in its zone with `shownEvent` unset.
  expect(dialogs()).toHaveLength(1);
  expect(selectZone(getState() as never, 'challengeWon')?.shownEvent).toBeFalsy();
  dispatch(removeModalFromQueue(ModalTypes.UIModal));
  expect(dialogs()).toMatchObject([
    { modalType: ModalTypes.challengerCongratsModal, viewProps: { winData: { amount: 100 } } },
  ]);
  dispatch(removeModalFromQueue(ModalTypes.challengerCongratsModal));
  // Closing frees the screen, but the win has been told and must not open a second time.
  expect(dialogs()).toEqual([]);
});

// The header belongs to challenge 9. Winning 9 clears it, while winning 8 leaves it as it was.
test.each([
  [9, undefined],
  [8, 'Join 2 more contests'],
])('what the header says of challenge 9 when number %s is won', async (challengeChainId, header) => {
  const { push, dispatch, getState } = running(useChallengeMessages);
  playApi({
    // This request fails on purpose: the header has to appear all the same.
    setHMSattribute: async () => apiError(),
    getMilestoneDetailsById: async () => ({ header: 'Join 2 more contests', desc: 'Win 10' }),
  } as never);
  const told = () => getState().challenger.MilestoneAssociationTooltip.header;
  push('challengeAssociation', 1, { challengeChainId: 9 });
  // An empty asynchronous `act` gives the milestone request time to answer before the header is
  // read.
  await act(async () => {});
  expect(told()).toBe('Join 2 more contests');
  push('challengeWon', 1, { amount: 10, challengeChainId, milestoneId: 1 });
  expect(told()).toBe(header);
  dispatch(removeModalFromQueue(ModalTypes.challengerCongratsModal));
});

test('challenges won at once are each told, and once, though host and socket both bring them', () => {
  const { push, dialogs, dispatch } = running(useChallengeMessages);
  const first = { amount: 100, challengeChainId: 1, milestoneId: 11 };
  const second = { amount: 40, challengeChainId: 2, milestoneId: 21 };
  const close = () => dispatch(removeModalFromQueue(ModalTypes.challengerCongratsModal));
  const shown = () => dialogs().map(({ viewProps }) => viewProps);
  dispatch(otherDialog);
  // All four arrive under message id 1, so a repeat can be recognised by its content alone. They
  // come while another dialog is up, and of the four just two are told, in the order of their
  // arrival.
  for (const win of [first, second, first, second]) push('challengeWon', 1, win);
  dispatch(removeModalFromQueue(ModalTypes.UIModal));
  expect(shown()).toEqual([{ winData: first }]);
  close();
  expect(shown()).toEqual([{ winData: second }]);
  // The first win comes once more after it was told and closed, while the second is on the screen.
  // It must not line up again.
  push('challengeWon', 1, first);
  close();
  expect(shown()).toEqual([]);
});
