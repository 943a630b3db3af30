/*
 * Gives a score contest's tile or page its touch handlers. Opening the contest or its prizes
 * queues analytics first and then calls the screen's action from the contest place, if there is
 * one; a join goes straight to the shared join call. The milestone in view travels with the open
 * event, the open action and the join.
 */
import type { Milestone } from '@/components/JoinContest/joinCall';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { useContestPlace } from '../../contestPlace';
import { useJoinCall } from '../../useJoinCall';

const { BTS, CONTESTS } = TaxonomyEvents;

/** What a touch on a contest for a score reports, and asks of the screen. */
export function useScoreTouches(contest: ContestRecord, isOnPage: boolean) {
  const { matchId, actions } = useContestPlace();
  const join = useJoinCall(contest);
  const { contestId, joinedTeamCount } = contest;
  // With a milestone the reported contest gains a selectedMultiplierObj key; without one the key
  // is left out, not sent as undefined.
  const report = (event: keyof typeof BTS, selectedMultiplierObj?: Milestone) =>
    Taxonomy.queue(BTS[event], {
      matchId,
      contestData: selectedMultiplierObj ? { ...contest, selectedMultiplierObj } : { ...contest },
    });
  return {
    report,
    openContest(milestone: Milestone | undefined) {
      Taxonomy.queue(CONTESTS.T_CONTEST_CLICK_ON_CONTEST_TILE, { matchId, contestId, joinedTeamCount });
      report('CLICK_ON_BTS_CONTEST_TILE', milestone);
      actions.openContest?.(contest, milestone);
    },
    openPrizes() {
      report('CLICK_ON_BTS_PRIZE_BREAK_UP');
      actions.openPrizes?.(contest);
    },
    join: (joinLabel: string, milestone: Milestone) =>
      join(
        isOnPage,
        { joinLabel, initPoint: isOnPage ? 'contestDetailCard' : 'contestCard' },
        { ...milestone },
      ),
  };
}
