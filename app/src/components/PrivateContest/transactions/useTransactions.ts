/*
 * Loads the host's transactions page by page and starts over when the user returns to the screen.
 * A request is first noted in the paging state; an effect sees its id, calls the service and hands
 * the answer back under that id. Callers thus change state alone and never fetch directly.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { showGenericError } from '@/core/actions/errorActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import {
  askFirstPage,
  askNextPage,
  failPage,
  noRows,
  type PagedRows,
  takePage,
} from '@/core/paging/pagedRows';
import type { HostTransaction } from '@/core/records/offers';
import { useAppDispatch } from '@/core/store/hooks';

/**
 * The limit sent and the page size in the rules must stay the same number.
 */
const PAGE_SIZE = 25;
const rules = { keyOf: ({ id }: HostTransaction) => id, pageSize: PAGE_SIZE };

/** The host's transactions of every kind, a page at a time. */
export function useTransactions() {
  const dispatch = useAppDispatch();
  const [paged, setPaged] = useState<PagedRows<HostTransaction>>(() => askFirstPage(noRows));
  const { pending, isLoaded } = paged;
  // A first page starts at 0 even if older rows are still held; otherwise 25 loaded rows give
  // offset 25.
  const offset = pending?.isFirst ? 0 : paged.rows.length;
  const requestId = pending?.id;

  const isInFront = useIsFocused();
  // Mounting already asks for a first page, so a refresh needs a real absence before it.
  const wasAway = useRef(false);
  useEffect(() => {
    // A withdrawal, made on the page that lay over this one, is a transaction too.
    if (isInFront && wasAway.current) setPaged(askFirstPage);
    wasAway.current = !isInFront;
  }, [isInFront]);

  useEffect(() => {
    if (requestId === undefined) return;
    let isWanted = true;
    void ApiWrapper.Api.getHostBalanceTransactions({ offset, limit: PAGE_SIZE }).then((reply) => {
      if (!isWanted) return;
      if (isApiError(reply)) {
        setPaged((now) => failPage(now, requestId, reply.errorMessage));
        dispatch(showGenericError(reply.errorMessage));
      } else setPaged((now) => takePage(now, requestId, { rows: reply.transactions }, rules));
    });
    // An answer to a replaced request, or one after unmounting, changes nothing and shows no
    // error.
    return () => {
      isWanted = false;
    };
  }, [requestId, offset, dispatch]);

  return {
    ...paged,
    // Until a first page has arrived, a retry has to ask for that one.
    loadMore: () => setPaged(isLoaded ? askNextPage : askFirstPage),
  };
}
