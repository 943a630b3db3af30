import type { ComponentType } from 'react';
import { isIOS } from '@/core/platformName';
import { screen } from './rootRoutes';

export type TabRoute = { name: string; screen: ComponentType<object> };

const importLobby = async () => (await import('@/components/Lobby/MatchCenterScreen')).MatchCenterScreen;

const lobby: TabRoute = { name: 'MatchCenter', screen: screen(importLobby) };

/** Once it is there, the lobby is drawn at once: React keeps a fallback up for 300 ms, however short the wait. */
export async function loadLobby() {
  lobby.screen = await importLobby();
}

const videos: TabRoute = {
  name: 'VideoLibraryWebView',
  screen: screen(async () => (await import('@/web/pages/VideoLibraryWebView')).VideoLibraryWebView),
};
const promotions: TabRoute = {
  name: 'PromotionsWebView',
  screen: screen(async () => (await import('@/web/pages/PromotionsWebView')).PromotionsWebView),
};
const more: TabRoute = {
  name: 'More',
  screen: screen(async () => (await import('@/web/more/MoreMenuScreen')).MoreMenuScreen),
};

/** The tabs that exist, in their order on this platform. */
export const tabRoutes = (): TabRoute[] =>
  isIOS() ? [lobby, videos, promotions, more] : [lobby, promotions, more];
