/** Whole digits in thousands, lakhs and crores: 1234567 reads 12,34,567. */
export const indianGrouping = (digits: string) => digits.replace(/\B(?=(\d{2})*\d{3}$)/g, ',');

/**
 * Groups the digits before the point, and cuts those after it to `fractionLength`. Subtracting doubles can
 * leave a crumb such as "5.5e-17": it reads as zero, not as five rupees.
 */
export function groupDecimal(text: string, fractionLength?: number): string {
  const [whole = '', fraction = ''] = text.includes('e-') ? ['0'] : text.split('.');
  const shown = fraction.slice(0, fractionLength);
  return shown ? `${indianGrouping(whole)}.${shown}` : indianGrouping(whole);
}
