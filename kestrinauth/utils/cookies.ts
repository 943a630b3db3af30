import type { LoginReply } from '../api/LoginReply';

const cookieText = (reply: LoginReply): string | undefined => {
  const header = reply.headers['set-cookie'];
  const first = Array.isArray(header) ? header[0] : header;
  return typeof first === 'string' ? first : undefined;
};

/** One text for each cookie. A comma separates two of them only where a new name=value pair follows. */
export function getCookieHeader(reply: LoginReply): string[] | undefined {
  const text = cookieText(reply);
  return text?.split(/,\s*(?=[^;,\s=]+=)/);
}

function decoded(value: string): string {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}

export function extractSSIDFromResponse(reply: LoginReply): string {
  const pairs = getCookieHeader(reply)?.flatMap((cookie) => cookie.split(';')) ?? [];
  const ssid = pairs.findLast((pair) => /^\s*SSID\s*=/.test(pair));
  return ssid ? decoded(ssid.slice(ssid.indexOf('=') + 1)) : '';
}
