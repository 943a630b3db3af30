/*
 * Opens and closes the coins modal through the store.
 */
import { createAction } from '@reduxjs/toolkit';
import type { CoinsModalState } from '@/core/store/slices/coinsModal';
import { ActionTypes } from './ActionTypes';

/**
 * `extra` is spread last, so a field in it wins over the default beside it.
 */
export const showCoinsModal = createAction(
  ActionTypes.SHOW_COINS_MODAL,
  (extra: Partial<CoinsModalState> = {}) => ({ payload: { coinsModalVisible: true, ...extra } }),
);

export const hideCoinsModal = createAction(ActionTypes.HIDE_COINS_MODAL);
