/*
 * Remembers a join that waits for cash, and whether cash has come since, until a reset drops both.
 */
import { createReducer } from '@reduxjs/toolkit';
import { addCashSuccess, resetJoinFlow, startJoinFlow } from '@/core/actions/joinFlowActions';

/** Repeats the join that lacked cash. */
export type JoinCallback = () => void;

type JoinFlowState = { joinCallback: JoinCallback | null; addCashSuccess: boolean };

const initialJoinFlowState: JoinFlowState = { joinCallback: null, addCashSuccess: false };

export const joinFlowReducer = createReducer(initialJoinFlowState, (builder) => {
  builder
    .addCase(startJoinFlow, (state, { payload }) => {
      // `addCashSuccess` stays as it is, so cash that came for the replaced join counts for this
      // one.
      state.joinCallback = payload.joinCallback;
    })
    .addCase(addCashSuccess, (state) => {
      if (state.joinCallback) state.addCashSuccess = true;
    })
    .addCase(resetJoinFlow, () => initialJoinFlowState);
});
