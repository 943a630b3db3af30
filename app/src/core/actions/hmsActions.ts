import type { HmsData } from '@/core/featureData/hmsData';
import { ActionTypes } from './ActionTypes';

/** Stores what was fetched; the fetch itself is the feature-data manager's. */
export const getAllHMSData = (payload: HmsData) => ({ type: ActionTypes.SET_ALL_HMS_DATA, payload });

export const updateHMSAttributeInStore = (attribute: string, value: boolean | number | string) => ({
  type: ActionTypes.UPDATE_HMS_ATTRIBUTE_IN_STORE,
  payload: { attribute, value },
});

export const updateHMSDataOfFeature = (feature: string, property: string, count: number) => ({
  type: ActionTypes.UPDATE_HMS_DATA_OF_FEATURE,
  payload: { feature, property, count },
});
