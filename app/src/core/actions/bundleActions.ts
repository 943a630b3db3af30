/*
 * Makes the action that carries some or all fields of a bundle offer.
 */
import { createAction } from '@reduxjs/toolkit';
import type { BundleOffer } from '@/core/records/offers';
import { ActionTypes } from './ActionTypes';

export const updateBundleData = createAction<Partial<BundleOffer>>(ActionTypes.UPDATE_BUNDLE_DATA);
