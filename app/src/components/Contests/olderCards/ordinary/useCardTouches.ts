/*
 * Builds the touch handlers of one contest card from the analytics queue, the join call and the
 * actions of the surrounding contest place. Where a handler reports, it does so before it calls
 * the action. Opening and inviting are optional actions, and a place without them simply ignores
 * the request.
 */
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { isPractice } from '../../contestFacts';
import { useContestPlace } from '../../contestPlace';
import { useJoinCall } from '../../useJoinCall';

const { CONTESTS } = TaxonomyEvents;

/** What a touch on each part of a card reports, and asks of the screen. */
export function useCardTouches(contest: ContestRecord) {
  const { matchId: shown, actions } = useContestPlace();
  // A contest without a matchId is reported under the match of its place.
  const { contestId, matchId = shown, joinedTeamCount } = contest;
  const report = (event: keyof typeof CONTESTS) =>
    Taxonomy.queue(CONTESTS[event], { matchId, contestId, joinedTeamCount });
  // This is a hook, so it has to run on each render and not inside the join handler.
  const join = useJoinCall(contest);
  const openPrizes = () => actions.openPrizes?.(contest);
  return {
    openPrizes,
    openContest() {
      report('T_CONTEST_CLICK_ON_CONTEST_TILE');
      actions.openContest?.(contest);
    },
    openWinners() {
      // A practice contest is not reported here, but its prizes still open.
      if (!isPractice(contest)) {
        report('T_CONTEST_CLICK_ON_PRIZE_BREAKUP_OR_DROPDOWN_ON_CONTEST_TILE');
      }
      openPrizes();
    },
    join: (joinLabel: string) => join(false, { joinLabel, initPoint: 'contestCard' }),
    invite: () => actions.inviteFriends?.(contest),
  };
}
