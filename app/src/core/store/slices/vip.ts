import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type { VipClubInfo } from '@/core/records/money';
import type { CaseAction } from '../caseAction';

type VipState = { loading: boolean; vipInfo: Partial<VipClubInfo>; error?: string | null };

const initialVipState: VipState = { loading: false, vipInfo: {} };

export const vipReducer = createReducer(initialVipState, (builder) => {
  builder
    .addCase(ActionTypes.RESET_STORE, () => initialVipState)
    .addCase(ActionTypes.GET_VIP_INFO_START, (state) => {
      state.loading = true;
    })
    .addCase(ActionTypes.GET_VIP_INFO_SUCCESS, (state, { payload }: CaseAction<Partial<VipClubInfo>>) => {
      state.loading = false;
      state.error = null;
      state.vipInfo = payload;
    })
    .addCase(ActionTypes.GET_VIP_INFO_FAILURE, (state, { payload }: CaseAction<string>) => {
      state.loading = false;
      state.error = payload;
    });
});
