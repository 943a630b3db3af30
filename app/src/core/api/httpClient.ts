import axios from 'axios';
import { FORBIDDEN_HEADERS } from './forbiddenHeaders';

/**
 * The session travels as a cookie, so every client sends the device's cookies along. The service uses no
 * token against forged requests; looking for one would only delay each request in a browser.
 */
export function createHttpClient(baseURL?: string) {
  const client = axios.create({ baseURL, withCredentials: true, withXSRFToken: false });
  client.interceptors.request.use((config) => {
    for (const name of FORBIDDEN_HEADERS) config.headers.delete(name);
    return config;
  });
  return client;
}

/** For absolute addresses outside the API. */
export const httpClient = createHttpClient();
