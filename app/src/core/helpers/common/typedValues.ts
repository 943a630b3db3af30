const isLeapYear = (year: number) => (year % 4 === 0 && year % 100 !== 0) || year % 400 === 0;

/** `month` counts from 1. */
export function daysInMonth(month: number, year: number): number {
  if (month === 2) return isLeapYear(year) ? 29 : 28;
  return [4, 6, 9, 11].includes(month) ? 30 : 31;
}

/** A date as it was typed into three fields; the message names the first that is wrong. */
export function checkDateValidity(day: string, month: string, year: string) {
  const isWithin = (text: string, highest: number) => Number(text) > 0 && Number(text) <= highest;
  if (!Number(year) || year.length < 4) return { valid: false, message: 'incorrect year' };
  if (!isWithin(month, 12)) return { valid: false, message: 'incorrect month' };
  if (!isWithin(day, daysInMonth(Number(month), Number(year))))
    return { valid: false, message: 'incorrect day' };
  return { valid: true, message: '' };
}

export const mobileNumberValidator = (text: string | null | undefined) =>
  /^[6-9]\d{9}$/.test((text ?? '').trim());

/** The check sum of payment cards. Blanks and hyphens between the digits don't count. */
export function cardNumberIsValid(text: string | null | undefined): boolean {
  const digits = Array.from((text ?? '').replace(/\D/g, ''), Number).reverse();
  if (!digits.some((digit) => digit > 0)) return false;
  const sum = digits.reduce((total, digit, position) => {
    const counted = position % 2 ? digit * 2 : digit;
    return total + (counted > 9 ? counted - 9 : counted);
  }, 0);
  return sum % 10 === 0;
}
