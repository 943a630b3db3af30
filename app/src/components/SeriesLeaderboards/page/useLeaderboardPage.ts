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
import type { AssociatedLB, LBDetails, LBRankEntry } from '@/core/records/leaderboards';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';

const PAGE_SIZE = 100;
const rules = { keyOf: ({ userId }: LBRankEntry) => userId };

/** What the first page tells besides its rows; later pages don't change it. */
export type LeaderboardFacts = {
  lbDetails: LBDetails;
  userdata?: LBRankEntry;
  associatedLBs?: AssociatedLB[];
};

type Shown = { ranks: PagedRows<LBRankEntry>; facts: LeaderboardFacts | null };

/** One leaderboard over several matches, page by page. `selectedId` is the one that is shown or on its way. */
export function useLeaderboardPage(firstId: number, initPoint: string | undefined) {
  const { dispatch, getState } = useAppStore();
  const [selectedId, select] = useState(firstId);
  const [shown, setShown] = useState<Shown>({ ranks: noRows, facts: null });
  // Requests are counted from what is asked for last, not from what is drawn.
  const latest = useRef(shown);
  const put = (next: Shown) => {
    latest.current = next;
    setShown(next);
  };

  const request = async (lbId: number, ranks: PagedRows<LBRankEntry>) => {
    const { pending } = ranks;
    if (!pending) return;
    put({ ...latest.current, ranks });
    const reply = await ApiWrapper.Api.getLeaderboardDetails(PAGE_SIZE, pending.token ?? '', lbId);
    const { ranks: asked, facts } = latest.current;
    if (asked.pending?.id !== pending.id) return;
    if (isApiError(reply)) {
      put({ ranks: failPage(asked, pending.id, reply.errorMessage), facts });
      if (!pending.isFirst) return;
      // The leaderboard that is still shown is the selected one again.
      if (facts) select(facts.lbDetails.lbId);
      dispatch(showGenericError(reply.errorMessage));
      return;
    }
    const page = { rows: reply.leaderboard ?? [], token: reply.pagingToken };
    const next = takePage(asked, pending.id, page, rules);
    if (!pending.isFirst) return put({ ranks: next, facts });
    const { lbDetails, userdata, associatedLBs } = reply;
    put({ ranks: next, facts: { lbDetails, userdata, associatedLBs } });
    select(lbDetails.lbId);
    Taxonomy.queue(TaxonomyEvents.BONANZA.T_LOAD_OF_LEADERBOARD_PAGE, {
      initiation_point: initPoint,
      allLeaderboardId: (getState().root.newLeaderboards ?? []).map((each) => each.lbId),
      leaderboardId: lbDetails.lbId,
      leaderboardLabel: lbDetails.lbDName,
      associatedLeaderboardCount: associatedLBs?.length ?? 0,
      sportsType: lbDetails.sportsType,
    });
  };

  const load = (lbId = selectedId) => void request(lbId, askFirstPage(latest.current.ranks));
  useEffect(() => {
    load();
    // An answer after the page has gone is nobody's.
    return () => {
      latest.current = { ranks: noRows, facts: null };
    };
  }, []);

  return {
    ...shown,
    selectedId,
    load: () => load(),
    loadMore() {
      const { ranks, facts } = latest.current;
      const next = askNextPage(ranks);
      if (next !== ranks && facts) void request(facts.lbDetails.lbId, next);
    },
    show(lbId: number) {
      select(lbId);
      load(lbId);
    },
  };
}
