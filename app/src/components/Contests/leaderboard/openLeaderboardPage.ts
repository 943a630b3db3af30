import { Screen } from '@/core/constants/Screen';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';

const initPoint = 'CONTEST_LOADED_ON_CLICK_INSIDE_MATCH_LOBBY';

/** From a match's contests to a leaderboard that they count for. */
export function openLeaderboardPage(lbId: number) {
  Taxonomy.queue(TaxonomyEvents.BONANZA.T_LEADERBOARD_PAGE_INITIATOR, { initPoint });
  NavigationService.navigate(Screen.NEW_LEADERBOARD, { lbId, initPoint });
}
