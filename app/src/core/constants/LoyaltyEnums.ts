/**
 * Numbers and texts for loyalty. `SplitTest` compares its journey with `LOYALTY_AB_PATH`: 3 or 4
 * shows VIP, 2 or 4 shows perks or coins.
 */
export const LoyaltyEnums = {
  /** Which loyalty features the user has. */
  LOYALTY_AB_PATH: {
    CONTROL: 1,
    BOOSTER_BUT_NOT_VIP: 2,
    NOT_BOOSTER_BUT_VIP: 3,
    BOTH_BOOSTER_AND_VIP: 4,
  },
  BOOSTER_APPLICABILITY_CASES: {
    TYPE_NONE: 0,
    CASE_AVAILABLE: 1,
    CASE_COINSDEFICIENT: 2,
    CASE_APPLY: 3,
    CASE_APPLIED: 4,
    CASE_APPLYPLUS: 5,
  },
  ActiveTransactionStatus: { Earned: 'earned', Spent: 'spent', Expired: 'expired', None: 'none' },
} as const;
