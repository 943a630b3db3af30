import { keyValueStore } from '@kestrinauth/storage/keyValueStore';
import { secureStore } from '@kestrinauth/storage/secureStore';
import { ActionTypes } from '@/core/actions/ActionTypes';
import { AsyncKeys } from '@/core/constants/AsyncKeys';
import { createAppStore } from '@/core/store/appStore';
import { endSession, publishLogout } from './endSession';

jest.mock('@kestrinauth/storage/keyValueStore', () =>
  jest.requireActual('@kestrinauth/testing/memoryStores'),
);
jest.mock('@kestrinauth/storage/secureStore', () => jest.requireActual('@kestrinauth/testing/memoryStores'));

test('nothing of a user is left for the next one but the name at the login', async () => {
  const { USER_NAME, PASSWORD, ...others } = AsyncKeys;
  const ofUser = [others.USER_ID, others.COOKIES_LIST, others.ADDRESS_FORM_CACHE_DATA, others.LOGGED_IN_TYPE];
  await secureStore.setItem(PASSWORD, 'secret');
  for (const key of [USER_NAME, ...ofUser]) await keyValueStore.setItem(key, 'kept');
  const store = createAppStore();
  store.dispatch({ type: ActionTypes.UPDATE_BUNDLE_DATA, payload: { bundleId: 1 } });

  const credentials: unknown[] = [];
  publishLogout(() => void secureStore.getItem(PASSWORD).then((found) => credentials.push(found)));
  await endSession(store);
  publishLogout(null);
  await endSession(store);

  expect(await Promise.all(ofUser.map((key) => keyValueStore.getItem(key)))).toEqual([
    null,
    null,
    null,
    null,
  ]);
  expect([await keyValueStore.getItem(USER_NAME), credentials]).toEqual(['kept', [null]]);
  expect(store.getState().bundle).toEqual(createAppStore().getState().bundle);
});
