import type { JoinCallback } from '@/core/store/slices/joinFlow';
import { ActionTypes } from './ActionTypes';

export const startJoinFlow = (joinCallback: JoinCallback) => ({
  type: ActionTypes.JOIN_FLOW_START,
  payload: { joinCallback },
});

export const addCashSuccess = () => ({ type: ActionTypes.JOIN_FLOW_CASH_ADDED });

export const resetJoinFlow = () => ({ type: ActionTypes.RESET_JOIN_FLOW });
