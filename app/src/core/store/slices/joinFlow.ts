import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type { startJoinFlow } from '@/core/actions/joinFlowActions';

/** Repeats the join that lacked cash. */
export type JoinCallback = () => void;

type JoinFlowState = { joinCallback: JoinCallback | null; addCashSuccess: boolean };

const initialJoinFlowState: JoinFlowState = { joinCallback: null, addCashSuccess: false };

export const joinFlowReducer = createReducer(initialJoinFlowState, (builder) => {
  builder
    .addCase(ActionTypes.JOIN_FLOW_START, (state, { payload }: ReturnType<typeof startJoinFlow>) => {
      state.joinCallback = payload.joinCallback;
    })
    .addCase(ActionTypes.JOIN_FLOW_CASH_ADDED, (state) => {
      if (state.joinCallback) state.addCashSuccess = true;
    })
    .addCase(ActionTypes.RESET_JOIN_FLOW, () => initialJoinFlowState);
});
