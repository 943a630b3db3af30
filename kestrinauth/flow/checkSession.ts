import type { AuthStackScreenProps } from '../AuthStackScreenProps';
import { ApiWrapper } from '../api/ApiWrapper';
import { loginExchange } from './loginExchange';

/** Asks whose session the new cookies are; the host needs this reply and its cookies to take the user in. */
export const checkSession = (host: AuthStackScreenProps, keepSignedIn: boolean) =>
  loginExchange(ApiWrapper.Api.checkLogin(host.setUserInfo), {
    host,
    accepts: ({ errorCode, loggedIn }) => !errorCode && loggedIn !== false,
    keepSignedIn,
  });
