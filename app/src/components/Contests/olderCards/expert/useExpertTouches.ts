import type { JoinContext } from '@/components/JoinContest/joinCall';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { useContestPlace } from '../../contestPlace';
import { useJoinCall } from '../../useJoinCall';

const { BTE_CONTEST } = TaxonomyEvents;

/** What a touch on a contest against an expert reports, and asks of the screen. */
export function useExpertTouches(contest: ContestRecord) {
  const { matchId, actions } = useContestPlace();
  const join = useJoinCall(contest);
  const { contestId } = contest;
  const openPrizes = () => actions.openPrizes?.(contest);
  return {
    openContest() {
      Taxonomy.queue(BTE_CONTEST.T_BTE_CONTEST_CARD_CLICK, { matchId, contestId });
      actions.openContest?.(contest);
    },
    openPrizes,
    openPrizeLine() {
      Taxonomy.queue(BTE_CONTEST.T_BTE_PRIZE_STRUCTURE_CLICK, { matchId, contestId });
      openPrizes();
    },
    chooseFee: actions.chooseFee && (() => actions.chooseFee?.(contest)),
    /** Pages and lists count such a join alike. */
    join: (joinLabel: string, more?: JoinContext) =>
      join(false, { joinLabel, initPoint: 'bteContestCard', ...more }),
  };
}
