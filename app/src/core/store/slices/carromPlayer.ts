import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type { CarromProfile } from '@/core/records/carrom';
import type { CaseAction } from '../caseAction';

type Profile = Partial<Omit<CarromProfile, 'stats'>> & { stats: Partial<CarromProfile['stats']> };

type CarromPlayerState = {
  loading: boolean;
  profile: Profile;
  error?: null;
  profilePopupVisible: boolean;
};

const initialCarromPlayerState: CarromPlayerState = {
  loading: false,
  profile: { stats: {} },
  profilePopupVisible: false,
};

export const carromPlayerReducer = createReducer(initialCarromPlayerState, (builder) => {
  builder
    .addCase(ActionTypes.RESET_STORE, () => initialCarromPlayerState)
    .addCase(ActionTypes.GET_PLAYER_DATA_STARTED, (state) => {
      state.loading = true;
    })
    .addCase(ActionTypes.GET_PLAYER_DATA_SUCCESS, (state, { payload }: CaseAction<CarromProfile>) => {
      state.loading = false;
      state.error = null;
      state.profile = payload;
    })
    .addCase(ActionTypes.GET_PLAYER_DATA_FAILURE, (state) => {
      state.loading = false;
    })
    .addCase(ActionTypes.SHOW_CARROM_PLAYER_PROFILE, (state) => {
      state.profilePopupVisible = true;
    })
    .addCase(ActionTypes.HIDE_CARROM_PLAYER_PROFILE, (state) => {
      state.profilePopupVisible = false;
    });
});
