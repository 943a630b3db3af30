/*
 * Marks the steps of joining a contest: the start, cash added on the way, and the reset.
 */
import { createAction } from '@reduxjs/toolkit';
import type { JoinCallback } from '@/core/store/slices/joinFlow';
import { ActionTypes } from './ActionTypes';

/**
 * The callback itself is kept in the payload, so this action cannot be serialized.
 */
export const startJoinFlow = createAction(ActionTypes.JOIN_FLOW_START, (joinCallback: JoinCallback) => ({
  payload: { joinCallback },
}));

export const addCashSuccess = createAction(ActionTypes.JOIN_FLOW_CASH_ADDED);

export const resetJoinFlow = createAction(ActionTypes.RESET_JOIN_FLOW);
