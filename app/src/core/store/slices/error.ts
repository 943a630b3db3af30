import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import {
  closeGenericError,
  closeLocationError,
  showGenericError,
  showLocationError,
} from '@/core/actions/errorActions';

/** The generic and the location error share message and code: each shows what the last one left. */
type ErrorState = {
  showGenericError: boolean;
  errorMsg?: string | null;
  /** "TOAST" asks for a toast, anything else for a dialog. */
  type?: string | null;
  errorCode?: number | string;
  showLocationError?: boolean;
};

const initialErrorState: ErrorState = { showGenericError: false, errorMsg: null, errorCode: 0 };

export const errorReducer = createReducer(initialErrorState, (builder) => {
  builder
    .addCase(showGenericError, (state, { payload }) => ({
      ...state,
      ...payload,
      showGenericError: true,
    }))
    .addCase(closeGenericError, (state) => {
      state.showGenericError = false;
      state.errorMsg = '';
      state.type = null;
      state.errorCode = 0;
    })
    .addCase(showLocationError, (state, { payload }) => ({
      ...state,
      ...payload,
      // A generic error that was closed by its cross still counts as shown, and would open again with this
      // message.
      showGenericError: false,
      showLocationError: true,
    }))
    .addCase(closeLocationError, (state) => {
      state.showLocationError = false;
      state.errorMsg = '';
      state.errorCode = 0;
    })
    .addCase(ActionTypes.RESET_STORE, () => initialErrorState);
});
