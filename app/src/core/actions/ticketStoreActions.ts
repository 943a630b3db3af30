import { ActionTypes } from './ActionTypes';

export const setInProcessPurchase = (ticketId: number) => ({
  type: ActionTypes.PASS_PURCHASE_IN_PROGRESS,
  payload: { ticketId },
});

export const clearInProcessPurchase = () => ({ type: ActionTypes.RESET_PASS_PURCHASE_IN_PROGRESS });

export const markAddCashSuccess = () => ({ type: ActionTypes.MARK_ADDCASH_SUCCESS });
