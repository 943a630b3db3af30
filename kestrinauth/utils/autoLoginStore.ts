import { LoginMedium } from '../constants/enums';
import { LoginConstants } from '../constants/LoginConstants';
import { keyValueStore } from '../storage/keyValueStore';
import { secureStore } from '../storage/secureStore';

const { AsyncKeys } = LoginConstants;

type StoredValue = string | number | null | undefined;

const isAbsent = (value: StoredValue) => value === undefined || value === null || value === '';

function entriesFor(
  medium: LoginMedium,
  userName: StoredValue,
  userId: StoredValue,
  credential: StoredValue,
) {
  const owner = [AsyncKeys.USER_ID, userId] as const;
  if (medium === LoginMedium.Facebook) return [owner, [AsyncKeys.FB_LOGGED_IN, 'true']] as const;
  if (medium === LoginMedium.Apple) return [owner, [AsyncKeys.APPLE_LOGGED_IN, 'true']] as const;
  return [[AsyncKeys.USER_NAME, userName], owner, [AsyncKeys.PASSWORD, credential]] as const;
}

const write = (key: string, value: string) =>
  (key === AsyncKeys.PASSWORD ? secureStore : keyValueStore).setItem(key, value);

/**
 * Keeps what the next start needs to log in by itself. One write after the other, and the first that fails
 * ends them; a value that is absent is not written. Answers whether everything was kept.
 */
export async function setDataForAutoLogin(
  userName: StoredValue,
  userId: StoredValue,
  credential: StoredValue,
  keepSignedIn: boolean,
  medium: LoginMedium,
): Promise<boolean> {
  const entries = entriesFor(medium, userName, userId, keepSignedIn ? credential : null);
  if (!(await write(AsyncKeys.LOGGED_IN_TYPE, String(medium)))) return false;
  for (const [key, value] of entries) {
    if (!isAbsent(value) && !(await write(key, String(value)))) return false;
  }
  return write(AsyncKeys.IS_LOGGED_IN_ONCE, 'true');
}

/** What remains is the last user name and that somebody has logged in here. */
export async function forgetAutoLogin() {
  await secureStore.removeItem(AsyncKeys.PASSWORD);
  await keyValueStore.multiRemove([
    AsyncKeys.FB_LOGGED_IN,
    AsyncKeys.APPLE_LOGGED_IN,
    AsyncKeys.USER_ID,
    AsyncKeys.LOGGED_IN_TYPE,
  ]);
}

/**
 * The host's apps share one session, which may be that of somebody else than the login that is stored here. Renewed
 * with it, they would be in that user's account.
 */
export async function forgetLoginOfOthers(userId: StoredValue) {
  const stored = await keyValueStore.getItem(AsyncKeys.USER_ID);
  if (isAbsent(userId) || !stored || stored === String(userId)) return;
  await secureStore.removeItem(AsyncKeys.PASSWORD);
  await keyValueStore.multiRemove([AsyncKeys.FB_LOGGED_IN, AsyncKeys.APPLE_LOGGED_IN, AsyncKeys.USER_ID]);
}
