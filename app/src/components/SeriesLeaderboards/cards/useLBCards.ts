import { useEffect, useRef, useState } from 'react';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { LBCard, SeriesLeaderboardInfo } from '@/core/records/leaderboards';
import type { Sport } from '@/core/records/matches';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';

/** The sport's series comes first, as a card like the others. */
function seriesCard(series: SeriesLeaderboardInfo): LBCard {
  return {
    leaderboardDataDO: {
      seriesId: series.seriesId,
      lobbyIconUrl: series.bnzLobbyIcon?.trim() || series.lobbyIcon?.trim(),
      cardTopBnrUrl: series.lbCardTopPannelUrl,
      lbText: series.lbCardBottomTxt ?? '',
    },
  };
}

/** The leaderboards of the lobby's sport, asked for anew each time the panel opens. */
export function useLBCards(isOpen: boolean) {
  const { getState } = useAppStore();
  const [shown, show] = useState<{ sport: Sport; cards: readonly LBCard[] } | null>(null);
  const opening = useRef(0);
  useEffect(() => {
    if (!isOpen) return;
    opening.current += 1;
    const asked = opening.current;
    const { match, root } = getState();
    const sport = match.sportsType;
    show((former) => (former?.sport === sport ? former : null));
    const series = root.seriesLeaderBoards?.[sport];
    const oldLb = series && !series.seriesPhasedOut ? series : undefined;
    void ApiWrapper.Api.getLBCards(sport).then((reply) => {
      if (asked !== opening.current || isApiError(reply)) return;
      show({ sport, cards: oldLb ? [seriesCard(oldLb), ...reply] : reply });
      Taxonomy.queue(TaxonomyEvents.BONANZA.T_LEADERBOARD_LOBBY_CARD_SHOWN, { newLbList: reply, oldLb });
    });
  }, [isOpen]);
  return shown?.cards ?? [];
}
