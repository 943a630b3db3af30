/*
 * Checks that endSession clears what one user leaves in the two storages and in the app store, and
 * that it calls the function given to publishLogout. The first test fills everything and compares
 * with a fresh store; the second starts two logouts at once.
 */
import { keyValueStore } from '@kestrinauth/storage/keyValueStore';
import { secureStore } from '@kestrinauth/storage/secureStore';
import { ActionTypes } from '@/core/actions/ActionTypes';
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import { showModal } from '@/core/actions/pexoModalActions';
import { AsyncKeys } from '@/core/constants/AsyncKeys';
import { createAppStore } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { endSession, publishLogout } from './endSession';

jest.mock('@kestrinauth/storage/secureStore', () => jest.requireActual('@kestrinauth/testing/memoryStores'));

test('nothing of a user is left for the next one but the name at the login', async () => {
  const { USER_NAME, PASSWORD, USER_ID, COOKIES_LIST, ADDRESS_FORM_CACHE_DATA, LOGGED_IN_TYPE } = AsyncKeys;
  // Older versions kept the credential here too.
  const ofUser = [PASSWORD, USER_ID, COOKIES_LIST, ADDRESS_FORM_CACHE_DATA, LOGGED_IN_TYPE];
  await secureStore.setItem(PASSWORD, 'secret');
  for (const key of [USER_NAME, ...ofUser]) await keyValueStore.setItem(key, 'kept');
  const store = createAppStore();
  store.dispatch({ type: ActionTypes.UPDATE_BUNDLE_DATA, payload: { bundleId: 1 } });
  // These dispatches move the slices away from their initial state, so that the comparison at the
  // end proves a reset.
  store.dispatch({ type: ActionTypes.JOIN_FLOW_START, payload: { joinCallback: () => {} } });
  store.dispatch({ type: ActionTypes.PASS_PURCHASE_IN_PROGRESS, payload: { ticketId: 4 } });
  store.dispatch({ type: ActionTypes.SET_CHALLENGER_TOOLTIP_DETAILS, payload: { header: 'Yours' } });
  store.dispatch(showModal({ pexoAppUrl: 'pexoAddressWV' }));
  const priority = ModalPriority.VERY_HIGH;
  store.dispatch(
    showModalWithQueue({ modalType: ModalTypes.UIModal, priority, viewProps: { modalData: {} } }),
  );
  store.dispatch(showModalWithQueue({ modalType: ModalTypes.PromoCash, priority }));

  const credentials: unknown[] = [];
  // Reads the credential at the moment of logout. The expected [null] shows that it was already
  // deleted and that the callback ran once.
  publishLogout(() => void secureStore.getItem(PASSWORD).then((found) => credentials.push(found)));
  await endSession(store);
  publishLogout(null);
  // With no callback published, ending the session again must still work and add nothing to
  // credentials.
  await endSession(store);

  for (const key of ofUser) expect([key, await keyValueStore.getItem(key)]).toEqual([key, null]);
  expect([await keyValueStore.getItem(USER_NAME), credentials]).toEqual(['kept', [null]]);
  const { joinFlow, ticketStore, bundle, challenger, appModals, pexoModal } = store.getState();
  // A new store supplies the expected values, so they need no update when an initial state
  // changes.
  expect(createAppStore().getState()).toMatchObject({ joinFlow, ticketStore, bundle, challenger, appModals });
  expect(pexoModal.visible).toBe(false);
});

test('a second press that comes when the root has gone still ends in a logout', async () => {
  // Withdraws itself when called, as a root does that goes away.
  const logout = jest.fn(() => publishLogout(null));
  publishLogout(logout);
  // Both calls start before either has finished, and each must still reach the logout.
  await Promise.all([endSession(createAppStore()), endSession(createAppStore())]);
  expect(logout).toHaveBeenCalledTimes(2);
});
