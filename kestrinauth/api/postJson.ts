import axios, { type AxiosResponse, isAxiosError } from 'axios';
import { cookiesSetBy } from '../native/phone';
import { asRecord, type JsonRecord } from '../utils/json';
import { type LoginReply, RequestFailure } from './LoginReply';

/** Android's own HTTP stack would wait for ever, and the user with it. */
const PATIENCE = 30_000;

function readReply(response: AxiosResponse<unknown>): LoginReply {
  const headers: JsonRecord = { ...asRecord(response.headers) };
  const cookies = cookiesSetBy(headers);
  if (cookies) headers['set-cookie'] = cookies;
  return { status: response.status, headers, data: asRecord(response.data) };
}

/** One request, sent once. Rejects with a `RequestFailure` unless the status is a good one. */
export async function postJson(
  url: string,
  body: JsonRecord,
  headers: Record<string, string>,
): Promise<LoginReply> {
  const silence = new AbortController();
  const timer = setTimeout(() => silence.abort(), PATIENCE);
  try {
    const { signal } = silence;
    // To look for a token that the service doesn't know, a browser would hold the request back.
    const options = { headers, withCredentials: true, withXSRFToken: false, signal };
    return readReply(await axios.post(url, body, options));
  } catch (error) {
    if (!isAxiosError(error)) throw new RequestFailure(String(error), undefined, undefined);
    const reply = error.response && readReply(error.response);
    throw new RequestFailure(error.message, reply?.status ?? error.status, reply);
  } finally {
    clearTimeout(timer);
  }
}
