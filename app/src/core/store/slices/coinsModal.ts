/*
 * Opens and closes the coins overlay. Opening lays the payload over the state, so a field it
 * leaves out keeps its value; closing leaves `infoBtnClicked` as it was.
 */
import { createReducer } from '@reduxjs/toolkit';
import { hideCoinsModal, showCoinsModal } from '@/core/actions/coinsModalActions';

export type CoinsModalState = {
  coinsModalVisible: boolean;
  /** "yes" once the overlay was opened from the info button. */
  infoBtnClicked: 'yes' | 'no';
};

const initialCoinsModalState: CoinsModalState = { coinsModalVisible: false, infoBtnClicked: 'no' };

export const coinsModalReducer = createReducer(initialCoinsModalState, (builder) => {
  builder
    .addCase(showCoinsModal, (state, { payload }) => ({
      ...state,
      ...payload,
    }))
    .addCase(hideCoinsModal, (state) => {
      state.coinsModalVisible = false;
    });
});
