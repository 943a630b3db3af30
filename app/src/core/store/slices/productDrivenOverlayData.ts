/*
 * Holds one overlay message at a time: a new one replaces the one before, and clearing writes
 * null. The field is therefore undefined before the first message and null after a clear, so a
 * reader has to treat both as no message.
 */
import { createReducer } from '@reduxjs/toolkit';
import { clearOutPDOData, setPDOData } from '@/core/actions/productDrivenOverlayActions';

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
      .addCase(setPDOData, (state, { payload }) => {
        state.productDrivenOverlay = payload;
      })
      .addCase(clearOutPDOData, (state) => {
        state.productDrivenOverlay = null;
      });
  },
);
