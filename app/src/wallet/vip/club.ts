import { VipEnums } from '@/core/constants/VipEnums';
import { roundToTwoDecimal } from '@/core/helpers/money';
import type { VipClubInfo } from '@/core/records/money';

type Club = Partial<VipClubInfo> | undefined;
const { VIP_CLUB_ID, NON_VIP_CLUB_ID } = VipEnums.VIP_CLUB_ENUMS;

export const isMember = (info: Club) => info?.currentClub?.id === VIP_CLUB_ID;

/** Whose monthly amount makes a user a member, or keeps them one. */
export const clubToReach = (info: Club): Partial<VipClubInfo['currentClub']> =>
  (isMember(info) ? info?.currentClub : info?.nextClub) ?? {};

/** Rupees to play for in a month. */
export function requiredAmount(info: Club): number {
  const { currentClub, nextClub } = info ?? {};
  const club = currentClub?.id === NON_VIP_CLUB_ID ? nextClub : currentClub;
  return club?.cashSpendAmountRequired ?? 0;
}

/** Rupees played for this month, without what a sum of doubles adds to them. */
export const amountSpent = (info: Club) => roundToTwoDecimal(info?.amountSpent ?? 0);

/** How full the ring is, in percent. */
export const ringFill = (spent: number | undefined, required: number | undefined) =>
  spent && required ? (spent / required) * 100 : 0;
