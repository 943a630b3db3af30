/**
 * These types describe what a user may add as cash and whether adding is authorized at all. The
 * details wrap the limits and leave them optional, so a reader has to cope with their absence, but
 * limits that are present have every field.
 */
export type AddCashLimits = {
  maxLimit: number;
  dailyLimit: number;
  monthlyAddCashLimit: number;
  netCashAddedThisMonth: number;
  netCashAddedToday: number;
  amtWithdrawRequestedThisMonth: number;
  amtWithdrawPickedUpThisMonth: number;
  amountWithdrawnThisMonth: number;
  amtWithdrawRequestedToday: number;
  amtWithdrawPickedUpToday: number;
  amountWithdrawnToday: number;
  balCumulativeCash: number;
  availableAmount: number;
  last48HoursLimitChangedDate: string | number | null;
  /** 1 to 3: not uploaded. */
  newKycStatus: number;
};

export type AddCashDetails = {
  isAuthorized?: boolean;
  addCashMinAmount?: number;
  limits?: AddCashLimits;
  bonusDetails?: unknown[];
  paymentModes?: { path: number; UPI_INTENT?: { info: { gateway: string } }[] };
  /** blocked 1, message 2, not allowed 3, address missing 4, jurisdiction 5, e-mail unverified 10 */
  authorizationCode?: number;
  authorizationMsg?: string;
};
