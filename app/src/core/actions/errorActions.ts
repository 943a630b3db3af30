import type { AppThunk } from '@/core/store/appStore';
import type { GenericError, LocationError } from '@/core/store/slices/error';
import { ActionTypes } from './ActionTypes';

/** Shown as a dialog unless `type` is "TOAST". */
export const showGenericError =
  (errorMsg?: string, type?: string, errorCode?: number | string): AppThunk =>
  (dispatch) => {
    const payload: GenericError = { errorMsg, type, errorCode };
    dispatch({ type: ActionTypes.SHOW_GEN_ERROR, payload });
  };

export const closeGenericError = (): AppThunk => (dispatch) => {
  dispatch({ type: ActionTypes.CLOSE_GEN_ERROR });
};

export const showLocationError =
  (errorMsg?: string, errorCode?: number | string): AppThunk =>
  (dispatch) => {
    const payload: LocationError = { errorMsg, errorCode };
    dispatch({ type: ActionTypes.SHOW_LOCATION_ERROR, payload });
  };

export const closeLocationError = (): AppThunk => (dispatch) => {
  dispatch({ type: ActionTypes.CLOSE_LOCATION_ERROR });
};
