import { asRecord } from './json';

/** Header names are lower case. */
type Reply = { headers?: object | null } | null | undefined;

const headerOf = (reply: Reply, name: string) => asRecord(reply?.headers)[name];

export const isDowntime = (reply: Reply) => String(headerOf(reply, 'downtime') ?? '').includes('true');

/** One text for each cookie. A comma separates two of them only where a new name=value pair follows. */
export function getCookieHeader(reply: Reply): string[] | null {
  const header = headerOf(reply, 'set-cookie');
  const text: unknown = Array.isArray(header) ? header[0] : header;
  return typeof text === 'string' ? text.split(/,\s*(?=[^;,\s=]+=)/) : null;
}

function decoded(value: string): string {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}

export function extractSSIDFromResponse(reply: Reply): string {
  const pairs = getCookieHeader(reply)?.flatMap((cookie) => cookie.split(';')) ?? [];
  const ssid = pairs.findLast((pair) => /^\s*SSID\s*=/.test(pair));
  return ssid ? decoded(ssid.slice(ssid.indexOf('=') + 1)) : '';
}
