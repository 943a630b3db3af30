import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type { setPDOData } from '@/core/actions/productDrivenOverlayActions';

type OfferedPerk = { perkName: string; perkIcon: string; defaultCost: number };

/** Pushed when a booster join fell short of coins. */
export type ProductDrivenOverlayMessage = {
  heroPerk: OfferedPerk & { coinNeeded: number };
  otherPerk: OfferedPerk[];
};

type ProductDrivenOverlayDataState = { productDrivenOverlay?: ProductDrivenOverlayMessage | null };

const initialProductDrivenOverlayDataState: ProductDrivenOverlayDataState = {};

export const productDrivenOverlayDataReducer = createReducer(
  initialProductDrivenOverlayDataState,
  (builder) => {
    builder
      .addCase(
        ActionTypes.SET_PRODUCT_DRIVEN_OVERLAY_DATA,
        (state, { payload }: ReturnType<typeof setPDOData>) => {
          state.productDrivenOverlay = payload;
        },
      )
      .addCase(ActionTypes.CLEAR_OUT_PRODUCT_DRIVEN_OVERLAY_DATA, (state) => {
        state.productDrivenOverlay = null;
      });
  },
);
