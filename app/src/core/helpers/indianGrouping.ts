/** Whole digits in thousands, lakhs and crores: 1234567 reads 12,34,567. */
export const indianGrouping = (digits: string) => digits.replace(/\B(?=(\d{2})*\d{3}$)/g, ',');

/**
 * Groups the whole part of a decimal text, and keeps at most so many characters of its fraction.
 * The crumb that a subtraction of doubles leaves is nothing: "5.5e-17" must not read as five rupees.
 */
export function groupDecimal(text: string, fractionLength?: number): string {
  const [whole = '', fraction = ''] = text.includes('e-') ? ['0'] : text.split('.');
  const shown = fraction.slice(0, fractionLength);
  return shown ? `${indianGrouping(whole)}.${shown}` : indianGrouping(whole);
}
