/*
 * Defines the actions that set the overlay message and clear it; clearing sends an explicit null
 * instead of an undefined payload.
 */
import { createAction } from '@reduxjs/toolkit';
import type { ProductDrivenOverlayMessage } from '@/core/store/slices/productDrivenOverlayData';
import { ActionTypes } from './ActionTypes';

export const setPDOData = createAction<ProductDrivenOverlayMessage>(
  ActionTypes.SET_PRODUCT_DRIVEN_OVERLAY_DATA,
);

export const clearOutPDOData = createAction(ActionTypes.CLEAR_OUT_PRODUCT_DRIVEN_OVERLAY_DATA, () => ({
  payload: null,
}));
