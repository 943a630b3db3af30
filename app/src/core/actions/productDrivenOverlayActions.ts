import type { ProductDrivenOverlayMessage } from '@/core/store/slices/productDrivenOverlayData';
import { ActionTypes } from './ActionTypes';

export const setPDOData = (message: ProductDrivenOverlayMessage) => ({
  type: ActionTypes.SET_PRODUCT_DRIVEN_OVERLAY_DATA,
  payload: message,
});

export const clearOutPDOData = () => ({
  type: ActionTypes.CLEAR_OUT_PRODUCT_DRIVEN_OVERLAY_DATA,
  payload: null,
});
