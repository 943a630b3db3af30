import dayjs from 'dayjs';
import type { WalletInfo } from '@/core/records/money';

/** What is still to be released of the bonuses that haven't expired, in rupees. */
export function liveBonus(list: WalletInfo['bonusList']['bonusList'] | undefined, now: number): number {
  let sum = 0;
  for (const { bonusExpiryDate, totalBonusAmount = 0, bonusAmountReleased = 0 } of list ?? []) {
    if (bonusExpiryDate && dayjs(bonusExpiryDate).isAfter(now)) sum += totalBonusAmount - bonusAmountReleased;
  }
  return Math.round(sum * 100) / 100;
}
