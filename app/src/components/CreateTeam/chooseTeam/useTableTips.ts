import { useEffect, useState } from 'react';
import { Config } from '@/core/constants/Config';
import { HmsManager } from '@/core/featureData/HmsManager';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { useCountedHint } from '@/ui/hooks/useCountedHint';

const ATTRIBUTE = 'playerInfoToolTipShown';

/** One lesson at a time: where a player's figures are, and once that is known, what the star means. */
export function useTableTips({ hasPlayers, hasTopPlayer }: { hasPlayers: boolean; hasTopPlayer: boolean }) {
  const store = useAppStore();
  const [teachesStats] = useState(() => store.getState().allHMSData.attributes?.[ATTRIBUTE] === false);
  const [showsStats, setShowsStats] = useState(teachesStats && hasPlayers);
  const showsStar = useCountedHint({
    feature: 'lobby',
    counter: 'topPlayerTooltip',
    isWanted: !teachesStats && hasTopPlayer,
  });

  useEffect(() => {
    if (!showsStats) return;
    Taxonomy.queue(TaxonomyEvents.CREATE_TEAM.T_PLAYER_INFO_TOOLTIP_SHOWN);
    // Shown is shown, also when the player list has gone by then.
    setTimeout(() => {
      HmsManager.setHMSAttribute(ATTRIBUTE, true);
      setShowsStats(false);
    }, Config.TOOLTIP_TIMEOUT);
  }, []);

  return { showsStats, showsStar };
}
