import { describeFailure } from '../api/LoginNetworkClient';
import { RequestFailure } from '../api/LoginReply';
import { heightClass, sizeByHeight } from '../theme/sizeByHeight';
import { Filters } from './Filters';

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
