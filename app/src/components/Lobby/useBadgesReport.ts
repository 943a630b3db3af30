/*
 * Queues an analytics event when the lobby is in front and has badges to show, and again when one
 * of the leaderboard lists changes meanwhile.
 */
import { useEffect } from 'react';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { Screen } from '@/core/constants/Screen';
import { useAppSelector } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';

/** Reports the leaderboards that the badges show while the user looks at the lobby. */
export function useBadgesReport() {
  const newLbList = useAppSelector(({ root }) => root.newLeaderboards);
  // The entry belongs to the chosen sport, so switching to a sport with another entry counts as a
  // new showing.
  const oldLb = useAppSelector(({ root, match }) => root.seriesLeaderBoards?.[match.sportsType]);
  const isSeen = useAppSelector(
    ({ root }) => root.nav.currentRoute === Screen.MATCH_CENTER && !!root.leaderboardGifList?.length,
  );
  useEffect(() => {
    if (isPlaystoreBuild || !isSeen) return;
    Taxonomy.queue(TaxonomyEvents.BONANZA.T_LEADERBOARD_LOBBY_CTA_SHOWN, { newLbList, oldLb });
  }, [isSeen, newLbList, oldLb]);
}
