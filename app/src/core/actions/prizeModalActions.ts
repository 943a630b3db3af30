import type { PrizeModalState } from '@/core/store/slices/prizeModal';
import { ActionTypes } from './ActionTypes';

export const showPrizeModal = ({ currentContestId, modalVisibleType }: PrizeModalState) => ({
  type: ActionTypes.SHOW_PRIZE_MODAL,
  payload: { currentContestId, modalVisibleType },
});

export const hidePrizeModal = () => ({ type: ActionTypes.HIDE_PRIZE_MODAL });
