/*
 * Lists the bottom tabs for the platform and build at hand, borrowing screens from the root
 * routes. iOS gets five, with the video library; Android gets five with carrom, or four in the
 * Playstore build.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { laterView } from '@/components/laterView';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { isIOS } from '@/core/platformName';
import { rootRoutes } from './rootRoutes';

type TabRoute = { name: string; screen: ComponentType<StaticScreenProps<undefined>> };

/**
 * Keeps the root route's name, so the same name exists in both navigators.
 */
const ofRoot = (name: 'VideoLibraryWebView' | 'CarromLobby' | 'PromotionsWebView' | 'More'): TabRoute => ({
  name,
  screen: rootRoutes[name].screen,
});

/** The tabs that exist, in their order on this platform. */
export const tabRoutes = (): TabRoute[] => [
  { name: 'MatchCenter', screen: rootRoutes.Home.screen },
  ...(isIOS() ? [ofRoot('VideoLibraryWebView')] : []),
  { name: 'BAF', screen: laterView('ReferTab') },
  // The game itself is an Android one.
  ...(isIOS() || isPlaystoreBuild ? [] : [ofRoot('CarromLobby')]),
  ofRoot('PromotionsWebView'),
  ofRoot('More'),
];
