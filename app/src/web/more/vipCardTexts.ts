import { Msg } from '@/core/constants/Msg';
import { DATE_FORMATS, formatDate, isSameMonth } from '@/core/helpers/DateHelpers';
import { vipData } from '@/core/helpers/UserDataHelpers';
import type { VipClubInfo } from '@/core/records/money';

type CardTexts = {
  isVip: boolean;
  /** In percent. */
  fill: number;
  title: string;
  /** Rupees after the title; 0 hides them. */
  toPlayAmount: number;
  descText: string;
  /** Rupees that a member must still play for in the month in which the membership ends. */
  toRemain?: number;
};

export function vipCardTexts(club: Partial<VipClubInfo>, now: number): CardTexts {
  const { isVip, amountToSpendToBecomeVip: missing, amountSpentByNonVip: fill } = vipData(club);
  if (!isVip) {
    const { playFor: title, unlockBenefits: descText } = Msg.NON_VIP;
    return { isVip, fill, title, toPlayAmount: missing, descText };
  }
  const { endMembershipDate } = club;
  const till = endMembershipDate ? formatDate(endMembershipDate, DATE_FORMATS.FORMAT_1) : '';
  const endsNow = !!endMembershipDate && isSameMonth(endMembershipDate, now);
  return {
    isVip,
    fill,
    title: Msg.COMMON.vipCongrats,
    toPlayAmount: 0,
    descText: Msg.COMMON.vipSubTxt + till,
    toRemain: endsNow && missing > 0 ? missing : undefined,
  };
}
