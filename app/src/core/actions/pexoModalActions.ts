import type { PexoModalState } from '@/core/store/slices/pexoModal';
import { ActionTypes } from './ActionTypes';

export const showModal = (page: Partial<Omit<PexoModalState, 'visible'>>) => ({
  type: ActionTypes.SHOW_PEXO_MODAL,
  payload: page,
});

export const hideModal = () => ({ type: ActionTypes.HIDE_PEXO_MODAL, payload: {} });
