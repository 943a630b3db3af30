/*
 * Keeps a single flag that one action raises and another lowers. Each case returns a whole state,
 * so repeating an action changes nothing, and a store reset lowers the flag too.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import { closeAppRatingModal } from '@/core/actions/notifierActions';

/** Whether the app-rating prompt is wanted. */
type RatingModalState = { show: boolean };

const initialRatingModalState: RatingModalState = { show: false };

export const ratingModalReducer = createReducer(initialRatingModalState, (builder) => {
  builder
    .addCase(ActionTypes.SHOW_APP_RATING_MODAL, () => ({ show: true }))
    .addCase(closeAppRatingModal, () => ({ show: false }))
    .addCase(ActionTypes.RESET_STORE, () => initialRatingModalState);
});
