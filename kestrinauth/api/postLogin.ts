import type { JsonRecord } from '../utils/json';
import type { LoginReply } from './LoginReply';
import { postJson } from './postJson';

let latest: AbortController | undefined;

/**
 * For every request that may bring a session. The phone keeps a reply's cookies even when nobody waits for it any
 * more, and they would replace those of whoever has logged in since: so each request calls off the one before, whose
 * sender hears nothing further.
 */
export function postLogin(
  url: string,
  body: JsonRecord,
  headers: Record<string, string>,
): Promise<LoginReply> {
  latest?.abort();
  const mine = new AbortController();
  latest = mine;
  return new Promise((resolve, reject) => {
    postJson(url, body, headers, mine).then(
      (reply) => mine === latest && resolve(reply),
      (failure) => mine === latest && reject(failure),
    );
  });
}

/** For a logout, and for another user's window. The sender may still be there, and hears that the reply is lost. */
export const callOffLogin = () => latest?.abort();
