import type { AuthStackScreenProps } from '../AuthStackScreenProps';
import type { LoginReply, RequestFailure } from '../api/LoginReply';
import type { JsonRecord } from '../utils/json';
import { LoginReg } from '../utils/LoginReg';
import { getCookieHeader } from '../utils/replyHeaders';
import { hostAnswer } from './hostAnswer';

const COOKIE_PATIENCE = 10_000;

type Received =
  /** The service is down; the host shows its own page. */
  | { kind: 'downtime' }
  | { kind: 'accepted'; reply: LoginReply }
  | { kind: 'refused'; reply: LoginReply }
  | { kind: 'lost'; failure: RequestFailure };

export type Exchange = Received | { kind: 'withoutSession'; reply: LoginReply };

type Acceptance = { host: AuthStackScreenProps; accepts: (body: JsonRecord) => boolean };

/** Sorts a login reply: the downtime header first, then the success member, which differs by endpoint. */
export async function receiveReply(
  request: Promise<LoginReply>,
  { host, accepts }: Acceptance,
): Promise<Received> {
  let reply: LoginReply;
  try {
    reply = await request;
  } catch (failure) {
    return { kind: 'lost', failure: failure as RequestFailure };
  }
  if (LoginReg.isDowntime(reply)) {
    host.showDowntimeWebView();
    return { kind: 'downtime' };
  }
  return { kind: accepts(reply.data) ? 'accepted' : 'refused', reply };
}

/**
 * Answers true once the host has stored the reply's cookies. Nothing that needs the session may go out before;
 * a reply without cookies and a host that doesn't confirm them both end in false.
 */
export async function shareSession(
  host: AuthStackScreenProps,
  reply: LoginReply,
  keepSignedIn: boolean,
): Promise<boolean> {
  const cookies = getCookieHeader(reply);
  if (!cookies) return false;
  const stored = await hostAnswer<true>(
    (done) => host.syncCookies(cookies, keepSignedIn, () => done(true)),
    COOKIE_PATIENCE,
  );
  return stored === true;
}

/** The whole way of a login reply, up to the point where the next step may begin. `onSession` runs before the host takes the cookies. */
export async function loginExchange(
  request: Promise<LoginReply>,
  rules: Acceptance & { keepSignedIn: boolean; onSession?: (reply: LoginReply) => void },
): Promise<Exchange> {
  const received = await receiveReply(request, rules);
  if (received.kind !== 'accepted') return received;
  const { reply } = received;
  if (getCookieHeader(reply)) rules.onSession?.(reply);
  const isShared = await shareSession(rules.host, reply, rules.keepSignedIn);
  return { kind: isShared ? 'accepted' : 'withoutSession', reply };
}
