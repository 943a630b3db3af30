import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type { showCoinsModal } from '@/core/actions/coinsModalActions';

export type CoinsModalState = {
  coinsModalVisible: boolean;
  /** "yes" once the overlay was opened from the info button. */
  infoBtnClicked: 'yes' | 'no';
  [given: string]: unknown;
};

const initialCoinsModalState: CoinsModalState = { coinsModalVisible: false, infoBtnClicked: 'no' };

export const coinsModalReducer = createReducer(initialCoinsModalState, (builder) => {
  builder
    .addCase(ActionTypes.SHOW_COINS_MODAL, (state, { payload }: ReturnType<typeof showCoinsModal>) => ({
      ...state,
      ...payload,
    }))
    .addCase(ActionTypes.HIDE_COINS_MODAL, (state) => {
      state.coinsModalVisible = false;
    });
});
