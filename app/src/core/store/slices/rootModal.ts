/*
 * Keeps a single flag, raised by one action and lowered by another. No payload is read, so the
 * state says that the overlay is wanted but not why.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import { closeRootModal } from '@/core/actions/notifierActions';

/** Whether the event-driven overlay is wanted. */
type RootModalState = { show: boolean };

const initialRootModalState: RootModalState = { show: false };

export const rootModalReducer = createReducer(initialRootModalState, (builder) => {
  builder
    .addCase(ActionTypes.SHOW_PLO, () => ({ show: true }))
    .addCase(closeRootModal, () => ({ show: false }))
    .addCase(ActionTypes.RESET_STORE, () => initialRootModalState);
});
