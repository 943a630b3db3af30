/*
 * Tells the caller whether the app runs in the hub's bundle, and only there runs two effects. One
 * announces the lobby to the host and to analytics, the other holds the hardware back key while
 * the lobby has the focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import { HALVORO_BUNDLE } from '@/core/constants/flavour';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { tellHost } from '@/shell/services/native/hostRequest';
import { showHubApp } from '@/web/switching/showHubApp';

const HUB_CHANNEL = '1003003';

/** Inside the hub the lobby is the first screen of an app of its own: the back key leads to the hub. */
export function useHubLobby(isComingFromHVDeeplink: boolean | undefined) {
  const isInHub = useAppSelector(({ root }) => root.bundleType === HALVORO_BUNDLE);
  const { getState } = useAppStore();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isInHub) return;
    tellHost('CHANNEL_ID', HUB_CHANNEL);
    if (isComingFromHVDeeplink) dispatch(showHubApp('carrom'));
    Taxonomy.queue(TaxonomyEvents.FAB.T_CARROM_LOBBY_SHOWN);
  }, [isInHub]);

  // A screen opened above the lobby takes the focus from it, so the listener goes and that
  // screen's back key isn't led to the hub.
  useEffect(() => {
    if (!isInHub || !isFocused) return;
    const { remove } = BackHandler.addEventListener('hardwareBackPress', () => {
      getState().root.halvoroNavigation?.navigate('HomeStack');
      // True ends the key's handling here; otherwise earlier listeners or the default would act
      // too.
      return true;
    });
    return remove;
  }, [isInHub, isFocused]);

  return isInHub;
}
