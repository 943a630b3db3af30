import { extractSSIDFromResponse, getCookieHeader, isDowntime } from './replyHeaders';

test.each([
  ['SSID=a%20b; Path=/; Max-Age=100, lang=en; Path=/', 'a b', 2],
  ['lang=en; Path=/,SSID=a=b', 'a=b', 2],
  ['SSID=old; Path=/; SSID=new', 'new', 1],
  ['SSID=50%; Path=/', '50%', 1],
  ['lang=en; Expires=Wed, 21 Oct 2026 07:28:00 GMT; Path=/, SSID=late', 'late', 2],
  ['lang=en; Expires=Wed, 21 Oct 2026 07:28:00 GMT, SSID=late', 'late', 2],
  ['lang=en', '', 1],
  [undefined, '', undefined],
])('%s holds the session "%s" in %p cookies', (text, ssid, count) => {
  const reply = { headers: text === undefined ? {} : { 'set-cookie': [text] } };
  expect(extractSSIDFromResponse(reply)).toBe(ssid);
  expect(getCookieHeader(reply)?.length).toBe(count);
});

test('a reply without headers has no cookies', () => {
  expect(getCookieHeader({})).toBeNull();
  expect(extractSSIDFromResponse(null)).toBe('');
});

test('downtime is told by a header', () => {
  expect(isDowntime({ headers: { downtime: 'planned;true' } })).toBe(true);
  expect(isDowntime({ headers: { downtime: 'false' } })).toBe(false);
  expect(isDowntime({})).toBe(false);
});
