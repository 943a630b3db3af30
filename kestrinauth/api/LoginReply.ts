import { asText, type JsonRecord } from '../utils/json';

/** What a successful call delivers; header names are lower case, `set-cookie` is a list of texts. */
export type LoginReply = { status: number; headers: JsonRecord; data: JsonRecord };

/** What the wrapped calls deliver instead of a reply; both spellings hold the same two values. */
export type FailureRecord = {
  errorCode: number | string;
  errorMessage: string;
  ErrorCode: number | string;
  ErrorMessage: string;
};

/** A call that got no reply, or one with an error status. */
export class RequestFailure extends Error {
  constructor(
    message: string,
    readonly status: number | undefined,
    readonly reply: LoginReply | undefined,
  ) {
    super(message);
  }

  /** The service itself has said no. Its own breakdown, and whatever answers in its place, say nothing. */
  get isRefusal() {
    if (this.status === 401) return true;
    return Number(this.status) < 500 && asText(this.reply?.data.ErrorCode) !== '';
  }
}

export const isFailureRecord = (answer: LoginReply | FailureRecord): answer is FailureRecord =>
  'errorCode' in answer;
