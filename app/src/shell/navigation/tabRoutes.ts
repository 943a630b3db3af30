import type { ComponentType } from 'react';
import { lazyView } from '@/core/helpers/lazyView';
import { isIOS } from '@/core/platformName';

type TabRoute = { name: string; screen: ComponentType<object> };

const importLobby = async () => (await import('@/components/Lobby/MatchCenterScreen')).MatchCenterScreen;

let lobby: TabRoute = { name: 'MatchCenter', screen: lazyView(importLobby) };

/** Once it is there, the lobby is drawn at once: React keeps a fallback up for 300 ms, however short the wait. */
export async function loadLobby() {
  lobby = { ...lobby, screen: await importLobby() };
}

const videos: TabRoute = {
  name: 'VideoLibraryWebView',
  screen: lazyView(async () => (await import('@/web/pages/VideoLibraryWebView')).VideoLibraryWebView),
};
const promotions: TabRoute = {
  name: 'PromotionsWebView',
  screen: lazyView(async () => (await import('@/web/pages/PromotionsWebView')).PromotionsWebView),
};
const more: TabRoute = {
  name: 'More',
  screen: lazyView(async () => (await import('@/web/more/MoreMenuScreen')).MoreMenuScreen),
};

/** The tabs that exist, in their order on this platform. */
export const tabRoutes = (): TabRoute[] =>
  isIOS() ? [lobby, videos, promotions, more] : [lobby, promotions, more];
