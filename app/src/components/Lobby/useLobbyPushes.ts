import { useEffect, useRef } from 'react';
import { updateJoinCountsInBatch } from '@/core/actions/contestActions';
import { getList, updateLiveMatchesListScore, updateLiveMatchScore } from '@/core/actions/homeActions';
import { reloadMatches } from '@/core/actions/matchListThunks';
import { setPDOData } from '@/core/actions/productDrivenOverlayActions';
import { getAccountBalance } from '@/core/actions/rootActions';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { Screen } from '@/core/constants/Screen';
import { Ws } from '@/core/constants/Ws';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/hooks';
import { inCrowds } from '@/core/store/inCrowds';
import type { ProductDrivenOverlayMessage } from '@/core/store/slices/productDrivenOverlayData';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { RECONNECTED, type WsMessage } from '@/shell/services/sockets/WsMessage';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';
import { joinCountsOf, liveScoreOf } from './lobbyPushes';

/** Join counts reach the store after a random pause of at most so many milliseconds. */
const MAX_DELAY = 1000;

/** Keeps the lists and the open contests as the service tells them, whatever screen is open. */
export function useLobbyPushes() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const isInFront = useAppSelector(({ root }) => root.nav.currentRoute === Screen.MATCH_CENTER);
  const isStale = useRef(false);

  const reload = () => {
    Taxonomy.queue(TaxonomyEvents.MATCHCENTER.T_ON_RECEIVE_OF_REFRESH_FIXTURE_INITIATOR);
    void dispatch(getList(LegacyEnums.HOME_TABS.MATCHES, true, getState().match.sportsType));
  };

  /** Under another screen the lists may wait until the user comes back. */
  const reloadOnceSeen = () => {
    if (getState().root.nav.currentRoute === Screen.MATCH_CENTER) reload();
    else isStale.current = true;
  };

  useEffect(() => {
    if (!isInFront || !isStale.current) return;
    isStale.current = false;
    reload();
  }, [isInFront]);

  useSocketMessage(Ws.EVENTS.JOIN_COUNTS, (message) => {
    const matchId = getState().contests.list.matchId;
    const contests = joinCountsOf(message, matchId);
    if (!matchId || !contests) return;
    const store = () => dispatch(inCrowds(updateJoinCountsInBatch(matchId, contests)));
    setTimeout(store, Math.random() * MAX_DELAY);
  });

  useSocketMessage(Ws.EVENTS.LIVE_MATCH_UPDATE, (message) => {
    const live = liveScoreOf(message, getState().match.sportsType);
    if (!live) return;
    dispatch(inCrowds(updateLiveMatchScore(live.matchId, live.score)));
    dispatch(inCrowds(updateLiveMatchesListScore(live.matchId, live.score, live.miniScore)));
  });

  useSocketMessage(Ws.EVENTS.REFRESH_FIXTURE, ({ sportsType }) => {
    if (sportsType === getState().match.sportsType) reloadOnceSeen();
    else isStale.current = true;
  });

  // A match may have begun, ended or paid while there was no connection. Open screens show that too, so this
  // doesn't wait for the lobby.
  useSocketMessage(RECONNECTED, () => {
    void dispatch(reloadMatches());
    void dispatch(getAccountBalance());
  });

  useSocketMessage(Ws.EVENTS.PRODUCT_DRIVEN_OVERLAY, (message) => {
    dispatch(setPDOData(message as WsMessage & ProductDrivenOverlayMessage));
  });
}
