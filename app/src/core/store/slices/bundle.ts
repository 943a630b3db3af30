import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type { updateBundleData } from '@/core/actions/bundleActions';
import type { BundleOffer } from '@/core/records/offers';

type BundleState = { bundleData: Partial<BundleOffer> };

const initialBundleState: BundleState = { bundleData: {} };

export const bundleReducer = createReducer(initialBundleState, (builder) => {
  builder.addCase(ActionTypes.UPDATE_BUNDLE_DATA, (_, { payload }: ReturnType<typeof updateBundleData>) => ({
    bundleData: payload,
  }));
});
