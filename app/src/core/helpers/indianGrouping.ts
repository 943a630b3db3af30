/** Whole digits in thousands, lakhs and crores: 1234567 reads 12,34,567. */
export const indianGrouping = (digits: string) => digits.replace(/\B(?=(\d{2})*\d{3}$)/g, ',');

/** Groups the whole part of a decimal text, and keeps at most so many characters of its fraction. */
export function groupDecimal(text: string, fractionLength?: number): string {
  const [whole = '', fraction = ''] = text.split('.');
  const shown = fraction.slice(0, fractionLength);
  return shown ? `${indianGrouping(whole)}.${shown}` : indianGrouping(whole);
}
