import type { StaticScreenProps } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { lazyView } from '@/core/helpers/lazyView';
import { isIOS } from '@/core/platformName';
import { rootRoutes } from './rootRoutes';

type TabRoute = { name: string; screen: ComponentType<StaticScreenProps<undefined>> };

const ofRoot = (name: 'VideoLibraryWebView' | 'CarromLobby' | 'PromotionsWebView' | 'More'): TabRoute => ({
  name,
  screen: rootRoutes[name].screen,
});

/** The tabs that exist, in their order on this platform. */
export const tabRoutes = (): TabRoute[] => [
  { name: 'MatchCenter', screen: rootRoutes.Home.screen },
  ...(isIOS() ? [ofRoot('VideoLibraryWebView')] : []),
  { name: 'BAF', screen: lazyView(async () => (await import('@/components/later')).ReferTab) },
  // The game itself is an Android one.
  ...(isIOS() || isPlaystoreBuild ? [] : [ofRoot('CarromLobby')]),
  ofRoot('PromotionsWebView'),
  ofRoot('More'),
];
