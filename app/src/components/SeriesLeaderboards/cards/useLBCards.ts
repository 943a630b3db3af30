/*
 * Fetches leaderboard cards whenever the panel opens and keeps them with the sport they belong to.
 * An opening of the same sport shows the former cards until the new ones arrive; another sport
 * clears them at once. A running number ties each reply to its opening, so that only the latest
 * opening's reply counts.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { LBCard, SeriesLeaderboardInfo } from '@/core/records/leaderboards';
import type { Sport } from '@/core/records/matches';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';

/** The sport's series comes first, as a card like the others. */
function seriesCard(series: SeriesLeaderboardInfo): LBCard {
  // Icons are trimmed before the choice, so a bnzLobbyIcon of blanks becomes '' and lobbyIcon is
  // taken.
  return {
    leaderboardDataDO: {
      seriesId: series.seriesId,
      lobbyIconUrl: series.bnzLobbyIcon?.trim() || series.lobbyIcon?.trim(),
      cardTopBnrUrl: series.lbCardTopPannelUrl,
      lbText: series.lbCardBottomTxt ?? '',
    },
  };
}

/**
 * The leaderboards of the lobby's sport, asked for anew each time the panel opens. `onNothing` runs when none can be
 * shown, since the request has failed.
 */
export function useLBCards(isOpen: boolean, onNothing: (reason: string) => void) {
  const { getState } = useAppStore();
  const [shown, show] = useState<{ sport: Sport; cards: readonly LBCard[] } | null>(null);
  const [isWaiting, setWaiting] = useState(false);
  const opening = useRef(0);
  // An effect event reads the current isOpen and shown, not those from when the request was sent.
  // A failure is thus told only if the panel is still open and has no cards.
  const fail = useEffectEvent((reason: string) => {
    if (isOpen && !shown) onNothing(reason);
  });
  useEffect(() => {
    if (!isOpen) return;
    opening.current += 1;
    const asked = opening.current;
    // The sport is read once per opening and kept for the reply, so the cards are stored under the
    // sport they were asked for.
    const { match, root } = getState();
    const sport = match.sportsType;
    show((former) => (former?.sport === sport ? former : null));
    const series = root.seriesLeaderBoards?.[sport];
    const oldLb = series && !series.seriesPhasedOut ? series : undefined;
    setWaiting(true);
    void ApiWrapper.Api.getLBCards(sport).then((reply) => {
      // A reply to an earlier opening leaves the wait alone too: the newer request is still
      // running and will end it.
      if (asked !== opening.current) return;
      setWaiting(false);
      if (isApiError(reply)) return fail(reply.errorMessage);
      show({ sport, cards: oldLb ? [seriesCard(oldLb), ...reply] : reply });
      Taxonomy.queue(TaxonomyEvents.BONANZA.T_LEADERBOARD_LOBBY_CARD_SHOWN, { newLbList: reply, oldLb });
    });
  }, [isOpen]);
  // A refresh behind cards already shown does not count as waiting.
  return { cards: shown?.cards ?? [], isWaiting: isWaiting && !shown };
}
