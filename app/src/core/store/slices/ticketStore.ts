import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type { setInProcessPurchase } from '@/core/actions/ticketStoreActions';

/** The pass whose purchase waits until the user has added cash. */
type TicketStoreState = { inProgressTicketId: number | null; addCashComplete: boolean };

const initialTicketStoreState: TicketStoreState = { inProgressTicketId: null, addCashComplete: false };

export const ticketStoreReducer = createReducer(initialTicketStoreState, (builder) => {
  builder
    .addCase(
      ActionTypes.PASS_PURCHASE_IN_PROGRESS,
      (state, { payload }: ReturnType<typeof setInProcessPurchase>) => {
        state.inProgressTicketId = payload.ticketId;
      },
    )
    .addCase(ActionTypes.MARK_ADDCASH_SUCCESS, (state) => {
      state.addCashComplete = true;
    })
    .addCase(ActionTypes.RESET_PASS_PURCHASE_IN_PROGRESS, () => initialTicketStoreState);
});
