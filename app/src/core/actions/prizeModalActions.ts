/*
 * Defines the actions that show and hide the prize modal; showing copies just two named fields, so
 * extra properties are dropped.
 */
import { createAction } from '@reduxjs/toolkit';
import type { PrizeModalState } from '@/core/store/slices/prizeModal';
import { ActionTypes } from './ActionTypes';

export const showPrizeModal = createAction(
  ActionTypes.SHOW_PRIZE_MODAL,
  ({ currentContestId, modalVisibleType }: PrizeModalState) => ({
    payload: { currentContestId, modalVisibleType },
  }),
);

export const hidePrizeModal = createAction(ActionTypes.HIDE_PRIZE_MODAL);
