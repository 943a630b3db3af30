/*
 * Binds the general paging of ranks to the series request and adds what is special to this screen:
 * its analytics events and its way out when nothing can be shown. Each reply is split into rows,
 * the token for the next page and the remaining fields, which become the facts.
 */
import { useRoute } from '@react-navigation/native';
import { showGenericError } from '@/core/actions/errorActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { SeriesLeaderboardPage } from '@/core/records/leaderboards';
import { useAppDispatch } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { PAGE_SIZE, usePagedRanks } from '../usePagedRanks';

export type SeriesLeaderboardEntry = SeriesLeaderboardPage['leaderboard'][number];
export type SeriesFacts = Omit<SeriesLeaderboardPage, 'leaderboard' | 'pagingToken'>;

const { T_BTE_SERIES_LEADERBOARD_SCREEN_LOAD, T_BTE_SERIES_LEADERBOARD_LAZY_LOAD } =
  TaxonomyEvents.BTE_LEADERBOARD;

/** The ranks of a series, page by page. A fresh start blanks the screen; without a first page it closes. */
export function useSeriesLeaderboard(seriesId: number) {
  // Names this very screen, so that the failure branch below closes it and not whichever is on
  // top.
  const { key } = useRoute();
  const dispatch = useAppDispatch();
  // The bare load takes any id, so it is held back and callers get only refresh, bound to this
  // series.
  const { load, ...shown } = usePagedRanks(seriesId, {
    startsBlank: true,
    ask: (token, id) => ApiWrapper.Api.getSeriesLeaderboard(PAGE_SIZE, token, id),
    read: ({ leaderboard, pagingToken, ...facts }) => ({
      rows: leaderboard,
      token: pagingToken,
      facts: facts as SeriesFacts,
    }),
    onAnswer(answer, isFirst) {
      const error = isApiError(answer) ? answer : null;
      const event = isFirst ? T_BTE_SERIES_LEADERBOARD_SCREEN_LOAD : T_BTE_SERIES_LEADERBOARD_LAZY_LOAD;
      Taxonomy.queue(event, {
        client_error: error?.errorMessage ?? '',
        server_error: error?.errorCode ?? '',
      });
      // A later page that fails keeps the screen open, as its rows are still of use and the list
      // can ask again.
      if (!error || !isFirst) return;
      NavigationService.close(key);
      dispatch(showGenericError(error.errorMessage));
    },
  });
  return { ...shown, refresh: () => load(seriesId) };
}
