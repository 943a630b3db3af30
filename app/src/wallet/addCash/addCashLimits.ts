import { LegacyEnums } from '@/core/constants/LegacyEnums';
import type { AddCashDetails, AddCashLimits } from '@/core/records/addCash';

const { LIMIT_TYPE, ALLOW_KYC_UPLOAD_STATUS } = LegacyEnums;

export type LimitedAddCash = Pick<AddCashDetails, 'addCashMinAmount'> & { limits: AddCashLimits };
type LimitType = (typeof LIMIT_TYPE)[keyof typeof LIMIT_TYPE];

/** Which limit stands in the way of a deposit, how much is still possible, and what the user is shown of it. */
export type AddCashLimitEvaluation = {
  /** Highest monthly and daily limit; added this month and today; the limit that the user has chosen. */
  MML: number;
  DDL: number;
  MD: number;
  DD: number;
  CAL: number;
  monthlyWithdrawalAmt: number;
  dailyWithdrawalAmt: number;
  /** What is left of the three limits. */
  MMLR: number;
  DLR: number;
  /** What may be added of the desired amount. */
  ADA: number;
  CLR: number;
  DA: number;
  /** The most that can be added once the limit is changed. */
  MCA: number;
  kycUploaded: boolean;
  limitType: LimitType | null;
  showSlider: boolean;
  selectedAmountMsg: boolean;
  maxAmountMsg: boolean;
  showActionArea: boolean;
  headerCollapsed: boolean;
  showCollapsibleHeader: boolean;
  ctaSubText: boolean;
  ctaText: string | null;
  userKycStatus: number;
  /** The rules that were taken, for whoever looks into a decision. */
  evalStack: (string | number)[] | null;
};

const left = (limit: number, added: number, withdrawn: number) => Math.max(0, limit - added + withdrawn);

function startOf(limits: AddCashLimits, desiredAmount: number): AddCashLimitEvaluation {
  const monthlyWithdrawalAmt =
    limits.amtWithdrawRequestedThisMonth +
    limits.amtWithdrawPickedUpThisMonth +
    limits.amountWithdrawnThisMonth;
  const dailyWithdrawalAmt =
    limits.amtWithdrawRequestedToday + limits.amtWithdrawPickedUpToday + limits.amountWithdrawnToday;
  const { maxLimit, dailyLimit, monthlyAddCashLimit, netCashAddedThisMonth, netCashAddedToday } = limits;
  return {
    MML: maxLimit,
    DDL: dailyLimit,
    MD: netCashAddedThisMonth,
    DD: netCashAddedToday,
    CAL: monthlyAddCashLimit,
    monthlyWithdrawalAmt,
    dailyWithdrawalAmt,
    MMLR: left(maxLimit, netCashAddedThisMonth, monthlyWithdrawalAmt),
    DLR: left(dailyLimit, netCashAddedToday, dailyWithdrawalAmt),
    ADA: 0,
    CLR: left(monthlyAddCashLimit, netCashAddedThisMonth, monthlyWithdrawalAmt),
    DA: desiredAmount,
    MCA: 0,
    kycUploaded: !ALLOW_KYC_UPLOAD_STATUS.includes(limits.newKycStatus),
    limitType: null,
    showSlider: false,
    selectedAmountMsg: false,
    maxAmountMsg: false,
    showActionArea: true,
    headerCollapsed: true,
    showCollapsibleHeader: true,
    ctaSubText: false,
    ctaText: null,
    userKycStatus: limits.newKycStatus,
    evalStack: [],
  };
}

type Change = Partial<AddCashLimitEvaluation>;

