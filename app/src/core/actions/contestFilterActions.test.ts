/*
 * Checks how picks in the contest filter add up, by feeding each payload in as the next selection.
 */
import { setSelectedFilter } from './contestFilterActions';

test('a second pick of a bucket takes it back, and a group without picks goes', () => {
  const before = { '2': [5], '3': [1] };
  const pick = (id: number, selected: { [type: string]: number[] }) =>
    setSelectedFilter({ type: 2 }, { id }, selected).payload;
  const both = pick(6, before);
  expect(both).toEqual({ '2': [5, 6], '3': [1] });
  // Both buckets of group 2 are dropped in turn, [5, 6] to [6] to nothing, and its key goes with
  // the last.
  expect(pick(6, pick(5, both))).toEqual({ '3': [1] });
  expect(pick(9, {})).toEqual({ '2': [9] });
  expect(before).toEqual({ '2': [5], '3': [1] });
});
