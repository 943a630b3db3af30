/*
 * Decides which of two tips the player table may show, and reports the first to analytics. The
 * choice is made once, on mount, from the stored attribute; the two hint hooks then get conditions
 * that can't both be true.
 */
import { useEffect, useState } from 'react';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { useCountedHint } from '@/ui/hooks/useCountedHint';
import { useFlaggedHint } from '@/ui/hooks/useFlaggedHint';

const ATTRIBUTE = 'playerInfoToolTipShown';

/** One lesson at a time: where a player's figures are, and once that is known, what the star means. */
export function useTableTips({ hasPlayers, hasTopPlayer }: { hasPlayers: boolean; hasTopPlayer: boolean }) {
  const store = useAppStore();
  // Only an explicit false starts the stats lesson; a missing attribute counts as known. Held in
  // state, so a change in the store doesn't switch to the star tip while the table is open.
  const [teachesStats] = useState(() => store.getState().allHMSData.attributes?.[ATTRIBUTE] === false);
  const showsStats = useFlaggedHint(ATTRIBUTE, teachesStats && hasPlayers);
  const showsStar = useCountedHint({
    feature: 'lobby',
    counter: 'topPlayerTooltip',
    isWanted: !teachesStats && hasTopPlayer,
  });

  // Queued when showsStats turns true, not on every render.
  useEffect(() => {
    if (showsStats) Taxonomy.queue(TaxonomyEvents.CREATE_TEAM.T_PLAYER_INFO_TOOLTIP_SHOWN);
  }, [showsStats]);

  return { showsStats, showsStar };
}
