/*
 * Checks how listed contests are found again, how sections become rows, and how the paged list
 * treats late, repeated and failed answers. The first two parts call plain functions with small
 * made-up contests. The paged part runs the hook against an API whose answers the test releases by
 * hand, so that they can arrive in another order than they were asked for.
 */
import { act, renderHook } from '@testing-library/react-native';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import type { NicZoneItem } from '@/core/notifier/zoneTypes';
import type { ContestRecord, ContestSection } from '@/core/records/contests';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { findListed, listedIn, listedSections } from './listedContests';
import { sectionRowKey, sectionRows } from './sectionRows';
import { nextSorting, usePagedContests } from './usePagedContests';

const contest = (contestId: number, contestTemplateId: number, more: Partial<ContestRecord> = {}) =>
  ({ contestId, contestTemplateId, userJoinedTeams: [], ...more }) as ContestRecord;

describe('a contest that was listed', () => {
  // Listed once with templates 1, 2 and 3; each case below then looks these ids up in a later set
  // of contests. An id with neither a contest nor a successor in that set simply drops out.
  const listed = listedIn([11, 21, 31], [contest(11, 1), contest(21, 2), contest(31, 3)]);
  const found = (contests: ContestRecord[]) =>
    findListed(listed, contests).map(({ key, contest: { contestId } }) => [key, contestId]);

  test.each([
    [
      'is found by the id that it had',
      [contest(12, 1, { oldContestId: 11 }), contest(21, 2)],
      [
        [11, 12],
        [21, 21],
      ],
    ],
    [
      'leads to the one that has followed it',
      [contest(13, 1), contest(31, 3)],
      [
        [11, 13],
        [31, 31],
      ],
    ],
    ['shows once when two ids lead there', [contest(21, 2, { oldContestId: 11 })], [[11, 21]]],
  ])('%s', (_name, contests, expected) => expect(found(contests)).toEqual(expected));
});

test('sections stand in their order, with cards between them and doubled contests without a heading', () => {
  const contests = [contest(11, 1), contest(21, 2), contest(31, 3)];
  const section = (id: number, type: number, cIds: number[]) =>
    ({ id, type, cIds, allcIds: cIds }) as ContestSection;
  // Id 99 has no contest, so it is listed without a template and gives no row. Section 6 is the
  // doubled one: it has no heading and ends with a share row, because a contest was found in it.
  const sections = listedSections(
    [section(5, 3, [11, 99]), section(6, 6, [21]), section(7, 1, [31])],
    contests,
  );
  const cards = [{ id: 8, indexofdisplay: 1 } as NicZoneItem];
  const match = { isDoubled: false, hasAssets: true, hasCup: true };
  const rows = sectionRows({ sections, contests, cards, match });
  expect(rows.map(sectionRowKey)).toEqual([
    '5-head',
    '5-contest-11',
    'card-8-1',
    '6-contest-21',
    '6-share',
    '7-head',
    '7-contest-31',
  ]);
  // No section of type 2 is there, so the trophy falls to the recommended one, and the other
  // heading goes without.
  expect(rows.filter((row) => 'hasTrophy' in row && row.hasTrophy)).toHaveLength(1);
});

describe('the list that comes page by page', () => {
  function openList() {
    // Holds the resolver of each request in the order of asking: answer(2, …) settles the third
    // request, even while the second is still open.
    const answers: ((reply: unknown) => void)[] = [];
    const getContestsV2 = jest.fn(
      (..._request: unknown[]) => new Promise((resolve) => answers.push(resolve)),
    );
    playApi({ getContestsV2 });
    const { result } = renderHook(() => usePagedContests({ matchId: 5 }), withStore(createAppStore()));
    return {
      list: () => result.current,
      ids: () => result.current.listed.map(({ id }) => id),
      // Cuts sortBy, sortDir, sectionId and the paging token out of the arguments, in this order.
      asked: (at: number) => getContestsV2.mock.calls[at]?.slice(2, 6),
      // The async act lets the hook's code after its await run before the test looks at the
      // result.
      answer: (at: number, reply: unknown) => act(async () => answers[at]?.(reply)),
      call: (act_: () => void) => act(async () => act_()),
      count: () => getContestsV2.mock.calls.length,
    };
  }
  const page = (ids: number[], pagingToken?: string) => ({
    matchId: 5,
    contests: ids.map((id) => contest(id, id)),
    userTeams: [],
    totalConCnt: 9,
    pagingToken,
  });

  test('a page of the former order is dropped, and no contest stands twice', async () => {
    const { list, ids, answer, call, asked, count } = openList();
    await answer(0, page([1, 2], 'second'));
    await call(() => list().loadMore());
    await call(() => list().loadMore());
    // One request for the first page and one for the second: the second loadMore found
    // isLoadingMore already set and did nothing.
    expect(count()).toBe(2);
    await call(() => list().sort(2));
    await answer(2, page([7], 'after 7'));
    // This is the second page of the former order, arriving after the answer to the sorting. Its
    // number is no longer the newest, so contest 3 must not show up.
    await answer(1, page([3]));
    expect(ids()).toEqual([7]);
    // Sorting by a new key begins with -1 and without a token, which means from the first page.
    expect(asked(2)).toEqual([2, -1, undefined, null]);
    await call(() => list().loadMore());
    // Contest 7 comes again on the next page, as when the order has shifted between two requests;
    // only 8 is added.
    await answer(3, page([7, 8]));
    expect(ids()).toEqual([7, 8]);
  });

  test('a page that fails is asked for again at a press, and the list stays', async () => {
    const { list, ids, answer, call, asked, count } = openList();
    await answer(0, page([1], 'second'));
    await call(() => list().loadMore());
    await answer(1, apiError(1, 'Time out'));
    expect(list().error).toBe('Time out');
    // After an error loadMore stays still, so scrolling can't repeat a failing request; only retry
    // asks again.
    await call(() => list().loadMore());
    expect(count()).toBe(2);
    await call(() => list().retry());
    // A further page is being fetched, so the screen as a whole does not wait, and the token of
    // the failed page is used once more.
    expect(list().isLoading).toBe(false);
    expect(asked(2)?.[3]).toBe('second');
    await answer(2, page([2]));
    expect([list().error, ids()]).toEqual([null, [1, 2]]);
  });
});

test('the same key turns the order round, a new one begins with the highest', () => {
  expect(nextSorting({}, 1)).toEqual({ sortBy: 1, sortDir: -1 });
  expect(nextSorting({ sortBy: 1, sortDir: -1 }, 1)).toEqual({ sortBy: 1, sortDir: 1 });
  expect(nextSorting({ sortBy: 1, sortDir: 1 }, 1)).toEqual({ sortBy: 1, sortDir: -1 });
  expect(nextSorting({ sortBy: 1, sortDir: 1 }, 2)).toEqual({ sortBy: 2, sortDir: -1 });
});
