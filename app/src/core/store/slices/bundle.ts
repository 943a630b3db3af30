/*
 * Keeps the latest bundle offer; each update replaces the former one whole, and until the first
 * the offer is an empty object.
 */
import { createReducer } from '@reduxjs/toolkit';
import { updateBundleData } from '@/core/actions/bundleActions';
import type { BundleOffer } from '@/core/records/offers';

type BundleState = { bundleData: Partial<BundleOffer> };

const initialBundleState: BundleState = { bundleData: {} };

export const bundleReducer = createReducer(initialBundleState, (builder) => {
  builder.addCase(updateBundleData, (_, { payload }) => ({ bundleData: payload }));
});
