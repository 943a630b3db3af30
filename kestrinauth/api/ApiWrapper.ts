import { LoginApi, type LoginApiSettings } from './LoginApi';

let current: LoginApi | null = null;

/** The login client of now; each showing of the splash registers a fresh one. */
export const ApiWrapper = {
  registerApp(settings: LoginApiSettings) {
    current = new LoginApi(settings);
  },
  get Api(): LoginApi {
    if (!current) throw new Error('The login client is not registered yet');
    return current;
  },
};
