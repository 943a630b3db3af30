/*
 * Builds plain actions for the state of a purchase; only the one that starts it carries data, the
 * `ticketId`.
 */
import { createAction } from '@reduxjs/toolkit';
import { ActionTypes } from './ActionTypes';

export const setInProcessPurchase = createAction(
  ActionTypes.PASS_PURCHASE_IN_PROGRESS,
  (ticketId: number) => ({ payload: { ticketId } }),
);

export const clearInProcessPurchase = createAction(ActionTypes.RESET_PASS_PURCHASE_IN_PROGRESS);

export const markAddCashSuccess = createAction(ActionTypes.MARK_ADDCASH_SUCCESS);
