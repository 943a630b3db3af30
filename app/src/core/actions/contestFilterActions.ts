/*
 * Holds the filter groups on offer and the buckets picked in them. The new selection is worked out
 * here and not in the reducer, so a caller has to pass the current one.
 */
import { createAction } from '@reduxjs/toolkit';
import type { ContestFilterGroup } from '@/core/records/contests';
import type { SelectedFilters } from '@/core/store/slices/contestFilter';
import { ActionTypes } from './ActionTypes';

/** Picks the bucket, or drops it when it was picked. A group without a pick has no key. */
export const setSelectedFilter = createAction(
  ActionTypes.SET_SELECTED_CONTEST_FILTERS,
  (group: Pick<ContestFilterGroup, 'type'>, bucket: { id: number }, selected: SelectedFilters) => {
    // With type 2 and { '2': [5], '3': [1] }, `picked` is [5] and `others` is { '3': [1] }. Both
    // results are new objects, so the selection in the store is left as it was.
    const { [group.type]: picked = [], ...others } = selected;
    const ids = picked.includes(bucket.id) ? picked.filter((id) => id !== bucket.id) : [...picked, bucket.id];
    const payload: SelectedFilters = ids.length ? { ...others, [group.type]: ids } : others;
    return { payload };
  },
);

export const setFilterData = createAction<ContestFilterGroup[]>(ActionTypes.SET_CONTEST_FILTERS);

export const clearSelectedFilters = createAction(ActionTypes.CLEAR_SELECTED_CONTEST_FILTERS);
