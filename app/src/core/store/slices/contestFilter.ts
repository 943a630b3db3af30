import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type { setFilterData, setSelectedFilter } from '@/core/actions/contestFilterActions';
import type { ContestFilterGroup } from '@/core/records/contests';

/** From the type of a filter group to the ids of the buckets picked in it. */
export type SelectedFilters = { [groupType: string]: number[] };

export type ContestFilterState = { selectedFilter: SelectedFilters; filterData: ContestFilterGroup[] };

export const initialContestFilterState: ContestFilterState = { selectedFilter: {}, filterData: [] };

export const contestFilterReducer = createReducer(initialContestFilterState, (builder) => {
  builder
    .addCase(
      ActionTypes.SET_SELECTED_CONTEST_FILTERS,
      (state, { payload }: ReturnType<typeof setSelectedFilter>) => {
        state.selectedFilter = payload;
      },
    )
    .addCase(ActionTypes.SET_CONTEST_FILTERS, (state, { payload }: ReturnType<typeof setFilterData>) => {
      state.filterData = payload;
    })
    .addCase(ActionTypes.CLEAR_SELECTED_CONTEST_FILTERS, (state) => {
      state.selectedFilter = {};
    });
});
