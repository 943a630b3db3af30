/*
 * Drives the hook on fake timers through one mount, an emptied list and its return. The hook's
 * start flag is module state, so a test added before this one would change its outcome.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useFirstRowsFirst } from './useFirstRowsFirst';

const ALL = [1, 2, 3];
const useRows = (rows: number[]) => useFirstRowsFirst(rows);
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the first rows are painted before the others are built, also when the list goes and comes back', async () => {
  const { result, rerender } = renderHook(useRows, { initialProps: ALL });
  expect(result.current).toEqual([1, 2]);
  rerender([]);
  // The empty list cancelled the pending step, so even 2000 ms later the hook still holds back the
  // third row.
  await pass(2000);
  rerender(ALL);
  expect(result.current).toEqual([1, 2]);
  await pass(100);
  expect(result.current).toEqual(ALL);
  expect(renderHook(useRows, { initialProps: ALL }).result.current).toEqual(ALL);
});
