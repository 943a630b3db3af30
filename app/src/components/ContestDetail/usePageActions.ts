/*
 * Builds the touch handlers for the card on a contest's own page by taking those of
 * useContestActions and replacing three of them. The prize handler reads the store at the moment
 * of the touch, lets the kind of tile pick the dialog and queues it as a modal. The leaderboard
 * handler leads to one of two pages, depending on the badge's isNew.
 */
import { chooseTile } from '@/components/Contests/olderCards/chooseTile';
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import { Screen } from '@/core/constants/Screen';
import { SplitTest } from '@/core/featureData/SplitTest';
import { isVipExclusiveExp } from '@/core/helpers/ExperimentHelpers';
import type { ContestRecord } from '@/core/records/contests';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import type { ContestActions, MatchOfContests } from '../Contests/contestPlace';
import { openLeaderboardPage } from '../Contests/leaderboard/openLeaderboardPage';
import { prizeDialogOf } from '../Contests/prizeDialogOf';
import { useContestActions } from '../Contests/useContestActions';

const { BONANZA, CONTESTS } = TaxonomyEvents;

/** What the card on a contest's page does when it is touched: much of what it does in a list. */
export function usePageActions(matchId: number, match: MatchOfContests): ContestActions {
  const { dispatch, getState } = useAppStore();
  const listed = useContestActions(matchId, match);

  const openPrizes = (contest: ContestRecord) => {
    const state = getState();
    const offers = { isVipExclusiveExp: isVipExclusiveExp(state), offersVip: SplitTest.showVipInfo() };
    // Here a contest that counts for a greater one still shows its own prizes.
    const kind = chooseTile({ ...contest, parentContest: undefined }, offers);
    const dialog = prizeDialogOf(contest, kind, { matchId, match, vipInfo: state.vip.vipInfo });
    const { contestId } = contest;
    const onClose = () => Taxonomy.queue(CONTESTS.T_PRIZE_STRUCTURE_CLOSE, { matchId, contestId });
    // A dialog that brings its own onClose keeps it. Otherwise closing is reported to analytics,
    // except for the kind 'score', which gets no close handler at all.
    dispatch(
      showModalWithQueue({ ...dialog, onClose: dialog.onClose ?? (kind === 'score' ? undefined : onClose) }),
    );
  };

  // The spread has to come first, or the listed handlers would win over the three below.
  // openContest is cleared because the page it leads to is already open.
  return {
    ...listed,
    openContest: undefined,
    openPrizes,
    openLeaderboard({ isNew, lbId, seriesId }) {
      if (!isNew) {
        NavigationService.navigate(Screen.SERIES_LEADERBOARD, { seriesId });
        return;
      }
      const event = BONANZA.T_CLICK_ON_LEADERBOARD_ICON_ON_CONTEST_DETAILS_TILE;
      Taxonomy.queue(event, { lbId, seriesId: match.seriesId, matchId });
      openLeaderboardPage(lbId);
    },
  };
}