/** May the user add anything at all? */
function withoutAmount(start: AddCashLimitEvaluation, limits: AddCashLimits, min: number): Change {
  const { DLR, MMLR, CLR, kycUploaded } = start;
  const beforeKyc = limits.balCumulativeCash;
  if (DLR >= min && MMLR >= min && CLR >= min && beforeKyc >= min) {
    return { evalStack: ['DA == 0', 'Proceed to add cash'] };
  }
  if (beforeKyc < min && !kycUploaded) {
    return { limitType: LIMIT_TYPE.KYC_LIMIT, evalStack: ['DA == 0', 'KYCLR < addCashMinAmount'] };
  }
  const blocked: Change = {
    showActionArea: false,
    headerCollapsed: false,
    evalStack: ['DA == 0', 'ELSE::KYCLR < addCashMinAmount', beforeKyc, min],
  };
  if (MMLR < min) return { ...blocked, limitType: LIMIT_TYPE.MAX_MONTHLY };
  if (DLR < min) return { ...blocked, limitType: LIMIT_TYPE.DAILY };
  if (CLR >= min) return blocked;
  const monthly = { ...blocked, limitType: LIMIT_TYPE.MONTHLY };
  if (limits.last48HoursLimitChangedDate) return { ...monthly, MCA: CLR };
  return {
    ...monthly,
    MCA: MMLR,
    showSlider: true,
    ctaText: 'CHANGE LIMIT',
    showActionArea: true,
    headerCollapsed: true,
  };
}

/** The limit that is nearest to its end, in the order that decides between equal ones. */
function nearestLimit(
  { DLR, MMLR, CLR, DA, kycUploaded }: AddCashLimitEvaluation,
  beforeKyc: number,
): Change {
  const least = Math.min(DLR, MMLR, CLR, kycUploaded ? Number.POSITIVE_INFINITY : beforeKyc);
  if (least === beforeKyc) {
    return {
      limitType: LIMIT_TYPE.KYC_LIMIT,
      showCollapsibleHeader: false,
      ADA: beforeKyc,
      ctaText: `Procced to Add Cash ₹${beforeKyc}`,
    };
  }
  if (least === DLR) return { limitType: LIMIT_TYPE.DAILY, ADA: DLR };
  if (least === MMLR) return { limitType: LIMIT_TYPE.MAX_MONTHLY, ADA: MMLR };
  if (DA > DLR) return { limitType: LIMIT_TYPE.DAILY, MCA: DLR, ctaSubText: false, ADA: CLR };
  return { limitType: LIMIT_TYPE.MONTHLY, MCA: MMLR, ADA: CLR };
}

/** May the user add this much? */
function withAmount(start: AddCashLimitEvaluation, limits: AddCashLimits): Change {
  const { DA, DLR, MMLR, CLR, MD, CAL } = start;
  const isChangedLately = !!limits.last48HoursLimitChangedDate;
  const isOverOwnLimit = MD + DA > CAL;
  const shown = { ctaSubText: true, selectedAmountMsg: true, maxAmountMsg: true };
  if (DLR >= DA && MMLR >= DA) {
    const evalStack = ['DLR >= DA && MMLR >= DA'];
    if (!isOverOwnLimit) return { ...shown, evalStack };
    const most = isChangedLately ? { MCA: CLR } : { MCA: MMLR, showSlider: true };
    return { ...shown, evalStack, limitType: LIMIT_TYPE.MONTHLY, ...most, ADA: CLR };
  }
  return {
    ...shown,
    evalStack: ['ELSE::DLR >= DA && MMLR >= DA', DLR, MMLR, CLR],
    ...nearestLimit(start, limits.balCumulativeCash),
    ...(isChangedLately ? { ADA: Math.min(DLR, MMLR, CLR) } : isOverOwnLimit && { showSlider: true }),
  };
}

/** Weighs the user's limits, for an amount or, without one, for adding cash at all. */
export function getACLData(
  { limits, addCashMinAmount = 0 }: LimitedAddCash,
  desiredAmount = 0,
  keepTrace?: boolean,
): AddCashLimitEvaluation {
  const start = startOf(limits, desiredAmount);
  const change = desiredAmount ? withAmount(start, limits) : withoutAmount(start, limits, addCashMinAmount);
  const evaluation = { ...start, ...change };
  return keepTrace === true ? evaluation : { ...evaluation, evalStack: null };
}

/** Whether not even the least amount can be added. */
export const isAclAlreadyHit = ({ limits, addCashMinAmount = 0 }: AddCashDetails) =>
  !!limits && limits.availableAmount < addCashMinAmount;
