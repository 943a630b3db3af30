import { Contest } from '@/core/constants/Contest';
import type { Amount } from './Amount';
import type { CardContest } from './contest/CardContest';
import { groupDecimal } from './indianGrouping';

/**
 * Every way in which the client writes money. Three of them differ in the paise alone, and screens keep the one that
 * they have: 49.999 reads 49.99 when it is cut, 49.999 as it was sent, and 50 when it is rounded.
 */

const CRORE = 10_000_000;
const LAKH = 100_000;

type SuffixOptions = { shortSuffix?: boolean };

const plural = (unit: string, count: number) => (count > 1 ? `${unit}s` : unit);

/** At most two decimals, cut. */
export const numberCut = (value: Amount) => (value ? groupDecimal(String(value), 2) : '0');
/** The whole fraction. */
export const numberAsSent = (value: Amount) => (value ? groupDecimal(String(value)) : '0');
/** Rounded to two decimals, without trailing zeros. */
export function numberRounded(value: Amount): string {
  const number = Number.parseFloat(String(value)) || 0;
  return groupDecimal(String(Number(number.toFixed(2))));
}

export const rupeesCut = (amount: Amount) => `₹${numberCut(amount)}`;
export const rupeesRounded = (amount: Amount) => `₹${numberRounded(amount)}`;

/** A fee: nothing to pay reads "Free". */
export const feeCut = (amount: Amount) => (amount ? rupeesCut(amount) : 'Free');
export const feeAsSent = (amount: Amount) => (amount ? `₹${numberAsSent(amount)}` : 'Free');
export const feeRounded = (amount: Amount) => (amount ? rupeesRounded(amount) : 'Free');
/** Here a fee that is missing isn't free. */
export const formatEntryFee = (fee: Amount) => (fee === 0 ? 'Free' : rupeesRounded(fee));

/** Beside a field that the user is still filling in. */
export const typedFeeCut = (amount: Amount) => (amount ? rupeesCut(amount) : '₹');
export const typedFeeRounded = (amount: Amount) => (amount ? rupeesRounded(amount) : '₹');

/** Whole rupees, or the invitation to add some. */
export const formatUserBalance = (balance: Amount) =>
  balance ? `₹${groupDecimal(String(balance), 0)}` : 'Add Cash';

/** Whole lakhs are told in words, and from a hundred of them in crores. */
export function prizeInWords(amount: Amount): string {
  if (!amount) return '₹0';
  const value = Number(amount) % 1 ? Number(amount).toFixed(2) : amount;
  const lakhs = Number(value) / LAKH;
  if (!(lakhs >= 1) || lakhs % 1) return rupeesCut(value);
  const [count, unit] = lakhs >= 100 ? [lakhs / 100, 'Crore'] : [lakhs, 'Lakh'];
  return `₹${count} ${plural(unit, count)}`;
}

/** Whole lakhs in words; cards never speak of crores here. */
export function prizeOfCard({ prizeType, totalPrizeAmount }: CardContest = {}): string {
  if (prizeType === Contest.PRIZE_TYPE.PRACTICE) return 'NA';
  if (!totalPrizeAmount) return '₹ 0';
  const lakhs = totalPrizeAmount / LAKH;
  return lakhs >= 1 && lakhs % 1 === 0
    ? `₹${lakhs} ${plural('Lakh', lakhs)}`
    : rupeesRounded(totalPrizeAmount);
}

/** Cut, so that no prize reads higher than it is. */
export function formatWithoutRounding(value: number | null | undefined, decimals = 2): number {
  if (!value || Math.abs(value) < 10 ** -decimals) return 0;
  const text = String(value);
  const point = text.indexOf('.');
  return point < 0 ? value : Number(text.slice(0, point + 1 + decimals));
}

export function formatPrizeMoneyInCrores(
  amount: number | null | undefined,
  { shortSuffix = false }: SuffixOptions = {},
): string {
  if (!amount) return '₹0';
  if (amount < LAKH) return rupeesRounded(amount);
  if (amount < CRORE) {
    const lakhs = formatWithoutRounding(amount / LAKH);
    return `₹${lakhs} ${plural('Lakh', lakhs)}`;
  }
  const crores = formatWithoutRounding(amount / CRORE);
  return `₹${crores} ${shortSuffix ? 'Cr.' : plural('Crore', crores)}`;
}

/** Words only where they tell the amount exactly. */
export function formatMoneyInString(
  amount: number | null | undefined,
  { shortSuffix = false }: SuffixOptions = {},
): string {
  if (!amount) return '0';
  const { length } = String(amount);
  if (length > 7 && amount % LAKH === 0) {
    const crores = amount / CRORE;
    return `${crores} ${shortSuffix ? 'Cr.' : plural('Crore', crores)}`;
  }
  if ((length === 6 || length === 7) && amount % 1000 === 0) {
    const lakhs = amount / LAKH;
    return `${lakhs} ${shortSuffix ? 'L.' : plural('Lakh', lakhs)}`;
  }
  return numberRounded(amount);
}

export function formatPrizeForMatchTile(
  amount: number | null | undefined,
  { isRestrictedSpace = false }: { isRestrictedSpace?: boolean } = {},
): string {
  if (!amount || amount < 0) return '0';
  if (amount >= CRORE) return `${formatWithoutRounding(amount / CRORE)}${isRestrictedSpace ? 'Cr' : ' Cr.'}`;
  if (amount >= LAKH) return `${formatWithoutRounding(amount / LAKH)}${isRestrictedSpace ? 'L' : ' L.'}`;
  if (amount >= 1000) return `${formatWithoutRounding(amount / 1000)}${isRestrictedSpace ? 'K' : ' K'}`;
  return String(amount);
}

/** The epsilon lifts what a double stores slightly too low: 1.005 gives 1.01. */
export const roundToTwoDecimal = (value: Amount) =>
  Math.round((Number(value || 0) + Number.EPSILON) * 100) / 100 || 0;

export function getIntegerAndDecimalString(value: Amount): { integerPart?: string; decimalPart?: string } {
  if (!value) return {};
  const [integerPart, decimalPart] = Number(value).toFixed(2).split('.');
  return { integerPart, decimalPart };
}
