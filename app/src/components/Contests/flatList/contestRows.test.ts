/*
 * Checks the order of a match's rows by reducing each row to a number or a short string, so that a
 * whole list can be compared at a glance. The tests cover tag filtering, promotional cards and
 * contests that can double, along with the notes and headings that appear between them.
 */
import { isCardRow } from '@/components/Commons/zoneTemplates/insertZoneCards';
import { contest } from '@/core/api/readers/contests';
import type { NicZoneItem } from '@/core/notifier/zoneTypes';
import type { ContestRecord } from '@/core/records/contests';
import { sampleContest } from '../testing/sampleContest';
import { contestRows, isContestRow } from './contestRows';

// Jest hoists this above the imports, so the flag is fixed before the modules under test load; the
// other constants stay real.
jest.mock('@/core/constants/flavour', () => ({
  ...jest.requireActual('@/core/constants/flavour'),
  isPlaystoreBuild: false,
}));

const tagged = (contestId: number, ...filterTags: number[]) =>
  sampleContest({ contestId, displayAttributes: { filterTags } });
const card = (id: number, indexofdisplay: number) => ({ id, indexofdisplay }) as NicZoneItem;

/**
 * The extra options are spread last and so override the defaults, which are an upcoming match
 * without doubling.
 */
const read = (contests: ContestRecord[], more: Partial<Parameters<typeof contestRows>[0]> = {}) =>
  contestRows({ contests, hasDoubled: false, isUpcoming: true, ...more }).map((row) => {
    if (isContestRow(row)) return row.contest.contestId;
    return isCardRow(row) ? `card ${row.card.id}` : row.text;
  });

const OTHERS = 'Other contests you may like';
const NOTHING = 'Sorry, No Contest found matching this filter.';

test('any one of the selected tags is enough; few fitting contests are followed by the others', () => {
  // With its attributes removed before the reader runs, contest 4 is neither matched nor listed
  // among the others. Contest 3 has an empty tag list and still counts as an other.
  const { displayAttributes, ...plain } = sampleContest({ contestId: 4 });
  const untagged = contest(plain) as ContestRecord;
  const some = [tagged(1, 9, 12), tagged(2, 12), tagged(3), untagged];
  expect(read(some, { selected: [5, 9] })).toEqual([1, OTHERS, 2, 3]);
  expect(read(some, { selected: [6] })).toEqual([NOTHING, OTHERS, 1, 2, 3]);
  // Four matches are no longer few, so contest 5 is left out without a heading.
  const many = [tagged(1, 5), tagged(2, 5), tagged(3, 5), tagged(4, 5), tagged(5, 6)];
  expect(read(many, { selected: [5] })).toEqual([1, 2, 3, 4]);
});

test('promotional cards stand at their places while no tag is selected', () => {
  const contests = [tagged(1, 5), tagged(2, 5)];
  // Cards 1 and 2 claim the same place and the later one gets it; place 7 lies past the end, so
  // card 3 comes last.
  const cards = [card(1, 0), card(2, 0), card(3, 7)];
  expect(read(contests, { cards })).toEqual(['card 2', 1, 2, 'card 3']);
  expect(read(contests, { cards, selected: [5] })).toEqual([1, 2]);
  expect(read([], { cards: [] })).toEqual([NOTHING]);
  expect(read([], { isUpcoming: false })).toEqual([]);
});

test('contests whose prizes can double come first, and nowhere else', () => {
  const contests = [tagged(1), sampleContest({ contestId: 2, displayAttributes: { dyw: true } })];
  expect(read(contests, { hasDoubled: true })).toEqual(['offer', 2, 'share', 'More Contests', 1]);
  expect(read(contests)).toEqual([1]);
  // Contest 2 can double but the match can't, so it is dropped and only the note remains.
  expect(read(contests.slice(1))).toEqual([NOTHING]);
  const none = { hasDoubled: true, noneDoubled: 'None' };
  expect(read(contests.slice(0, 1), none)).toEqual(['offer', 'None', 'share', 'More Contests', 1]);
});
