import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { openContestPage } from '../../ContestDetail/openContestPage';
import { useContestPlace } from '../../Contests/contestPlace';

/** From a joined contest to its page. `teamId` names a team where each plays for itself. */
export function useOpenStanding() {
  const { getState } = useAppStore();
  const { matchId, match } = useContestPlace();
  return (contestId: number, teamId?: number) => {
    const event = TaxonomyEvents.CONTESTS.T_CLICK_ON_ALL_LEADERBOARD_ICON_JOINED_LIVE_COMPLETED;
    Taxonomy.queue(event, { matchId, contestId });
    openContestPage(getState(), { matchId, contestId, teamId, matchStatus: match?.matchStatus });
  };
}
