/*
 * Holds the filter groups on offer and, apart from them, the user's picks. New groups don't touch
 * the picks, and clearing the picks keeps the groups.
 */
import { createReducer } from '@reduxjs/toolkit';
import { clearSelectedFilters, setFilterData, setSelectedFilter } from '@/core/actions/contestFilterActions';
import type { ContestFilterGroup } from '@/core/records/contests';

/** From the type of a filter group to the ids of the buckets picked in it. */
export type SelectedFilters = { [groupType: string]: number[] };

export type ContestFilterState = { selectedFilter: SelectedFilters; filterData: ContestFilterGroup[] };

export const initialContestFilterState: ContestFilterState = { selectedFilter: {}, filterData: [] };

export const contestFilterReducer = createReducer(initialContestFilterState, (builder) => {
  builder
    .addCase(setSelectedFilter, (state, { payload }) => {
      // Replaces the whole selection, so the payload must also carry the picks of other groups
      // that are to stay.
      state.selectedFilter = payload;
    })
    .addCase(setFilterData, (state, { payload }) => {
      state.filterData = payload;
    })
    .addCase(clearSelectedFilters, (state) => {
      state.selectedFilter = {};
    });
});
