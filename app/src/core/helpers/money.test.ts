/*
 * Fixes the money texts of three helper groups side by side, because functions with the same name
 * differ between them. Each table row sends one amount through several formatters, so a change to
 * one of them shows against its neighbours. The later tests cover missing amounts, amounts given
 * as text, and the traces that arithmetic on doubles leaves behind.
 */
import * as CommonUtils from './CommonUtils';
import * as Contest from './Contest';
import * as MatchCenter from './MatchCenter';

// The columns are cut to two decimals, left whole, and rounded. 1234.999 shows all three:
// 1,234.99, then 1,234.999, then 1,235. Rounding 1.005 gives 1, as the double lies just below it.
test.each([
  [1234567, '12,34,567', '12,34,567', '12,34,567'],
  [12345678, '1,23,45,678', '1,23,45,678', '1,23,45,678'],
  [999, '999', '999', '999'],
  [1234.5, '1,234.5', '1,234.5', '1,234.5'],
  [1234.567, '1,234.56', '1,234.567', '1,234.57'],
  [1234.999, '1,234.99', '1,234.999', '1,235'],
  [0.1 + 0.2, '0.30', '0.30000000000000004', '0.3'],
  [1.005, '1.00', '1.005', '1'],
  [0, '0', '0', '0'],
])('%d is grouped in four ways', (value, cut, whole, rounded) => {
  expect(CommonUtils.numberWithCommas(value)).toBe(cut);
  expect(MatchCenter.numberWithCommas(value)).toBe(whole);
  expect(MatchCenter.numberWithCommasNew(value)).toBe(rounded);
  expect(Contest.numberWithCommas(value)).toBe(rounded);
});

// Zero and a missing amount are both "Free" for two of the groups, but ₹0 for the third. An entry
// fee is free only when it is really zero.
test('the money texts of the groups differ for nothing and for paise', () => {
  expect([0, undefined, 12.346].map(CommonUtils.formatMoney)).toEqual(['Free', 'Free', '₹12.34']);
  expect([0, undefined, 12.346].map(MatchCenter.formatMoney)).toEqual(['Free', 'Free', '₹12.346']);
  expect([0, undefined, 12.346].map(MatchCenter.formatMoneyNew)).toEqual(['Free', 'Free', '₹12.35']);
  expect([0, undefined, 12.346].map(Contest.formatMoney)).toEqual(['₹0', '₹0', '₹12.35']);
  expect([0, undefined, 25].map(Contest.formatEntryFee)).toEqual(['Free', '₹0', '₹25']);
  expect([0, undefined, 25].map(CommonUtils.formatVariableFee)).toEqual(['₹0', '₹0', '₹25']);
  expect([0, undefined, 25].map(CommonUtils.formatVariableFeeText)).toEqual(['₹', '₹', '₹25']);
  // A balance is cut to whole rupees, so it never shows more than the user has.
  expect([0, null, 1234.99].map(MatchCenter.formatUserBalance)).toEqual(['Add Cash', 'Add Cash', '₹1,234']);
});

// 100500 is 1.005 lakhs: formatters that use words only for exact amounts write the digits, while
// those that cut to two decimals read 1 Lakh. Likewise 12345678 is cut to 1.23 crores.
test.each([
  [0, '₹0', '₹ 0', '₹0', '0', '0'],
  [999, '₹999', '₹999', '₹999', '999', '999'],
  [1500, '₹1,500', '₹1,500', '₹1,500', '1,500', '1.5 K'],
  [99999, '₹99,999', '₹99,999', '₹99,999', '99,999', '99.99 K'],
  [100000, '₹1 Lakh', '₹1 Lakh', '₹1 Lakh', '1 Lakh', '1 L.'],
  [100500, '₹1,00,500', '₹1,00,500', '₹1 Lakh', '1,00,500', '1 L.'],
  [150000, '₹1,50,000', '₹1,50,000', '₹1.5 Lakhs', '1.5 Lakhs', '1.5 L.'],
  [9900000, '₹99 Lakhs', '₹99 Lakhs', '₹99 Lakhs', '99 Lakhs', '99 L.'],
  [10000000, '₹1 Crore', '₹100 Lakhs', '₹1 Crore', '1 Crore', '1 Cr.'],
  [10100000, '₹1.01 Crores', '₹101 Lakhs', '₹1.01 Crores', '1.01 Crores', '1.01 Cr.'],
  [12345678, '₹1,23,45,678', '₹1,23,45,678', '₹1.23 Crores', '1,23,45,678', '1.23 Cr.'],
  [25000000, '₹2.5 Crores', '₹250 Lakhs', '₹2.5 Crores', '2.5 Crores', '2.5 Cr.'],
])('a prize of %d', (amount, prize, onCard, inCrores, inString, onTile) => {
  expect(CommonUtils.formatPrizeMoney(amount)).toBe(prize);
  expect(Contest.formatPrizeMoney({ totalPrizeAmount: amount })).toBe(onCard);
  expect(Contest.formatPrizeMoneyInCrores(amount)).toBe(inCrores);
  expect(Contest.formatMoneyInString(amount)).toBe(inString);
  expect(Contest.formatPrizeForMatchTile(amount)).toBe(onTile);
});

test('short suffixes, paise and practice contests', () => {
  expect(CommonUtils.formatPrizeMoney(99.5)).toBe('₹99.50');
  expect(Contest.formatPrizeMoneyInCrores(12345678, { shortSuffix: true })).toBe('₹1.23 Cr.');
  expect(Contest.formatMoneyInString(150000, { shortSuffix: true })).toBe('1.5 L.');
  expect(Contest.formatPrizeForMatchTile(150000, { isRestrictedSpace: true })).toBe('1.5L');
  expect(Contest.formatPrizeMoney({ prizeType: 1, totalPrizeAmount: 500 })).toBe('NA');
  expect(Contest.formatPrizeMoney()).toBe('₹ 0');
});

test('what doubles leave of a subtraction is nothing, and text is read as a number', () => {
  // This leaves about 5.5e-17, which isn't zero. The fee therefore reads ₹0 rather than "Free",
  // and its digits must not be read as 5.5 rupees.
  const crumb = 0.1 + 0.2 - 0.3;
  expect([CommonUtils.formatMoney, MatchCenter.formatMoney].map((format) => format(crumb))).toEqual([
    '₹0',
    '₹0',
  ]);
  expect(MatchCenter.formatUserBalance(crumb)).toBe('₹0');
  expect([crumb, 1.5e-7].map((value) => Contest.formatWithoutRounding(value))).toEqual([0, 0]);
  expect(CommonUtils.roundToTwoDecimal('12.345')).toBe(12.35);
  expect(CommonUtils.formatPrizeMoney('200000')).toBe('₹2 Lakhs');
  // A text that isn't a number is still not empty, so it gives ₹0 and not "Free".
  expect(MatchCenter.formatMoneyNew('none')).toBe('₹0');
});

test('rounding lifts halves that a double stores too low', () => {
  // 1.005 times 100 is slightly under 100.5 and would round to 100; the lift brings it to 101,
  // hence 1.01.
  expect([1.005, 12.345, 0, undefined].map(CommonUtils.roundToTwoDecimal)).toEqual([1.01, 12.35, 0, 0]);
  expect(CommonUtils.getIntegerAndDecimalString(12.5)).toEqual({ integerPart: '12', decimalPart: '50' });
  expect(CommonUtils.getIntegerAndDecimalString(0)).toEqual({});
});
