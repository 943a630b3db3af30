import { isRecord } from '@/core/helpers/parseRecord';
import { LegacyEnums } from '../constants/LegacyEnums';

/** What every operation resolves with when it fails. Callers test either spelling of the code. */
export type ApiError = {
  errorCode: number | string;
  errorMessage: string;
  ErrorCode: number | string;
  ErrorMessage: string;
};

export const API_ERROR_TEXTS = {
  NETOWRK: 'Network Error! Please check your internet connection',
  UNKNOWN: 'Something went wrong! Our Team is looking into it.',
} as const;

const UNKNOWN_ERROR_CODE = 9999;
/** Nobody knows whether the service has handled the request. */
export const LOST_REPLY = 'ETIMEDOUT';

/** The client asks for a new login by itself then: nothing else needs to be told. */
export const isSessionOver = ({ errorCode }: Pick<ApiError, 'errorCode'>) => Number(errorCode) === 401;

export const apiError = (
  errorCode: number | string = UNKNOWN_ERROR_CODE,
  errorMessage: string = API_ERROR_TEXTS.UNKNOWN,
): ApiError => ({ errorCode, errorMessage, ErrorCode: errorCode, ErrorMessage: errorMessage });

/** For a success whose body can't be read. */
export const unreadableReply = () => apiError(UNKNOWN_ERROR_CODE, LegacyEnums.GENERIC_ERROR_TEXT);

type Absent<Keys extends PropertyKey> = { [Key in Keys]?: undefined };

/**
 * A reply or a failure. Every field can be asked for; `isApiError` tells the two apart.
 * `Refusal` names what a failure of the operation carries besides its code and text.
 */
export type ApiReply<Reply, Refusal = unknown> =
  | (Reply & Absent<keyof ApiError>)
  | (ApiError &
      Refusal &
      (Reply extends readonly unknown[] ? unknown : Absent<Exclude<keyof Reply, keyof Refusal>>));

export const isApiError = <Value>(reply: Value): reply is Extract<Value, ApiError> =>
  isRecord(reply) && (!!reply.errorCode || !!reply.ErrorCode);

/** A refusal without words would leave its dialog empty. */
const textOf = (...messages: unknown[]) =>
  messages.find((message): message is string => typeof message === 'string' && !!message.trim()) ??
  LegacyEnums.GENERIC_ERROR_TEXT;

/** The failure that a body reports, if any. `first` names the spelling that is looked at first. */
export function failureIn(body: unknown, first: 'errorCode' | 'ErrorCode'): ApiError | undefined {
  if (!isRecord(body)) return undefined;
  const { errorCode, errorMessage, ErrorCode, ErrorMessage } = body;
  const small = errorCode ? apiError(errorCode as string, textOf(errorMessage, ErrorMessage)) : undefined;
  const capital = ErrorCode ? apiError(ErrorCode as string, textOf(ErrorMessage, errorMessage)) : undefined;
  return first === 'errorCode' ? (small ?? capital) : (capital ?? small);
}

/** Gives a body that reports a failure its code and text under both spellings. */
export function decorateError<Body>(body: Body): Body {
  const failure = failureIn(body, 'errorCode');
  return failure ? { ...body, ...failure } : body;
}
