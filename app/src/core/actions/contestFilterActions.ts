import type { ContestFilterGroup } from '@/core/records/contests';
import type { SelectedFilters } from '@/core/store/slices/contestFilter';
import { ActionTypes } from './ActionTypes';

/** Picks the bucket, or drops it when it was picked. A group without a pick has no key. */
export const setSelectedFilter = (
  group: Pick<ContestFilterGroup, 'type'>,
  bucket: { id: number },
  selected: SelectedFilters,
) => {
  const { [group.type]: picked = [], ...others } = selected;
  const ids = picked.includes(bucket.id) ? picked.filter((id) => id !== bucket.id) : [...picked, bucket.id];
  const payload: SelectedFilters = ids.length ? { ...others, [group.type]: ids } : others;
  return { type: ActionTypes.SET_SELECTED_CONTEST_FILTERS, payload };
};

export const setFilterData = (groups: ContestFilterGroup[]) => ({
  type: ActionTypes.SET_CONTEST_FILTERS,
  payload: groups,
});

export const clearSelectedFilters = () => ({ type: ActionTypes.CLEAR_SELECTED_CONTEST_FILTERS });
