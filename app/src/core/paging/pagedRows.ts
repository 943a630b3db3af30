/**
 * A list that the service gives page by page, as a plain record: whoever shows it sends the requests, and hands
 * in what comes back.
 */
export type PagedRows<Row> = {
  rows: readonly Row[];
  /** Sent to the service to get the next page. */
  token: string | null;
  /** No further page exists. */
  isComplete: boolean;
  /** At least one first page has come. */
  isLoaded: boolean;
  /** The request under way. Answers to any other are late and change nothing. */
  pending: PageRequest | null;
  error: string | null;
  requests: number;
};

export type PageRequest = { id: number; isFirst: boolean; token: string | null };

export const noRows = {
  rows: [],
  token: null,
  isComplete: false,
  isLoaded: false,
  pending: null,
  error: null,
  requests: 0,
} as const satisfies PagedRows<never>;

function ask<Row>(state: PagedRows<Row>, isFirst: boolean): PagedRows<Row> {
  const id = state.requests + 1;
  const pending = { id, isFirst, token: isFirst ? null : state.token };
  return { ...state, requests: id, pending, error: null };
}

/** Starts anew: a page that is still on its way is no longer wanted. The rows stay until the new ones come. */
export const askFirstPage = <Row>(state: PagedRows<Row>) => ask(state, true);

/** The same state when there is nothing to ask for. */
export const askNextPage = <Row>(state: PagedRows<Row>) =>
  state.pending || state.isComplete || !state.isLoaded ? state : ask(state, false);

type Page<Row> = { rows: readonly Row[]; token?: string | null };
type Rules<Row> = {
  keyOf: (row: Row) => number | string;
  /** A shorter page is the last one. Without it only a missing token ends the list. */
  pageSize?: number;
};

/** Rows move between two pages while the user scrolls: one that is in the list already is not added again. */
export function takePage<Row>(
  state: PagedRows<Row>,
  id: number,
  page: Page<Row>,
  { keyOf, pageSize }: Rules<Row>,
): PagedRows<Row> {
  const { pending } = state;
  if (pending?.id !== id) return state;
  const kept = pending.isFirst ? [] : state.rows;
  const known = new Set(kept.map(keyOf));
  const fresh = page.rows.filter((row) => {
    const key = keyOf(row);
    return !known.has(key) && known.add(key);
  });
  const isShort = pageSize !== undefined && page.rows.length < pageSize;
  const hasNoMore = pageSize === undefined && !page.token;
  return {
    ...state,
    rows: pending.isFirst ? fresh : [...kept, ...fresh],
    token: page.token ?? (pending.isFirst ? null : state.token),
    // A further page without a new row would be asked for again for ever.
    isComplete: isShort || hasNoMore || (!pending.isFirst && !fresh.length),
    isLoaded: true,
    pending: null,
  };
}

/** What is shown stays, and the page can be asked for again. */
export const failPage = <Row>(state: PagedRows<Row>, id: number, error: string): PagedRows<Row> =>
  state.pending?.id === id ? { ...state, pending: null, error } : state;
