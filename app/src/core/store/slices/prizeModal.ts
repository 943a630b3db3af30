import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type { showPrizeModal } from '@/core/actions/prizeModalActions';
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
    .addCase(ActionTypes.SHOW_PRIZE_MODAL, (_, { payload }: ReturnType<typeof showPrizeModal>) => payload)
    .addCase(ActionTypes.HIDE_PRIZE_MODAL, () => initialPrizeModalState);
});
