import type { ContestRecord } from '@/core/records/contests';
import type { AppState } from '../appStore';
import { selectUserId } from './user';

/** What decides a row's place and tile. A push of joined teams changes none of it. */
const placing = [
  'contestId',
  'displayAttributes',
  'contestCategoryType',
  'parentContest',
  'isParent',
  'prizeDetails',
  'prizeType',
  'vipExclusive',
] as const;

const standsStill = (contest: ContestRecord, former: ContestRecord | undefined) =>
  !!former && placing.every((field) => contest[field] === former[field]);

const NONE: readonly ContestRecord[] = [];

type ListOf = (state: AppState, known: readonly ContestRecord[]) => readonly ContestRecord[] | undefined;

/** For a list of contests of which only a few change at a time. */
function followContests(listOf: ListOf) {
  let seen = NONE;
  let places = NONE;
  let positions = new Map<number, number>();
  let userId: ReturnType<typeof selectUserId>;
  const follow = (state: AppState) => {
    const asking = selectUserId(state);
    // What the former user has joined isn't for the next one.
    const contests = listOf(state, asking === userId ? seen : NONE) ?? NONE;
    userId = asking;
    if (contests === seen) return contests;
    seen = contests;
    const isSame =
      contests.length === places.length && contests.every((contest, at) => standsStill(contest, places[at]));
    if (!isSame) {
      places = contests;
      positions = new Map(contests.map(({ contestId }, at) => [contestId, at]));
    }
    return contests;
  };
  return {
    /** For the list: stays the same object while teams join, so its records' counts may be old. */
    places(state: AppState): readonly ContestRecord[] {
      follow(state);
      return places;
    },
    /** For a row: the one record that it shows. */
    contest(state: AppState, contestId: number): ContestRecord | undefined {
      return follow(state)[positions.get(contestId) ?? -1];
    },
  };
}

/** The contests of the open match. */
export const openContests = followContests(({ contests }) => contests.list.contests);
/** Those that the user has joined. While they are fetched again, the known ones stay. */
export const joinedContests = followContests(({ joinedcontests }, known) =>
  joinedcontests.loading ? known : joinedcontests.list?.contests,
);
