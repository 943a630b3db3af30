/*
 * Builds the two handlers of a leaderboard's banner, each of which queues an analytics event and
 * then navigates. Both close over the lbDetails given at the call, so the object has to be built
 * anew when the details arrive or change.
 */
import { Screen } from '@/core/constants/Screen';
import type { LBDetails } from '@/core/records/leaderboards';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';

const { BONANZA } = TaxonomyEvents;

/** What a leaderboard's banner leads to. Before the leaderboard has come it leads nowhere. */
export function leaderboardWays(lbDetails: LBDetails | undefined, initPoint: string | undefined) {
  return {
    navigateToHTP() {
      if (!lbDetails) return;
      const { lbId, lbName, sportsType } = lbDetails;
      Taxonomy.queue(BONANZA.T_CLICK_ON_HOW_TO_PLAY, {
        initiation_point: initPoint,
        leaderboardId: lbId,
        sportsType,
      });
      // This screen gets a few fields of the leaderboard, whereas the matches page below gets the
      // whole record.
      NavigationService.navigate(Screen.NEW_LB_HOW_TO_PLAY, { lbId, lbName, initPoint, sportsType });
    },
    goToMatchesPage() {
      if (!lbDetails) return;
      const { lbId, sportsType } = lbDetails;
      Taxonomy.queue(BONANZA.T_CLICK_ON_MATCHES_CTA_INSIDE_LB_PAGE, { lbId, sportsType });
      NavigationService.navigate('LBMatchesPage', { lbDetails, initPoint });
    },
  };
}
