import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useLobbyLinks } from '@/components/Lobby/useLobbyLinks';
import { appStore } from '@/core/store/appStore';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService, setKnownRoutes } from '@/shell/services/navigation/NavigationService';
import { RootStack } from './RootStack';
import { rootRoutes } from './rootRoutes';
import { tabRoutes } from './tabRoutes';

/** By then the lobby has answered its first taps. */
const LATER = 2000;

/** In a browser the code of all other screens comes over the network: nobody should wait for it at the first tap. */
function useLaterScreens() {
  useEffect(() => {
    const timer = setTimeout(() => import('@/components/later').catch(() => {}), LATER);
    return () => clearTimeout(timer);
  }, []);
}

/** The client's screens, and the way for everything outside them to ask for another one. */
export function RootNavigation() {
  const navigator = useNavigationContainerRef<Record<string, object | undefined>>();

  // Not in an effect: icons ask at their first drawing whether their screen exists.
  useState(() =>
    setKnownRoutes(['MainTabbar', ...Object.keys(rootRoutes), ...tabRoutes().map(({ name }) => name)]),
  );

  useEffect(() => {
    NavigationService.setTopLevelNavigator(navigator);
    const carromButtonHMSValue = appStore.getState().allHMSData.attributes?.carromButton;
    Taxonomy.queue(TaxonomyEvents.MATCHCENTER.T_LOAD_OF_LOBBY, { carromButtonHMSValue });
    Taxonomy.queue(TaxonomyEvents.MATCHCENTER.T_MAIN_TAB_SCREEN_LOADED);
    return () => NavigationService.setTopLevelNavigator(null);
  }, [navigator]);

  useLobbyLinks(navigator);
  useLaterScreens();

  return (
    <NavigationContainer ref={navigator} documentTitle={{ enabled: false }}>
      <RootStack />
    </NavigationContainer>
  );
}
