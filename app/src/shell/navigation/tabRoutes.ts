import type { ComponentType } from 'react';
import { isIOS } from '@/core/platformName';
import { screen } from './rootRoutes';

export type TabRoute = { name: string; screen: ComponentType<object> };

const lobby: TabRoute = {
  name: 'MatchCenter',
  screen: screen(async () => (await import('@/components/Lobby/MatchCenterScreen')).MatchCenterScreen),
};

/** The tabs that exist, in their order on this platform. */
export const tabRoutes = (): TabRoute[] => (isIOS() ? [lobby] : [lobby]);
