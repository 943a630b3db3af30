import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';

/** Whether the app-rating prompt is wanted. */
type RatingModalState = { show: boolean };

const initialRatingModalState: RatingModalState = { show: false };

export const ratingModalReducer = createReducer(initialRatingModalState, (builder) => {
  builder
    .addCase(ActionTypes.SHOW_APP_RATING_MODAL, () => ({ show: true }))
    .addCase(ActionTypes.CLOSE_APP_RATING_MODAL, () => ({ show: false }))
    .addCase(ActionTypes.RESET_STORE, () => initialRatingModalState);
});
