/*
 * Gives the card of a contest over several matches its touch handlers. Each opening queues its
 * event before calling the screen's action, and a join goes to the shared join call with the
 * discount attached. The discount is worked out once per render and shared by the events and the
 * join.
 */
import { Contest } from '@/core/constants/Contest';
import { getSuperMegaDiscountInfo } from '@/core/helpers/contest/discounts';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { useContestPlace } from '../../contestPlace';
import { useJoinCall } from '../../useJoinCall';

const { CONTESTS } = TaxonomyEvents;
const contestFlag = Contest.CONTEST_FLAG_FOR_TAXONOMY.SUPER_MEGA;

/** What a touch on a contest over several matches reports, and asks of the screen. */
export function useSuperMegaTouches(contest: ContestRecord, isOnPage: boolean) {
  const { matchId: shown, actions } = useContestPlace();
  // The contest's own matchId goes first; the screen's stands in only where it is undefined.
  const { contestId, matchId = shown, joinedTeamCount, entryFee, winDiscInfo } = contest;
  const join = useJoinCall(contest);
  const discountInfo = getSuperMegaDiscountInfo(contest);
  const where = { matchId, contestId, joinedTeamCount };
  return {
    openContest() {
      Taxonomy.queue(CONTESTS.T_CONTEST_CLICK_ON_CONTEST_TILE, { ...where, discountInfo });
      actions.openContest?.(contest);
    },
    openPrizes() {
      const event = CONTESTS.T_CONTEST_CLICK_ON_PRIZE_BREAKUP_OR_DROPDOWN_ON_CONTEST_TILE;
      Taxonomy.queue(event, { ...where, contestFlag });
      actions.openPrizes?.(contest);
    },
    /** How far the user has come. Who has won nothing yet carries no discounts at all. */
    openStanding() {
      // Without the action nothing is reported either, unlike the two handlers above, which queue
      // their event in any case.
      if (!actions.openSuperMega) return;
      // The discount is the distance between the two fees: with entryFee 100 and an amount of 50
      // left to pay it is 50.
      Taxonomy.queue(CONTESTS.T_CONTEST_CLICK_BEAT_FOR_EXPERT, {
        totalBTEMatchWin: winDiscInfo?.totalWonCnt ?? 0,
        currentDiscount: discountInfo ? Math.abs(discountInfo.amount - entryFee) : 0,
        contestFlag,
      });
      actions.openSuperMega(contest);
    },
    join: (joinLabel: string) =>
      join(isOnPage, {
        joinLabel,
        initPoint: isOnPage ? 'contestDetailCard' : 'contestCard',
        additionalInfo: { discountInfo },
      }),
  };
}
