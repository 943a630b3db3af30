/*
 * Drives the tag bar through a real store and the real selection hook, and reads the outcome from
 * the analytics events. The presses build on each other, so their order matters to the expected
 * lists.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { getContestsSuccess } from '@/core/actions/contestActions';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { FilterTagBar } from './FilterTagBar';
import { useTagSelection } from './useTagSelection';

const queue = jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
const { CONTEST_FILTERS } = TaxonomyEvents;

/**
 * Ids and order numbers run downwards, so the bar has to sort them: tags 1 to 5 stand in it and
 * the other 3 give the + 3 chip.
 */
const TAGS = [8, 7, 6, 5, 4, 3, 2, 1].map((id) => ({ id, name: `Tag ${id}`, orderNo: id }));
/**
 * The hook needs a component to run in.
 */
const Bar = () => <FilterTagBar selection={useTagSelection(5)} />;
const reported = (event: keyof typeof CONTEST_FILTERS) =>
  queue.mock.calls.filter(([each]) => each === CONTEST_FILTERS[event]).map(([, params]) => params);

test('tags stand in their order, and a cleared choice is still reported', () => {
  const store = createAppStore();
  store.dispatch(getContestsSuccess({ matchId: 5, contests: [], filterTags: TAGS } as never));
  render(<Bar />, withStore(store));
  expect(screen.getByText('+ 3')).toBeVisible();
  fireEvent.press(screen.getByText('Tag 2'));
  fireEvent.press(screen.getByText('Tag 1'));
  // The choice was 2, then 1; pressing 2 again leaves only 1.
  fireEvent.press(screen.getByText('Tag 2'));
  expect(reported('T_DESELECT_CONTEST_FILTER_TAG')).toMatchObject([
    { matchId: 5, selectedFilterIdList: [1], selectedFilterObject: { id: 2 } },
  ]);

  fireEvent.press(screen.getByText('+ 3'));
  fireEvent.press(screen.getByText('Tag 7'));
  // Clearing reports twice: an empty selection, and the click with the tags 1 and 7 that were
  // chosen until then.
  fireEvent.press(screen.getByText('Clear'));
  expect(reported('T_SELECT_CONTEST_FILTER_TAG').at(-1)).toMatchObject({ selectedFilterIdList: [] });
  expect(reported('T_CONTEST_FILTER_CLEAR_CLICK')).toMatchObject([{ selectedFilterIdList: [1, 7] }]);
});
