/*
 * Holds the attributes and the per-feature counters that one load brings in together. Later
 * actions change single values inside them, and a store reset drops both.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import { getAllHMSData, updateHMSAttributeInStore, updateHMSDataOfFeature } from '@/core/actions/hmsActions';
import type { HmsData } from '@/core/featureData/hmsData';

export type AllHMSDataState = Pick<HmsData, 'attributes' | 'featureData'>;

const initialAllHMSDataState: AllHMSDataState = {};

export const allHMSDataReducer = createReducer(initialAllHMSDataState, (builder) => {
  builder
    .addCase(ActionTypes.RESET_STORE, () => initialAllHMSDataState)
    .addCase(getAllHMSData, (state, { payload }) => {
      state.featureData = payload.configData as AllHMSDataState['featureData'];
      state.attributes = payload.attributes;
    })
    .addCase(updateHMSDataOfFeature, (state, { payload }) => {
      // Only a counter that the load brought is updated. For an unknown feature or property, or
      // before the load, the action changes nothing.
      const counter = state.featureData?.[payload.feature]?.[payload.property];
      if (counter) counter.count = payload.count;
    })
    .addCase(updateHMSAttributeInStore, (state, { payload }) => {
      // Before a load there is no attributes object, and the value is dropped.
      if (state.attributes) state.attributes[payload.attribute] = payload.value;
    });
});
