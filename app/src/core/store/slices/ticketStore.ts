/*
 * Remembers which pass was being bought while cash is added. The id and the completion flag are
 * set by separate actions, and clearing resets both.
 */
import { createReducer } from '@reduxjs/toolkit';
import {
  clearInProcessPurchase,
  markAddCashSuccess,
  setInProcessPurchase,
} from '@/core/actions/ticketStoreActions';

/** The pass whose purchase waits until the user has added cash. */
type TicketStoreState = { inProgressTicketId: number | null; addCashComplete: boolean };

const initialTicketStoreState: TicketStoreState = { inProgressTicketId: null, addCashComplete: false };

export const ticketStoreReducer = createReducer(initialTicketStoreState, (builder) => {
  builder
    .addCase(setInProcessPurchase, (state, { payload }) => {
      // Leaves `addCashComplete` as it is; clearing is what lowers it.
      state.inProgressTicketId = payload.ticketId;
    })
    .addCase(markAddCashSuccess, (state) => {
      state.addCashComplete = true;
    })
    .addCase(clearInProcessPurchase, () => initialTicketStoreState);
});
