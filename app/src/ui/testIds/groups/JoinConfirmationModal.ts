import type { IdValue } from '../IdValue';

export const JoinConfirmationModal = {
  joinConfirmationTargetScore: 'join-confirmation-modal-target-score',
  joinConfirmationChosenReward: 'join-confirmation-modal-chosen-reward',
  joinConfirmationEntryFee: 'join-confirmation-modal-entry-fee',
  joinConfirmationTotalWinnings: 'join-confirmation-modal-total-winnings',
  joinConfirmationOverlayText: 'join-confirmation-modal-overlay-text',
  joinConfirmationBoosterIcon: (boosterId: IdValue) => `booster-icon-${boosterId}`,
  joinConfirmationBoosterName: (boosterId: IdValue) => `booster-name-${boosterId}`,
  joinConfirmationBoosterCoins: (boosterId: IdValue) => `booster-coins-${boosterId}`,
  joinConfirmationBoosterTitle: 'booster-title',
  userPoints: 'user-points',
  realCashRadio: 'real_cash_radio',
  bonusCashRadio: 'bonus_cash_radio',
} as const;
