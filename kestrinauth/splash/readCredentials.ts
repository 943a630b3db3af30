import type { AuthStackScreenProps } from '../AuthStackScreenProps';
import { LoginMedium } from '../constants/enums';
import { LoginConstants } from '../constants/LoginConstants';
import { hostAnswer } from '../flow/hostAnswer';
import { keyValueStore } from '../storage/keyValueStore';
import { secureStore } from '../storage/secureStore';
import { asText } from '../utils/json';

const { AsyncKeys } = LoginConstants;
const HOST_PATIENCE = 3_000;

type Given = { userName: string; password: string; facebook: unknown; apple: unknown };
const nothing: Given = { userName: '', password: '', facebook: false, apple: false };

/** What allows a login without the user: the host's own credentials first, then what this device has kept. */
export async function readCredentials(host: AuthStackScreenProps) {
  const answer = await hostAnswer<Given>(
    (reply) =>
      host.getNativeAuth((userName, password, facebook, apple) =>
        reply({ userName: asText(userName), password: asText(password), facebook, apple }),
      ),
    HOST_PATIENCE,
  );
  const given = answer === 'silence' ? nothing : answer;
  const userName = given.userName || (await keyValueStore.getItem(AsyncKeys.USER_NAME)) || '';
  const password = given.password || (await secureStore.getItem(AsyncKeys.PASSWORD)) || '';
  const facebook = given.facebook || (await keyValueStore.getItem(AsyncKeys.FB_LOGGED_IN));
  const apple = given.apple || (await keyValueStore.getItem(AsyncKeys.APPLE_LOGGED_IN));

  const keepMedium = (medium: LoginMedium) => keyValueStore.setItem(AsyncKeys.LOGGED_IN_TYPE, String(medium));
  if (given.userName && given.password) await keepMedium(LoginMedium.Normal);
  else if (given.facebook) await keepMedium(LoginMedium.Facebook);
  else if (apple) await keepMedium(LoginMedium.Apple);

  const isValidForAutoLogin = Boolean(facebook || apple || (userName && password));
  return { userName, password, isValidForAutoLogin };
}
