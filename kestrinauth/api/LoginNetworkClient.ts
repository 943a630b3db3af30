/*
 * Sends requests and makes failure an ordinary result. Both request methods build a URL and hand
 * it to `wrap`, which runs the post function it was given and passes whatever that throws to
 * `describeFailure`. Callers need no catch, but have to tell a record from a reply, for which
 * `isFailureRecord` exists.
 */
import { userAgentHeader } from '../native/phone';
import { asText, type JsonRecord } from '../utils/json';
import type { LoginApiSettings } from './LoginApi';
import { type FailureRecord, type LoginReply, RequestFailure } from './LoginReply';
import type { postLogin } from './postLogin';

type Post = typeof postLogin;

const NETOWRK = 'Network Error! Please check your internet connection';
const UNKNOWN = 'Something went wrong! Our Team is looking into it.';
const NO_REPLY = 9999;

function failureRecord(errorCode: number | string, errorMessage: string): FailureRecord {
  return { errorCode, errorMessage, ErrorCode: errorCode, ErrorMessage: errorMessage };
}

/**
 * The service's own code wins: status 429 with ErrorCode 12 gives 12, and without a code gives
 * 429. A status without a reply means that something answered, but not with a record, so the text
 * doesn't blame the connection.
 */
export function describeFailure(failure: unknown): FailureRecord {
  if (!(failure instanceof RequestFailure)) return failureRecord(NO_REPLY, NETOWRK);
  const { reply, status } = failure;
  if (!reply) return failureRecord(NO_REPLY, status ? UNKNOWN : NETOWRK);
  const { ErrorCode: code, ErrorMessage } = reply.data;
  if (typeof code !== 'number' && typeof code !== 'string') return failureRecord(reply.status, UNKNOWN);
  return failureRecord(code, asText(ErrorMessage));
}

/** The calls that never fail: what goes wrong arrives as a failure record. */
export class LoginNetworkClient {
  constructor(private readonly settings: LoginApiSettings) {}

  request(path: string, body: JsonRecord, post: Post) {
    const { hostName } = this.settings;
    return this.wrap(post, `${hostName.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`, body);
  }

  altRequest(path: string, body: JsonRecord, post: Post) {
    return this.wrap(post, this.settings.altHostName + path, body);
  }

  private async wrap(post: Post, url: string, body: JsonRecord): Promise<LoginReply | FailureRecord> {
    try {
      // The `await` is needed: returning the bare promise would let its rejection bypass the
      // catch.
      return await post(url, body, userAgentHeader(this.settings.userAgent));
    } catch (failure) {
      return describeFailure(failure);
    }
  }
}
