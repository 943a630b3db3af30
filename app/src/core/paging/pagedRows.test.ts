/*
 * These tests drive the paging functions through whole request cycles: a request is made, its
 * answer or failure is handed in, and the resulting state is compared. Each test starts from the
 * empty record, which is never changed, so they share no state.
 */
import { askFirstPage, askNextPage, failPage, noRows, type PagedRows, takePage } from './pagedRows';

const rules = { keyOf: (row: number) => row, pageSize: 3 };
/**
 * Ids start at 1, so the fallback 0 matches no request and the state would come back as it was.
 */
const take = (state: PagedRows<number>, rows: number[], token?: string) =>
  takePage(state, state.pending?.id ?? 0, { rows, token }, rules);
const first = (rows: number[]) => take(askFirstPage<number>(noRows), rows, 'a');

test('pages follow each other until a short one, and no row comes twice', () => {
  // Key 3 is in both pages, so three known rows and three received ones give five.
  const second = take(askNextPage(first([1, 2, 3])), [3, 4, 5], 'b');
  expect(second).toMatchObject({ rows: [1, 2, 3, 4, 5], token: 'b', isComplete: false });
  const last = take(askNextPage(second), [6]);
  expect(last).toMatchObject({ rows: [1, 2, 3, 4, 5, 6], isComplete: true });
  expect(askNextPage(last)).toBe(last);
  expect(take(askFirstPage(last), [7, 8, 9], 'c')).toMatchObject({ rows: [7, 8, 9], isComplete: false });
});

test('a page that brings nothing new ends the list', () => {
  // The page is full, so only the lack of a new row can end the list.
  expect(take(askNextPage(first([1, 2, 3])), [1, 2, 3])).toMatchObject({ rows: [1, 2, 3], isComplete: true });
});

test('one page at a time, and the answer to a former request changes nothing', () => {
  const asked = askNextPage(first([1, 2, 3]));
  expect(askNextPage(asked)).toBe(asked);
  const anew = askFirstPage(asked);
  // The ids so far are 1, 2 and 3; this answer carries 2 while 3 is pending.
  expect(takePage(anew, asked.pending?.id ?? 0, { rows: [4, 5, 6] }, rules)).toBe(anew);
});

test('a failed page leaves the rows and can be asked for again', () => {
  const asked = askNextPage(first([1, 2, 3]));
  const failed = failPage(asked, asked.pending?.id ?? 0, 'offline');
  expect(failed).toMatchObject({ rows: [1, 2, 3], error: 'offline', isComplete: false });
  expect(askNextPage(failed).pending).toMatchObject({ token: 'a', isFirst: false });
});
