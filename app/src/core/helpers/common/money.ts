import type { Amount } from '../Amount';
import { groupDecimal } from '../indianGrouping';

const LAKH = 100_000;

/** At most two decimals, cut and not rounded. */
export const numberWithCommas = (value: Amount) => (value ? groupDecimal(String(value), 2) : '0');

export const formatNumber = numberWithCommas;
export const formatMoney = (amount: Amount) => (amount ? `₹${numberWithCommas(amount)}` : 'Free');
export const formatVariableFee = (amount: Amount) => `₹${numberWithCommas(amount)}`;
/** Beside a field that the user is still filling in. */
export const formatVariableFeeText = (amount: Amount) => (amount ? `₹${numberWithCommas(amount)}` : '₹');

/** Whole lakhs are told in words, and from a hundred of them in crores. */
export function formatPrizeMoney(amount: Amount): string {
  if (!amount) return '₹0';
  const value = Number(amount) % 1 ? Number(amount).toFixed(2) : amount;
  const lakhs = Number(value) / LAKH;
  if (!(lakhs >= 1) || lakhs % 1) return `₹${numberWithCommas(value)}`;
  const [count, unit] = lakhs >= 100 ? [lakhs / 100, 'Crore'] : [lakhs, 'Lakh'];
  return `₹${count} ${unit}${count > 1 ? 's' : ''}`;
}

/** The epsilon lifts what a double stores slightly too low: 1.005 gives 1.01. */
export const roundToTwoDecimal = (value: Amount) =>
  Math.round((Number(value || 0) + Number.EPSILON) * 100) / 100 || 0;

export function getIntegerAndDecimalString(value: Amount): { integerPart?: string; decimalPart?: string } {
  if (!value) return {};
  const [integerPart, decimalPart] = Number(value).toFixed(2).split('.');
  return { integerPart, decimalPart };
}
