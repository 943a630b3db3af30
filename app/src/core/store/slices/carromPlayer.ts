/*
 * Follows the request for a carrom player's profile and, apart from it, whether the profile popup
 * is open. Showing or hiding the popup neither starts a request nor clears the profile.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import {
  getPlayerDataFailure,
  getPlayerDataStarted,
  getPlayerDataSuccess,
  hidePlayerProfile,
  showPlayerProfile,
} from '@/core/actions/carromPlayerActions';
import type { CarromProfile } from '@/core/records/carrom';

/**
 * `stats` is there even before the first reply, so a reader can reach into it without a check,
 * though each figure may be absent.
 */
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
    .addCase(getPlayerDataStarted, (state) => {
      state.loading = true;
    })
    .addCase(getPlayerDataSuccess, (state, { payload }) => {
      state.loading = false;
      state.error = null;
      state.profile = payload;
    })
    .addCase(getPlayerDataFailure, (state) => {
      // Only the loading ends here: the profile of the last success stays.
      state.loading = false;
    })
    .addCase(showPlayerProfile, (state) => {
      state.profilePopupVisible = true;
    })
    .addCase(hidePlayerProfile, (state) => {
      state.profilePopupVisible = false;
    });
});
