import type { BundleOffer } from '@/core/records/offers';
import { ActionTypes } from './ActionTypes';

export const updateBundleData = (data: Partial<BundleOffer>) => ({
  type: ActionTypes.UPDATE_BUNDLE_DATA,
  payload: data,
});
