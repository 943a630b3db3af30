import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';

/** Whether the event-driven overlay is wanted. */
type RootModalState = { show: boolean };

const initialRootModalState: RootModalState = { show: false };

export const rootModalReducer = createReducer(initialRootModalState, (builder) => {
  builder
    .addCase(ActionTypes.SHOW_PLO, () => ({ show: true }))
    .addCase(ActionTypes.HIDE_PLO, () => ({ show: false }))
    .addCase(ActionTypes.RESET_STORE, () => initialRootModalState);
});
