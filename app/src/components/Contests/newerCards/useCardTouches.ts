import type { JoinChoice, JoinContext } from '@/components/JoinContest/joinCall';
import { showPrizeModal } from '@/core/actions/prizeModalActions';
import { Contest } from '@/core/constants/Contest';
import type { AppState } from '@/core/store/appStore';
import { useAppStore } from '@/core/store/hooks';
import { joinedContests, openContests } from '@/core/store/selectors/contests';
import type { PrizeModalState } from '@/core/store/slices/prizeModal';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { useContestPlace } from '../contestPlace';
import { openLeaderboardPage } from '../leaderboard/openLeaderboardPage';
import { useJoinCall } from '../useJoinCall';
import { type CardProps, screenTypes } from './cardPlace';

const { BONANZA, CONTESTS, CONTESTSV2 } = TaxonomyEvents;
const { PRIZE_MODAL_TYPE } = Contest;

type PrizeKind = PrizeModalState['modalVisibleType'];

const isListed = (state: AppState, contestId: number) =>
  !!(openContests.contest(state, contestId) ?? joinedContests.contest(state, contestId));

/** What a touch on each part of a card reports, and asks of the screen. */
export function useCardTouches({ contest, place, sectionData }: CardProps) {
  const { matchId: shown, match, actions } = useContestPlace();
  const { dispatch, getState } = useAppStore();
  const { contestId, matchId = shown, joinedTeamCount } = contest;
  const isOnPage = place === 'detail';
  const join = useJoinCall(contest);
  const about = { matchId, contestId };

  const reportTile = (more?: object) =>
    Taxonomy.queue(CONTESTS.T_CONTEST_CLICK_ON_CONTEST_TILE, {
      ...about,
      joinedTeamCount,
      sectionData,
      ...more,
    });
  const showPrizes = (modalVisibleType: PrizeKind) => {
    // A contest that was found by its code, or whose page was opened from afar, may be in none of the lists that
    // the dialog looks through.
    if (place === 'invitation' || (isOnPage && !isListed(getState(), contestId))) {
      const isOffer = modalVisibleType === PRIZE_MODAL_TYPE.BTE_WC;
      (isOffer ? actions.openSuperMega : actions.openPrizes)?.(contest);
    } else dispatch(showPrizeModal({ currentContestId: contestId, modalVisibleType }));
  };

  return {
    reportTile,
    /** Leads to the contest's page; on that page itself there is nothing to open. */
    openContest: (report: () => void = reportTile) =>
      isOnPage || !actions.openContest
        ? undefined
        : () => {
            actions.openContest?.(contest, undefined, sectionData);
            report();
          },
    openPrizes(kind: PrizeKind = PRIZE_MODAL_TYPE.NORMAL, contestFlag?: number) {
      showPrizes(kind);
      const event = CONTESTS.T_CONTEST_CLICK_ON_PRIZE_BREAKUP_OR_DROPDOWN_ON_CONTEST_TILE;
      Taxonomy.queue(event, { ...about, joinedTeamCount, ...(contestFlag && { contestFlag }) });
    },
    /** The contest over several matches, and what it takes to win a discount on it. */
    openOffer(contestCategory: PrizeKind) {
      showPrizes(PRIZE_MODAL_TYPE.BTE_WC);
      Taxonomy.queue(CONTESTSV2.T_CLICK_ON_CONTEST_BOTTOM_LINE, { ...about, sectionData, contestCategory });
    },
    openLeaderboard(lbId: number) {
      Taxonomy.queue(BONANZA.T_CLICK_ON_LEADERBOARD_ICON_ON_CONTEST_TILE, {
        lbId,
        seriesId: match?.seriesId,
        ...about,
        isNewCREFlow: true,
        sectionData,
      });
      openLeaderboardPage(lbId);
    },
    reportLegend: () => Taxonomy.queue(CONTESTSV2.T_CLICK_ON_LEGENDS_CONTEST_TILE, { ...about, sectionData }),
    invite: () => actions.inviteFriends?.(contest),
    join: (joinLabel: string, choice?: JoinChoice, more?: JoinContext) =>
      join(
        isOnPage,
        {
          joinLabel,
          sectionData,
          screenType: screenTypes[place],
          initPoint: isOnPage ? 'contestDetailCard' : 'contestCard',
          ...more,
        },
        choice,
      ),
  };
}
