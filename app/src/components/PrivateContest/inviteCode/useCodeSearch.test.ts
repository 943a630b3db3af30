import { act, renderHook } from '@testing-library/react-native';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { useCodeSearch } from './useCodeSearch';

// Keeps the tests from queueing analytics events.
jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});

const found = (contestId: number) => ({ match: { matchId: 5 }, contest: { contestId, joinedTeamCount: 1 } });

function open(givenCode = '') {
  const lookUps: { code: string; answer: (reply: object) => Promise<void> }[] = [];
  playApi({
    getInviteCodeDetails: (code: string) =>
      new Promise((resolve) => {
        // Resolving inside `act` lets the hook's state settle before the test goes on.
        lookUps.push({ code, answer: (reply) => act(async () => resolve(reply)) });
      }),
  });
  const hook = renderHook(({ code }: { code: string }) => useCodeSearch(undefined, code), {
    initialProps: { code: givenCode },
    ...withStore(createAppStore()),
  });
  // Two separate `act` calls: `search` has to be read from the render that already knows the typed
  // code.
  const search = (code: string) => {
    act(() => hook.result.current.type(code));
    act(() => hook.result.current.search());
  };
  return { ...hook, lookUps, search, shown: () => hook.result.current.found?.contest.contestId };
}

// The second search is answered first with contest 2, then the first with contest 1. The late
// answer must not win.
test('only the last search counts, and none shows the contest of another', async () => {
  const { lookUps, search, shown, result } = open();
  search('aaaaaaaaaa');
  search('bbbbbbbbbb');
  await lookUps[1]?.answer(found(2));
  await lookUps[0]?.answer(found(1));
  expect(shown()).toBe(2);
  expect(result.current).toMatchObject({ code: 'BBBBBBBBBB', isLoading: false });

  // A new search clears the old contest before any answer, and a failed one leaves the place
  // empty.
  search('cccccccccc');
  expect(shown()).toBeUndefined();
  await lookUps[2]?.answer(apiError(404, 'There is no such contest'));
  expect(shown()).toBeUndefined();
});

test('the code of an invitation is looked up at once, can be changed, and gives way to the next one', async () => {
  const { lookUps, result, rerender, shown } = open('1234567890');
  await lookUps[0]?.answer(found(1));
  // Hyphen, space and exclamation mark go, which leaves the eleven characters AB12cd34efx; the
  // last is cut to make ten.
  act(() => result.current.type('AB-12 cd34ef!x'));
  expect(result.current.code).toBe('AB12cd34ef');
  rerender({ code: 'zzzzzzzzzz' });
  expect(shown()).toBeUndefined();
  await lookUps[1]?.answer(found(2));
  expect([shown(), result.current.code]).toEqual([2, 'ZZZZZZZZZZ']);
  // Typing alone looks nothing up. The look-up gets the invitation's code as given, while the
  // field shows it in capitals.
  expect(lookUps.map(({ code }) => code)).toEqual(['1234567890', 'zzzzzzzzzz']);
});

// Covers three cases: a refresh that brings new numbers, one that fails and leaves the contest in
// place, and one overtaken by a new search.
test('what was found is looked up again, unless another code is searched meanwhile', async () => {
  const { lookUps, search, shown, result } = open();
  search('aaaaaaaaaa');
  await lookUps[0]?.answer(found(1));
  act(() => result.current.lookAgain());
  await lookUps[1]?.answer({ ...found(1), contest: { contestId: 1, joinedTeamCount: 4 } });
  expect(result.current.found?.contest.joinedTeamCount).toBe(4);
  act(() => result.current.lookAgain());
  await lookUps[2]?.answer(apiError(404, 'There is no such contest'));
  expect(shown()).toBe(1);
  act(() => result.current.lookAgain());
  search('bbbbbbbbbb');
  // Index 3 is the overtaken refresh. The search for the other code, index 4, stays unanswered, so
  // nothing may be shown.
  await lookUps[3]?.answer(found(1));
  expect(shown()).toBeUndefined();
});
