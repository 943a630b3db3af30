/*
 * Measures how far a user is from VIP status by the club data. The required amount comes first,
 * because both the missing amount and the percentage are worked out from it.
 */
import { VipEnums } from '@/core/constants/VipEnums';
import { roundToTwoDecimal } from '@/core/helpers/money';
import type { VipClubInfo } from '@/core/records/money';

/** Empty until the service has answered. */
type Club = Partial<VipClubInfo> | null | undefined;

const { VIP_CLUB_ID, NON_VIP_CLUB_ID } = VipEnums.VIP_CLUB_ENUMS;

export const isUserVip = (club: Club) => club?.currentClub?.id === VIP_CLUB_ID;

export function requiredAmountForVip(club: Club): number {
  // Only a member of the non-VIP club is measured against the next club. Without club data the
  // requirement is 0.
  const wanted = club?.currentClub?.id === NON_VIP_CLUB_ID ? club.nextClub : club?.currentClub;
  return wanted?.cashSpendAmountRequired ?? 0;
}

/** What a user has yet to play for. */
export const missingToVip = (required: number, spent: number) =>
  Math.max(0, roundToTwoDecimal(required - spent));

export function vipData(club: Club) {
  const cashSpendAmountRequired = requiredAmountForVip(club);
  const spent = club?.amountSpent ?? 0;
  // The check avoids dividing by zero. Spending 250 of 1000 gives 25, and spending more than
  // required gives over 100.
  const percent = cashSpendAmountRequired ? (spent / cashSpendAmountRequired) * 100 : 0;
  return {
    cashSpendAmountRequired,
    amountToSpendToBecomeVip: missingToVip(cashSpendAmountRequired, spent),
    isVip: isUserVip(club),
    /** In percent of what is required. */
    amountSpentByNonVip: Number(percent.toFixed(1)),
  };
}
