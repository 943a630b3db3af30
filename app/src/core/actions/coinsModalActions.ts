import type { CoinsModalState } from '@/core/store/slices/coinsModal';
import { ActionTypes } from './ActionTypes';

export const showCoinsModal = (extra: Partial<CoinsModalState> = {}) => ({
  type: ActionTypes.SHOW_COINS_MODAL,
  payload: { coinsModalVisible: true, ...extra },
});

export const hideCoinsModal = () => ({ type: ActionTypes.HIDE_COINS_MODAL });
