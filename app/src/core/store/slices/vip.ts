/*
 * Tracks the request for the VIP details. Unlike a store reset, the start and a failure leave
 * `vipInfo` alone, so details loaded earlier stay available during a reload or after an error.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import { getVipInfoFailure, getVipInfoStart, getVipInfoSuccess } from '@/core/actions/vipActions';
import type { VipClubInfo } from '@/core/records/money';

type VipState = { loading: boolean; vipInfo: Partial<VipClubInfo>; error?: string | null };

const initialVipState: VipState = { loading: false, vipInfo: {} };

export const vipReducer = createReducer(initialVipState, (builder) => {
  builder
    .addCase(ActionTypes.RESET_STORE, () => initialVipState)
    .addCase(getVipInfoStart, (state) => {
      // The error of an earlier attempt also stays until the next outcome.
      state.loading = true;
    })
    .addCase(getVipInfoSuccess, (state, { payload }) => {
      state.loading = false;
      state.error = null;
      state.vipInfo = payload;
    })
    .addCase(getVipInfoFailure, (state, { payload }) => {
      state.loading = false;
      state.error = payload;
    });
});
