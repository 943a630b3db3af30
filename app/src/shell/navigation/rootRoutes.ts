import { type ComponentType, type LazyExoticComponent, lazy } from 'react';
import type { RootRoute } from './rootStackParams';

export type RouteHeader = {
  title?: string;
  /** Titles of these pages stand at the left whatever the rest does. */
  isLeftAligned?: boolean;
  hasNoRightSide?: boolean;
};

type Route = {
  screen: LazyExoticComponent<ComponentType<object>> | ComponentType<object>;
  header?: RouteHeader;
};

/** A screen's properties come from the navigator, where the types of all screens meet. */
export const screen = (load: () => Promise<ComponentType<never>>) =>
  lazy(async () => ({ default: (await load()) as ComponentType<object> }));

/** The screens that exist, each loaded when it is first opened. */
export const rootRoutes: Partial<Record<RootRoute, Route>> = {
  Home: {
    screen: screen(async () => (await import('@/components/Lobby/MatchCenterScreen')).MatchCenterScreen),
  },
  More: { screen: screen(async () => (await import('@/web/more/MoreMenuScreen')).MoreMenuScreen) },
  MoreMenuWebView: {
    screen: screen(async () => (await import('@/web/pages/MoreMenuWebView')).MoreMenuWebView),
  },
  ExpertAdviceWebView: {
    screen: screen(async () => (await import('@/web/pages/ExpertAdviceWebView')).ExpertAdviceWebView),
  },
  PromotionsWebView: {
    screen: screen(async () => (await import('@/web/pages/PromotionsWebView')).PromotionsWebView),
  },
  VideoLibraryWebView: {
    screen: screen(async () => (await import('@/web/pages/VideoLibraryWebView')).VideoLibraryWebView),
  },
  MoreMenuTicketsView: {
    screen: screen(async () => (await import('@/web/pages/tickets/MoreMenuTicketsView')).MoreMenuTicketsView),
  },
  UpdatePage: {
    screen: screen(async () => (await import('@/ui/ota/UpdatePage')).UpdatePage),
    header: { title: 'App Update', isLeftAligned: true },
  },
  Test: {
    screen: screen(async () => (await import('../developer/TestScreen')).TestScreen),
    header: { title: 'Test screen' },
  },
};
