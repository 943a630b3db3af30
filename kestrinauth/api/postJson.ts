import axios, { type AxiosResponse, isAxiosError } from 'axios';
import { cookiesSetBy } from '../native/phone';
import { asRecord, type JsonRecord } from '../utils/json';
import { isDowntime } from '../utils/replyHeaders';
import { type LoginReply, RequestFailure } from './LoginReply';

/** Android's own HTTP stack would wait for ever, and the user with it. */
const PATIENCE = 30_000;

/** A page from something between the phone and the service is no reply, whatever its status. */
function readSuccess(response: AxiosResponse<unknown>): LoginReply {
  const reply = readReply(response);
  const isRecord = typeof response.data === 'object' && response.data !== null;
  if (isRecord || isDowntime(reply)) return reply;
  throw new RequestFailure('The reply is no record', reply.status, undefined);
}

/** The service spells its refusals in two ways; whoever reads a reply knows the one with capitals. */
function readBody(body: unknown): JsonRecord {
  const data = asRecord(body);
  const { ErrorCode, ErrorMessage, errorCode, errorMessage } = data;
  if (!errorCode && !errorMessage) return data;
  return { ...data, ErrorCode: ErrorCode || errorCode, ErrorMessage: ErrorMessage || errorMessage };
}

function readReply(response: AxiosResponse<unknown>): LoginReply {
  const headers: JsonRecord = { ...asRecord(response.headers) };
  const cookies = cookiesSetBy(headers);
  if (cookies) headers['set-cookie'] = cookies;
  return { status: response.status, headers, data: readBody(response.data) };
}

/** One request, sent once; `call` ends it early. Rejects with a `RequestFailure` unless the status is a good one. */
export async function postJson(
  url: string,
  body: JsonRecord,
  headers: Record<string, string>,
  call = new AbortController(),
): Promise<LoginReply> {
  const timer = setTimeout(() => call.abort(), PATIENCE);
  try {
    const { signal } = call;
    // Looking for a token that the service doesn't use would only delay the request in a browser.
    const options = { headers, withCredentials: true, withXSRFToken: false, signal };
    return readSuccess(await axios.post(url, body, options));
  } catch (error) {
    if (error instanceof RequestFailure) throw error;
    if (!isAxiosError(error)) throw new RequestFailure(String(error), undefined, undefined);
    const reply = error.response && readReply(error.response);
    throw new RequestFailure(error.message, reply?.status ?? error.status, reply);
  } finally {
    clearTimeout(timer);
  }
}
