/** The phone's cookie store, for the one service there is. */
export type Cookies = Map<string, string>;

export const cookieHeader = (cookies: Cookies) =>
  [...cookies].map(([name, value]) => `${name}=${value}`).join('; ');

/** Takes what a reply's `set-cookie` lines say. */
export function keepCookies(cookies: Cookies, lines: string[] = []) {
  for (const line of lines) {
    const [, name, value] = /^\s*([^=]+)=([^;]*)/.exec(line) ?? [];
    if (!name) continue;
    const isGone = !value || /max-age=0|expires=thu, 01 jan 1970/i.test(line);
    if (isGone) cookies.delete(name);
    else cookies.set(name, value);
  }
}
