import { describeFailure } from '../api/LoginNetworkClient';
import { type LoginReply, RequestFailure } from '../api/LoginReply';
import { heightClass, sizeByHeight } from '../theme/sizeByHeight';
import { extractSSIDFromResponse, getCookieHeader } from './cookies';
import { Filters } from './Filters';

const replyWith = (cookies?: string): LoginReply => ({
  status: 200,
  headers: cookies === undefined ? {} : { 'set-cookie': [cookies] },
  data: {},
});

test.each([
  ['SSID=a%20b; Path=/; Max-Age=100, lang=en; Path=/', 'a b', 2],
  ['lang=en; Path=/, SSID=a=b', 'a=b', 2],
  ['SSID=50%; Path=/', '50%', 1],
  ['lang=en; Expires=Wed, 21 Oct 2026 07:28:00 GMT; Path=/, SSID=late', 'late', 2],
  ['lang=en; Expires=Wed, 21 Oct 2026 07:28:00 GMT, SSID=late', 'late', 2],
  [undefined, '', undefined],
])('%s holds the session "%s" in %p cookies', (text, ssid, count) => {
  expect(extractSSIDFromResponse(replyWith(text))).toBe(ssid);
  expect(getCookieHeader(replyWith(text))?.length).toBe(count);
});

test.each([
  ['+91-9812345678', '9812345678'],
  ['+919812345678', '9812345678'],
  ['09812345678', '9812345678'],
  ['919812345678', '9812345678'],
  ['00812345678', ''],
  ['98123 45678', ''],
  ['981234567', ''],
])('%s spells the number "%s"', (text, number) => expect(Filters.filterMobileNumber(text)).toBe(number));

const NETWORK = 'Network Error! Please check your internet connection';
const UNKNOWN = 'Something went wrong! Our Team is looking into it.';
test.each([
  [
    new RequestFailure('', 500, { status: 500, headers: {}, data: { ErrorCode: 7, ErrorMessage: 'No' } }),
    7,
    'No',
  ],
  [new RequestFailure('', 503, { status: 503, headers: {}, data: {} }), 503, UNKNOWN],
  [new RequestFailure('', 0, undefined), 9999, NETWORK],
  [new RequestFailure('', 504, undefined), 9999, UNKNOWN],
])('a failed call is described in both spellings', (failure, code, text) => {
  const expected = { errorCode: code, errorMessage: text, ErrorCode: code, ErrorMessage: text };
  expect(describeFailure(failure)).toEqual(expected);
});

test('lengths follow the height of the window', () => {
  expect([599, 600, 730, 731, 811, 812].map(heightClass)).toEqual(['lg', 'sm', 'sm', 'md', 'md', 'lg']);
  expect(sizeByHeight({ sm: 0, md: 2, lg: 3 }, 'sm')).toBeNull();
});
