import { type LoginReply, RequestFailure } from '../api/LoginReply';
import type { JsonRecord } from '../utils/json';

const HOST = 'https://play.test';

type Answer = JsonRecord | 'lost' | (() => JsonRecord | 'lost');
type Options = { cookies?: boolean; status?: number; downtime?: boolean };

/** Answers the package's requests by path, and remembers them. An answer stays until another one is given. */
class FakeService {
  readonly requests: { path: string; body: JsonRecord }[] = [];
  private readonly answers = new Map<string, { answer: Answer; options: Options }>();

  answer(path: string, answer: Answer, options: Options = {}) {
    this.answers.set(path, { answer, options });
    return this;
  }

  reset() {
    this.requests.length = 0;
    this.answers.clear();
  }

  bodiesOf(path: string) {
    return this.requests.filter((request) => request.path === path).map(({ body }) => body);
  }

  readonly postJson = async (url: string, body: JsonRecord): Promise<LoginReply> => {
    const path = url.replace(HOST, '');
    this.requests.push({ path, body });
    const known = this.answers.get(path);
    if (!known) throw new Error(`Nothing is prepared for ${path}`);
    const { cookies = true, status = 200, downtime = false } = known.options;
    const data = typeof known.answer === 'function' ? known.answer() : known.answer;
    if (data === 'lost') throw new RequestFailure('Network Error', undefined, undefined);
    const headers = {
      ...(cookies ? { 'set-cookie': ['SSID=session%201; Path=/'] } : {}),
      ...(downtime ? { downtime: 'true' } : {}),
    };
    const reply = { status, headers, data };
    if (status >= 300) throw new RequestFailure(`Request failed with status code ${status}`, status, reply);
    return reply;
  };
}

export const service = new FakeService();
export const { postJson } = service;

export const CHECK_LOGIN = '/api/morvesh/v1/checkLogin';
export const liveSession = { loggedIn: true, ssid: 'session 1', user_id: 7, userId: 7, mobile: '9812345678' };
