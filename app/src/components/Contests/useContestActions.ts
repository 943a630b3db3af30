/*
 * Gathers the handlers that contest tiles call when touched: joining, navigation, prize dialogs,
 * leaderboards and invitations. They are bound to one match, and the store is read inside the
 * handlers at the moment of the touch, so the hook subscribes to no state through it. Dialogs go
 * through the modal queue, while screens open through the navigation service.
 */
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import { Screen } from '@/core/constants/Screen';
import { SplitTest } from '@/core/featureData/SplitTest';
import { isVipExclusiveExp } from '@/core/helpers/ExperimentHelpers';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { useJoin } from '../JoinContest/useJoin';
import type { ContestActions, MatchOfContests } from './contestPlace';
import { openLeaderboardPage } from './leaderboard/openLeaderboardPage';
import { chooseTile } from './olderCards/chooseTile';
import { prizeDialogOf, superMegaDialog } from './prizeDialogOf';

const { BONANZA, VARIABLE_ENTRYFEE } = TaxonomyEvents;

/** What the tiles of a match's lists do when they are touched. */
export function useContestActions(matchId: number, match: MatchOfContests | null): ContestActions {
  const { dispatch, getState } = useAppStore();
  const validateJoin = useJoin();
  return {
    validateJoin,
    // A contest's own `matchId` goes before the one of the hook, which only fills in when the
    // contest has none. Without a milestone `contestParams` is undefined.
    openContest: ({ contestId, matchId: own = matchId }, milestone) =>
      NavigationService.navigate(Screen.CONTEST_DETAIL_SCREEN, {
        matchId: own,
        contestId,
        details: true,
        contestParams: milestone && { selectedMultiplierObj: milestone },
      }),
    openPrizes: (contest) => {
      // `chooseTile` picks the tile kind from these offers, and the prize dialog is chosen by that
      // kind.
      const offers = {
        isVipExclusiveExp: isVipExclusiveExp(getState()),
        offersVip: SplitTest.showVipInfo(),
      };
      // `match` may be null here and is passed on as it is.
      const place = { matchId, match, vipInfo: getState().vip.vipInfo };
      dispatch(showModalWithQueue(prizeDialogOf(contest, chooseTile(contest, offers), place)));
    },
    openSuperMega: (contest) => dispatch(showModalWithQueue(superMegaDialog(contest, matchId))),
    openLeaderboard: ({ isNew, lbId, seriesId }) => {
      Taxonomy.queue(BONANZA.T_CLICK_ON_LEADERBOARD_ICON_ON_CONTEST_TILE, {
        lbId,
        seriesId: match?.seriesId,
        matchId,
      });
      // A new leaderboard opens by its `lbId`, any other by its `seriesId`.
      if (isNew) openLeaderboardPage(lbId);
      else NavigationService.navigate(Screen.SERIES_LEADERBOARD, { seriesId });
    },
    inviteFriends: (contest) =>
      NavigationService.navigate(Screen.INVITE_FRIENDS, {
        inviteCode: contest.inviteCode,
        matchId,
        contest,
      }),
    // Choosing a fee goes into the same join check as the join button, after the event is queued.
    chooseFee: (contest) => {
      const { contestId } = contest;
      Taxonomy.queue(VARIABLE_ENTRYFEE.T_ENTRY_FEE_BLOCK_CLICK, { contestId, matchId });
      validateJoin(matchId, contest);
    },
  };
}
