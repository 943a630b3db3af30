/*
 * Gives the tiles of a match two answers to a touch: one opens the contest's page, the other a
 * leaderboard. A leaderboard touch is reported first; then isNew decides between the series page
 * and the new page, and the latter gets a second event with its starting point.
 */
import { Screen } from '@/core/constants/Screen';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import type { LeaderboardBadge } from './contestFacts';
import type { ContestActions, MatchOfContests } from './contestPlace';

const INIT_POINT = 'CONTEST_LOADED_ON_CLICK_INSIDE_MATCH_LOBBY';
const { BONANZA } = TaxonomyEvents;

/** What the tiles of a match's lists do when they are touched. */
export function contestActions(matchId: number, match: MatchOfContests | null): ContestActions {
  const seriesId = match?.seriesId;
  return {
    openContest: ({ contestId }) =>
      NavigationService.navigate(Screen.CONTEST_DETAIL_SCREEN, { matchId, contestId }),
    // Two series ids meet here: the events carry the match's, the navigation the badge's, which is
    // renamed so that it does not hide the other.
    openLeaderboard: ({ isNew, lbId, seriesId: series }: LeaderboardBadge) => {
      Taxonomy.queue(BONANZA.T_CLICK_ON_LEADERBOARD_ICON_ON_CONTEST_TILE, { lbId, seriesId, matchId });
      if (!isNew) return NavigationService.navigate(Screen.SERIES_LEADERBOARD, { seriesId: series });
      Taxonomy.queue(BONANZA.T_LEADERBOARD_PAGE_INITIATOR, { initPoint: INIT_POINT });
      NavigationService.navigate(Screen.NEW_LEADERBOARD, { lbId, initPoint: INIT_POINT });
    },
  };
}
