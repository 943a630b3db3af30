/*
 * Puts feature data into the store at three sizes: the whole set, a single attribute, or one count
 * within a feature.
 */
import { createAction } from '@reduxjs/toolkit';
import type { HmsData } from '@/core/featureData/hmsData';
import { ActionTypes } from './ActionTypes';

/** Stores what was fetched; the fetch itself is the feature-data manager's. */
export const getAllHMSData = createAction<HmsData>(ActionTypes.SET_ALL_HMS_DATA);

export const updateHMSAttributeInStore = createAction(
  ActionTypes.UPDATE_HMS_ATTRIBUTE_IN_STORE,
  (attribute: string, value: boolean | number | string) => ({ payload: { attribute, value } }),
);

/**
 * Addresses the count by feature and property, so a caller need not send the rest of the feature.
 */
export const updateHMSDataOfFeature = createAction(
  ActionTypes.UPDATE_HMS_DATA_OF_FEATURE,
  (feature: string, property: string, count: number) => ({ payload: { feature, property, count } }),
);
