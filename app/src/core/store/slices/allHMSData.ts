import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type {
  getAllHMSData,
  updateHMSAttributeInStore,
  updateHMSDataOfFeature,
} from '@/core/actions/hmsActions';
import type { HmsData } from '@/core/featureData/hmsData';

export type AllHMSDataState = Pick<HmsData, 'attributes' | 'featureData'>;

const initialAllHMSDataState: AllHMSDataState = {};

export const allHMSDataReducer = createReducer(initialAllHMSDataState, (builder) => {
  builder
    .addCase(ActionTypes.RESET_STORE, () => initialAllHMSDataState)
    .addCase(ActionTypes.SET_ALL_HMS_DATA, (state, { payload }: ReturnType<typeof getAllHMSData>) => {
      state.featureData = payload.configData as AllHMSDataState['featureData'];
      state.attributes = payload.attributes;
    })
    .addCase(
      ActionTypes.UPDATE_HMS_DATA_OF_FEATURE,
      (state, { payload }: ReturnType<typeof updateHMSDataOfFeature>) => {
        const counter = state.featureData?.[payload.feature]?.[payload.property];
        if (counter) counter.count = payload.count;
      },
    )
    .addCase(
      ActionTypes.UPDATE_HMS_ATTRIBUTE_IN_STORE,
      (state, { payload }: ReturnType<typeof updateHMSAttributeInStore>) => {
        if (state.attributes) state.attributes[payload.attribute] = payload.value;
      },
    );
});
