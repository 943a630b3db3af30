/*
 * Opens and closes the two error displays, a general one and one for location errors. Each has its
 * own pair of actions, so closing one sends nothing to the other.
 */
import { createAction } from '@reduxjs/toolkit';
import { ActionTypes } from './ActionTypes';

/**
 * Service codes come as numbers or as text such as "ETIMEDOUT".
 */
type Code = number | string;

/** Shown as a dialog unless `type` is "TOAST". */
export const showGenericError = createAction(
  ActionTypes.SHOW_GEN_ERROR,
  (errorMsg?: string, type?: string, errorCode?: Code) => ({ payload: { errorMsg, type, errorCode } }),
);

export const closeGenericError = createAction(ActionTypes.CLOSE_GEN_ERROR);

export const showLocationError = createAction(
  ActionTypes.SHOW_LOCATION_ERROR,
  (errorMsg?: string, errorCode?: Code) => ({ payload: { errorMsg, errorCode } }),
);

export const closeLocationError = createAction(ActionTypes.CLOSE_LOCATION_ERROR);
