/*
 * Tables of accepted and refused inputs for the checks and filters behind typed fields. Each test
 * calls the helpers directly and shares no state with the others.
 */
import { cardNumberIsValid, checkDateValidity, mobileNumberValidator } from './CommonUtils';
import * as Filters from './Filters';

// 1900 divides by 4 but is no leap year, as it divides by 100 and not by 400. With day and month
// both empty, the month is the one reported.
test.each([
  ['29', '2', '2024', ''],
  ['29', '2', '2023', 'incorrect day'],
  ['29', '2', '1900', 'incorrect day'],
  ['31', '4', '2024', 'incorrect day'],
  ['0', '4', '2024', 'incorrect day'],
  ['1', '13', '2024', 'incorrect month'],
  ['', '', '2024', 'incorrect month'],
  ['1', '1', '99', 'incorrect year'],
])('the typed date %s/%s/%s', (day, month, year, message) => {
  expect(checkDateValidity(day, month, year)).toEqual({ valid: !message, message });
});

test('payment cards by their check sum', () => {
  const valid = ['4111111111111111', '4111 1111 1111 1111', '4111-1111-1111-1111', '378282246310005'];
  expect(valid.filter((number) => !cardNumberIsValid(number))).toEqual([]);
  // Changing the last digit lifts the sum from 30 to 31. Sixteen zeros add up to 0, which divides
  // by 10, and still have to be refused.
  expect(['4111111111111112', '0000000000000000', '', 'none', undefined].filter(cardNumberIsValid)).toEqual(
    [],
  );
});

test('mobile numbers', () => {
  // Spaces around a number are accepted, those inside it are not.
  expect([' 9876543210 ', '6000000000'].every(mobileNumberValidator)).toBe(true);
  expect(
    ['5876543210', '98765 43210', '987654321', '98765432100', undefined].some(mobileNumberValidator),
  ).toBe(false);
});

test('filters keep what a field allows', () => {
  expect(Filters.filterEmail('a b+c@d.in')).toBe('abc@d.in');
  expect(Filters.filterLoginUser('a_b-c@d.in')).toBe('a_bc@d.in');
  expect(Filters.filterAlphaNumeric('a_b-1')).toBe('a_b1');
  // Unlike the filters above, this one answers with a boolean.
  expect(['-/#$', 'a-', ''].map(Filters.filterOnlyChar)).toEqual([true, false, false]);
});
