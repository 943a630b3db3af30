/**
 * The world writes its pictures and pages with these marks. What leaves the service carries the address under
 * which the asking client reached it, so that a phone in the same network sees them too.
 */
export const BASE = '{BASE}';
export const WS = '{WS}';

export const pictureUrl = (name: string) => `${BASE}/img/${name}.svg`;
export const pageUrl = (name: string) => `${BASE}/pages/${name}.html`;

export const addressed = (payload: unknown, host: string) =>
  JSON.stringify(payload).replaceAll(BASE, `http://${host}`).replaceAll(WS, `ws://${host}`);
