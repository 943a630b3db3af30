import { useRoute } from '@react-navigation/native';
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
import type { SeriesLeaderboardPage } from '@/core/records/leaderboards';
import { useAppDispatch } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';

export type SeriesLeaderboardEntry = SeriesLeaderboardPage['leaderboard'][number];
export type SeriesFacts = Omit<SeriesLeaderboardPage, 'leaderboard' | 'pagingToken'>;

type Shown = { ranks: PagedRows<SeriesLeaderboardEntry>; facts: SeriesFacts | null };

const PAGE_SIZE = 100;
const rules = { keyOf: ({ userId }: SeriesLeaderboardEntry) => userId };
const { T_BTE_SERIES_LEADERBOARD_SCREEN_LOAD, T_BTE_SERIES_LEADERBOARD_LAZY_LOAD } =
  TaxonomyEvents.BTE_LEADERBOARD;

/** The ranks of a series, page by page. A fresh start blanks the screen; without a first page it closes. */
export function useSeriesLeaderboard(seriesId: number) {
  const { key } = useRoute();
  const dispatch = useAppDispatch();
  const [shown, setShown] = useState<Shown>({ ranks: noRows, facts: null });
  const latest = useRef(shown);
  const put = (next: Shown) => {
    latest.current = next;
    setShown(next);
  };

  const request = async (ranks: PagedRows<SeriesLeaderboardEntry>) => {
    const { pending } = ranks;
    if (!pending) return;
    put({ ranks, facts: pending.isFirst ? null : latest.current.facts });
    const reply = await ApiWrapper.Api.getSeriesLeaderboard(PAGE_SIZE, pending.token ?? '', seriesId);
    const { ranks: asked, facts } = latest.current;
    if (asked.pending?.id !== pending.id) return;
    const error = isApiError(reply) ? reply : null;
    Taxonomy.queue(
      pending.isFirst ? T_BTE_SERIES_LEADERBOARD_SCREEN_LOAD : T_BTE_SERIES_LEADERBOARD_LAZY_LOAD,
      {
        client_error: error?.errorMessage ?? '',
        server_error: error?.errorCode ?? '',
      },
    );
    if (isApiError(reply)) {
      put({ ranks: failPage(asked, pending.id, reply.errorMessage), facts });
      if (!pending.isFirst) return;
      NavigationService.close(key);
      dispatch(showGenericError(reply.errorMessage));
      return;
    }
    const { leaderboard, pagingToken, ...rest } = reply;
    put({
      ranks: takePage(asked, pending.id, { rows: leaderboard, token: pagingToken }, rules),
      facts: pending.isFirst ? rest : facts,
    });
  };

  const refresh = () => void request(askFirstPage(latest.current.ranks));
  useEffect(() => {
    refresh();
    return () => {
      latest.current = { ranks: noRows, facts: null };
    };
  }, []);

  return {
    ...shown,
    refresh,
    loadMore() {
      const { ranks } = latest.current;
      const next = askNextPage(ranks);
      if (next !== ranks) void request(next);
    },
  };
}
