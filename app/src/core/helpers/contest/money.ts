import { Contest } from '@/core/constants/Contest';
import type { Amount } from '../Amount';
import { groupDecimal } from '../indianGrouping';
import type { CardContest } from './CardContest';

const CRORE = 10_000_000;
const LAKH = 100_000;

type SuffixOptions = { shortSuffix?: boolean };

const plural = (unit: string, count: number) => (count > 1 ? `${unit}s` : unit);

/** Rounded to two decimals, without trailing zeros. */
export function numberWithCommas(value: Amount): string {
  const number = Number.parseFloat(String(value)) || 0;
  return groupDecimal(String(Number(number.toFixed(2))));
}

export const formatMoney = (amount: Amount) => `₹${numberWithCommas(amount)}`;
export const formatEntryFee = (fee: Amount) => (fee === 0 ? 'Free' : formatMoney(fee));
export const formatVariableFee = formatMoney;
/** Beside a field that the user is still filling in. */
export const formatVariableFeeText = (amount: Amount) => (amount ? formatMoney(amount) : '₹');

/** Whole lakhs in words; cards never speak of crores here. */
export function formatPrizeMoney({ prizeType, totalPrizeAmount }: CardContest = {}): string {
  if (prizeType === Contest.PRIZE_TYPE.PRACTICE) return 'NA';
  if (!totalPrizeAmount) return '₹ 0';
  const lakhs = totalPrizeAmount / LAKH;
  return lakhs >= 1 && lakhs % 1 === 0 ? `₹${lakhs} ${plural('Lakh', lakhs)}` : formatMoney(totalPrizeAmount);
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
  if (amount < LAKH) return formatMoney(amount);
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
  return numberWithCommas(amount);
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
