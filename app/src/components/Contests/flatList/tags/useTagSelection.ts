/*
 * Keeps the selected tag ids in the state of the component that calls it, and offers the stored
 * tags in sorted order along with ways to change and report the selection. Each change is reported
 * first and then set, and each report carries the match and its tags.
 */
import { useState } from 'react';
import type { FilterTag } from '@/core/records/contests';
import { useAppSelector } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';

const { CONTEST_FILTERS } = TaxonomyEvents;

type Report = { selectedFilterIdList?: readonly number[]; selectedFilterObject?: FilterTag };

/**
 * Sorting works in place, so the list is copied first to leave the store's own array untouched.
 */
const inOrder = (tags: readonly FilterTag[] | undefined) =>
  [...(tags ?? [])].sort((one, other) => one.orderNo - other.orderNo);

/** The tags that narrow the list, for as long as its screen is open. */
export function useTagSelection(matchId: number) {
  const stored = useAppSelector(({ contests }) => contests.list.filterTags);
  const filterTags = inOrder(stored);
  const [selected, setSelected] = useState<readonly number[]>([]);

  const report = (event: keyof typeof CONTEST_FILTERS, more?: Report) =>
    Taxonomy.queue(CONTEST_FILTERS[event], { matchId, filterTags, ...more });

  return {
    filterTags,
    selected,
    report,
    toggle(tag: FilterTag) {
      const wasSelected = selected.includes(tag.id);
      // Computed once so that the report and the state agree: pressing 2 with 2 and 1 selected
      // gives just 1.
      const next = wasSelected ? selected.filter((id) => id !== tag.id) : [...selected, tag.id];
      const event = wasSelected ? 'T_DESELECT_CONTEST_FILTER_TAG' : 'T_SELECT_CONTEST_FILTER_TAG';
      report(event, { selectedFilterObject: tag, selectedFilterIdList: next });
      setSelected(next);
    },
    clear() {
      report('T_SELECT_CONTEST_FILTER_TAG', { selectedFilterIdList: [] });
      setSelected([]);
    },
  };
}

export type TagSelection = ReturnType<typeof useTagSelection>;
