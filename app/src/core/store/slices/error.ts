import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type { CaseAction } from '../caseAction';

/** The generic and the location error share message and code: each shows what the last one left. */
type ErrorState = {
  showGenericError: boolean;
  errorMsg?: string | null;
  /** "TOAST" asks for a toast, anything else for a dialog. */
  type?: string | null;
  errorCode?: number | string;
  showLocationError?: boolean;
};

export type GenericError = Pick<ErrorState, 'errorMsg' | 'type' | 'errorCode'>;
export type LocationError = Pick<ErrorState, 'errorMsg' | 'errorCode'>;

const initialErrorState: ErrorState = { showGenericError: false, errorMsg: null, errorCode: 0 };

export const errorReducer = createReducer(initialErrorState, (builder) => {
  builder
    .addCase(ActionTypes.SHOW_GEN_ERROR, (state, { payload }: CaseAction<GenericError>) => ({
      ...state,
      ...payload,
      showGenericError: true,
    }))
    .addCase(ActionTypes.CLOSE_GEN_ERROR, (state) => {
      state.showGenericError = false;
      state.errorMsg = '';
      state.type = null;
      state.errorCode = 0;
    })
    .addCase(ActionTypes.SHOW_LOCATION_ERROR, (state, { payload }: CaseAction<LocationError>) => ({
      ...state,
      ...payload,
      showLocationError: true,
    }))
    .addCase(ActionTypes.CLOSE_LOCATION_ERROR, (state) => {
      state.showLocationError = false;
      state.errorMsg = '';
      state.errorCode = 0;
    })
    .addCase(ActionTypes.RESET_STORE, () => initialErrorState);
});
