import { useState } from 'react';
import { showGenericError } from '@/core/actions/errorActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { PAGE_SIZE, usePagedRanks } from '../usePagedRanks';

/** One leaderboard over several matches, page by page. `selectedId` is the one that is shown or on its way. */
export function useLeaderboardPage(firstId: number, initPoint: string | undefined) {
  const { dispatch, getState } = useAppStore();
  const [selectedId, select] = useState(firstId);
  const { load, ...shown } = usePagedRanks(firstId, {
    ask: (token, lbId) => ApiWrapper.Api.getLeaderboardDetails(PAGE_SIZE, token, lbId),
    read: ({ leaderboard = [], pagingToken, lbDetails, userdata, associatedLBs }) => ({
      rows: leaderboard,
      token: pagingToken,
      facts: { lbDetails, userdata, associatedLBs },
    }),
    onAnswer(answer, isFirst, facts) {
      // With nothing to show, the page itself says what happened.
      if (!isFirst || !facts) return;
      const { lbDetails, associatedLBs } = facts;
      // After a failure the leaderboard that is still shown is the selected one again.
      select(lbDetails.lbId);
      if (isApiError(answer)) {
        dispatch(showGenericError(answer.errorMessage));
        return;
      }
      Taxonomy.queue(TaxonomyEvents.BONANZA.T_LOAD_OF_LEADERBOARD_PAGE, {
        initiation_point: initPoint,
        allLeaderboardId: (getState().root.newLeaderboards ?? []).map((each) => each.lbId),
        leaderboardId: lbDetails.lbId,
        leaderboardLabel: lbDetails.lbDName,
        associatedLeaderboardCount: associatedLBs?.length ?? 0,
        sportsType: lbDetails.sportsType,
      });
    },
  });
  return {
    ...shown,
    selectedId,
    load: () => load(selectedId),
    show(lbId: number) {
      select(lbId);
      load(lbId);
    },
  };
}
