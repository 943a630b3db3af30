import { createReducer } from '@reduxjs/toolkit';
import { hidePrizeModal, showPrizeModal } from '@/core/actions/prizeModalActions';
import { Contest } from '@/core/constants/Contest';

const { PRIZE_MODAL_TYPE } = Contest;

/** A request to show the prize structure of a contest of the open match. */
export type PrizeModalState = {
  /** 0 without a request. */
  currentContestId: number;
  modalVisibleType: (typeof PRIZE_MODAL_TYPE)[keyof typeof PRIZE_MODAL_TYPE];
};

const initialPrizeModalState: PrizeModalState = {
  currentContestId: 0,
  modalVisibleType: PRIZE_MODAL_TYPE.NONE,
};

export const prizeModalReducer = createReducer(initialPrizeModalState, (builder) => {
  builder
    .addCase(showPrizeModal, (_, { payload }) => payload)
    .addCase(hidePrizeModal, () => initialPrizeModalState);
});
