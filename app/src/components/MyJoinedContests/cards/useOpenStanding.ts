/*
 * Returns a callback that reports the tap on a joined contest and then opens that contest's page.
 * The match comes from the surrounding contest place, while the store is read at the moment of the
 * tap, not at render.
 */
import { btsContestForTaxonomy } from '@/core/helpers/Serializer';
import { useAppStore } from '@/core/store/hooks';
import { joinedContests } from '@/core/store/selectors/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { openContestPage } from '../../ContestDetail/openContestPage';
import { useContestPlace } from '../../Contests/contestPlace';

const { BTS, CONTESTS } = TaxonomyEvents;

/** From a joined contest to its page. `teamId` names a team where each plays for itself. */
export function useOpenStanding() {
  const { getState } = useAppStore();
  const { matchId, match } = useContestPlace();
  return (contestId: number, teamId?: number) => {
    Taxonomy.queue(CONTESTS.T_CLICK_ON_ALL_LEADERBOARD_ICON_JOINED_LIVE_COMPLETED, { matchId, contestId });
    // Without a `teamId`, or when the contest isn't among the joined ones, the second event is
    // left out; the page opens all the same.
    const contest = teamId ? joinedContests.contest(getState(), contestId) : undefined;
    if (contest && teamId) {
      const contestData = btsContestForTaxonomy(contest, teamId);
      Taxonomy.queue(BTS.T_CLICK_ON_TEAM_DETAIL_BUTTON_IN_CONTEST, { matchId, contestData });
    }
    openContestPage(getState(), { matchId, contestId, teamId, matchStatus: match?.matchStatus });
  };
}
