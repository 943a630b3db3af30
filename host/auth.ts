import { isIOS } from '@/core/platformName';
import { host } from './modules';

const ask = (name: string, payload: string | null) =>
  new Promise<unknown>((resolve, reject) => {
    void host.request(name, payload, resolve, reject);
  });

/** The login screens' own corner of the host. It has cached no pictures unless a script says so. */
export const simulatedLoginHost = {
  isFileExist: async (fileName: string) => (await ask('isFileExist', fileName)) === true,
  communicate(
    key: string,
    payload: string,
    onSuccess: (...values: unknown[]) => void,
    onError: (...values: unknown[]) => void,
  ) {
    void host.request(key, payload, onSuccess, onError);
  },
};

export const simulatedPhone = {
  isIOS,
  cachedFileUri: (fileName: string) => `${window.location.origin}/${fileName}`,
  /** A browser hides `set-cookie` from its pages; the service repeats the text under another name. */
  cookiesSetBy(headers: Record<string, unknown>): string[] | undefined {
    const repeated = headers['x-dev-set-cookie'];
    return typeof repeated === 'string' && repeated ? [repeated] : undefined;
  },
  onPreLoginEvent: (handler: (eventText: string) => void) => host.subscribe('preLoginEvent', handler),
};

const facebookUser = {
  userID: 'fb-1001',
  accessToken: 'fb-token-1001',
  firstName: 'Asha',
  lastName: 'Vardeli',
};

/** A Facebook account that is signed in on the phone and agrees; `FACEBOOK_LOGIN` scripts a cancel or a refusal. */
export const simulatedFacebook = {
  async logOut() {
    await ask('FACEBOOK_LOGOUT', null);
  },
  async logIn(permissions: readonly string[]) {
    const answer = await ask('FACEBOOK_LOGIN', JSON.stringify(permissions));
    return { isCancelled: answer === 'cancelled' };
  },
  async currentAccessToken() {
    return facebookUser;
  },
  async graphRequest(_path: string) {
    return { name: `${facebookUser.firstName} ${facebookUser.lastName}`, email: 'asha@lumbrel.example' };
  },
};
