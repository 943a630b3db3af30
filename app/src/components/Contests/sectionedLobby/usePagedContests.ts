/*
 * Keeps one list of contests that grows page by page. The wish says what is asked for, the token
 * says from where, and each answer is appended to what is listed. Sorting, narrowing, clearing and
 * restarting empty the list and ask from the beginning, while loadMore and retry go on from the
 * token. Requests are numbered, and an answer counts only if no newer request has been made. The
 * contests themselves go to the store; the hook's own state keeps just their ids and templates.
 */
import { useEffect, useRef, useState } from 'react';
import { getContestsSuccessV2 } from '@/core/actions/contestActions';
import { setMyTeamDetails } from '@/core/actions/teamActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { SORT_DIR } from '@/core/constants/Contest';
import { useAppStore } from '@/core/store/hooks';
import type { SelectedFilters } from '@/core/store/slices/contestFilter';
import { watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { type Listed, listedIn } from './listedContests';
import { sectionSettings } from './sectionSettings';

const { ASC, DESC } = SORT_DIR;

export type Sorting = { sortBy?: number; sortDir?: number };
/**
 * What the next request asks for. It is kept apart from the answers, so retry and loadMore repeat
 * the same order and filters.
 */
type Wish = Sorting & { filters: SelectedFilters };

type PagedContests = {
  wish: Wish;
  listed: readonly Listed[];
  /** Asks for the page after the last one; null when there is none. */
  token: string | null;
  total: number;
  /** The whole screen waits; after "Clear Filters" only the list does. */
  isLoading: boolean;
  isLoadingMore: boolean;
  error: string | null;
};

/** The same key again turns the order round; a new one begins with the highest. */
export const nextSorting = ({ sortBy, sortDir }: Sorting, key: number): Sorting => ({
  sortBy: key,
  sortDir: key === sortBy && sortDir !== ASC ? ASC : DESC,
});

type Place = Sorting & { matchId: number; sectionId?: number | null };

/** One list of a match's contests, sorted, narrowed and given out page by page by the service. */
export function usePagedContests({ matchId, sectionId, sortBy, sortDir }: Place) {
  const { dispatch, getState } = useAppStore();
  // Order and filters are taken from the arguments and the store at the first rendering; later
  // changes to either don't reach the wish, which changes through sort, narrow and clear.
  const [state, setState] = useState<PagedContests>(() => ({
    wish: { sortBy, sortDir, filters: getState().contestFilter.selectedFilter },
    listed: [],
    token: null,
    total: 0,
    isLoading: true,
    isLoadingMore: false,
    error: null,
  }));
  // The state as it stands right now. Two calls before the next rendering would both see the old
  // `state`, and a second loadMore would ask for the same page again.
  const latest = useRef(state);
  const requests = useRef(0);
  const isReported = useRef(false);
  const put = (change: Partial<PagedContests>) => {
    latest.current = { ...latest.current, ...change };
    setState(latest.current);
  };

  // Reads the wish from latest, so whoever changes it must call put before request.
  const request = async (token: string | null) => {
    requests.current += 1;
    const mine = requests.current;
    const hasLeft = watchUser(getState);
    const { wish } = latest.current;
    const { exclude_section_type, disableDSSecOrder, disableDSConOrder } = sectionSettings(getState());
    const reply = await ApiWrapper.Api.getContestsV2(
      matchId,
      wish.filters,
      wish.sortBy as 0 | 1 | 2 | undefined,
      wish.sortDir as 1 | -1 | undefined,
      sectionId,
      token,
      exclude_section_type,
      disableDSSecOrder,
      disableDSConOrder,
    );
    // Another order or another choice has been asked for since.
    if (mine !== requests.current || hasLeft()) return;
    // List and token are left alone, so retry can ask for the very page that failed.
    if (isApiError(reply)) {
      put({ isLoading: false, isLoadingMore: false, error: reply.errorMessage });
      return;
    }
    const { contests, userTeams, totalConCnt, lbDetails, usrVip, pagingToken } = reply;
    // Reported with the first answer that succeeds; further pages and new orders don't count as
    // another loading of the screen.
    if (!isReported.current) {
      isReported.current = true;
      Taxonomy.queue(TaxonomyEvents.CONTESTS.T_CONTESTS_SCREEN_LOADED, {
        matchId,
        allContestLbId: lbDetails?.lbId ?? null,
        userType: usrVip ? 1 : 2,
      });
    }
    // Read after the wait, not before it. startAgain has emptied the list by then, so the same
    // appending serves a first page and a further one.
    const { listed } = latest.current;
    const known = new Set(listed.map(({ id }) => id));
    // The service can give a contest on two pages. With 7 listed, a page of 7 and 8 adds 8 alone;
    // the store still gets the whole reply.
    const ids = contests.map(({ contestId }) => contestId).filter((id) => !known.has(id));
    if (userTeams) dispatch(setMyTeamDetails(reply.matchId, userTeams));
    dispatch(getContestsSuccessV2(reply));
    put({
      listed: [...listed, ...listedIn(ids, contests)],
      token: pagingToken ?? null,
      total: totalConCnt,
      isLoading: false,
      isLoadingMore: false,
      error: null,
    });
  };

  // Ends isLoadingMore too, because the answer to a further page still under way will be dropped
  // and could not end it.
  const startAgain = (wish: Partial<Wish>, isLoading: boolean) => {
    put({
      wish: { ...latest.current.wish, ...wish },
      listed: [],
      token: null,
      isLoading,
      isLoadingMore: false,
    });
    void request(null);
  };

  useEffect(() => {
    void request(null);
    // Raises the number so that an answer arriving after the screen is gone matches no request and
    // changes neither state nor store.
    return () => {
      requests.current += 1;
    };
  }, []);

  return {
    ...state,
    sort: (key: number) => startAgain(nextSorting(latest.current.wish, key), true),
    narrow: (filters: SelectedFilters) => startAgain({ filters }, true),
    clear: () => startAgain({ filters: {} }, false),
    restart: () => startAgain({}, true),
    loadMore() {
      const { token, isLoadingMore, error } = latest.current;
      // No token means that the last page is there or the first is not yet. The flag is set before
      // the request goes out, so repeated calls at the list's end lead to one request.
      if (!token || isLoadingMore || error !== null) return;
      put({ isLoadingMore: true });
      void request(token);
    },
    /** For a further page the list stays as it is. */
    retry() {
      const { token } = latest.current;
      // A token means that a further page failed. Without one it was the first, so there is no
      // list to keep and the whole screen waits.
      put(token ? { isLoadingMore: true, error: null } : { isLoading: true });
      void request(token);
    },
  };
}
