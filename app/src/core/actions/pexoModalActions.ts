/*
 * Defines the show and hide actions of a modal; a caller may pass part of its state, but not
 * `visible`.
 */
import { createAction } from '@reduxjs/toolkit';
import type { PexoModalState } from '@/core/store/slices/pexoModal';
import { ActionTypes } from './ActionTypes';

export const showModal = createAction<Partial<Omit<PexoModalState, 'visible'>>>(ActionTypes.SHOW_PEXO_MODAL);

export const hideModal = createAction(ActionTypes.HIDE_PEXO_MODAL, () => ({ payload: {} }));
