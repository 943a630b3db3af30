/*
 * Ties the lobby to the hub app that hosts it, and does nothing under another bundle type. On
 * entering it tells the host the channel, unless a carrom link is being opened, and reports the
 * lobby as shown; then it listens for the back key until it unmounts.
 */
import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import { HALVORO_BUNDLE } from '@/core/constants/flavour';
import { Screen } from '@/core/constants/Screen';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { tellHost } from '@/shell/services/native/hostRequest';

const HUB_CHANNEL = '1002003';

/** Inside the hub app the phone's back key leads from the lobby to the hub's own first screen. */
export function useHubMode() {
  const isInHub = useAppSelector(({ root }) => root.bundleType === HALVORO_BUNDLE);
  const { getState } = useAppStore();
  useEffect(() => {
    if (!isInHub) return;
    if (!DeepLinkManager.checkIfHVDeeplinkIsForCarrom()) tellHost('CHANNEL_ID', HUB_CHANNEL);
    Taxonomy.queue(TaxonomyEvents.FAB.T_FT_LOBBY_SHOWN);
    // The route is read at the moment of the press, so the listener needn't be replaced on
    // navigation. Returning false leaves the key to the other handlers.
    const { remove } = BackHandler.addEventListener('hardwareBackPress', () => {
      const { nav, halvoroNavigation } = getState().root;
      if (nav.currentRoute !== Screen.MATCH_CENTER) return false;
      halvoroNavigation?.navigate('HomeStack');
      return true;
    });
    return remove;
  }, [isInHub, getState]);
}
