/*
 * Opens the pages that do not belong to a match: promotions, account and cash pages, help, videos
 * and games. Several of them are one container screen, told apart by the appUrl it is given. Where
 * an analytics event carries the link data, it is queued before land or resetDeeplinkData is
 * called. The help page leaves the link data alone, so its caller has to reset them.
 */
import { showModal } from '@/core/actions/pexoModalActions';
import { EE } from '@/core/constants/EE';
import { HALVORO_BUNDLE } from '@/core/constants/flavour';
import { Screen } from '@/core/constants/Screen';
import { WebView } from '@/core/constants/WebView';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { Taxonomy, TaxonomyEvents } from '../analytics/Taxonomy';
import { NavigationService } from '../navigation/NavigationService';
import { checkInternet } from '../sockets/checkInternet';
import {
  type DeepLinkData,
  land,
  linkSession,
  resetDeeplinkData,
  sendLandingEvent,
  watchTarget,
} from './linkSession';

const { pexoAppUrlKey } = WebView;
const { DEEPLINK, QUIZZER, SMART_WIN } = TaxonomyEvents;

type Link = DeepLinkData | null;

/**
 * Missing or null params spread to nothing, so the page then gets its appUrl alone.
 */
const openPage = (appUrl: string, params?: object | null) =>
  NavigationService.navigate(Screen.PEXOCONTAINER, { appUrl, ...params });

/**
 * Sends the landing event and resets in separate steps, because the analytics event between them
 * still needs the link data.
 */
export function navigateToPromotionsScreen() {
  sendLandingEvent();
  Taxonomy.queue(DEEPLINK.T_DEEPLINK_PROMOTIONS_INITIATOR, linkSession.deeplinkData);
  resetDeeplinkData();
  NavigationService.navigate(Screen.PROMOTIONS, { data: { loadPromotionsView: true } });
}

/**
 * Shares its screen with the promotions; loadPromotionsView tells the two apart, true there and
 * false here.
 */
export function navigateToTicketStoreScreen(data: { ticketId?: number | string }) {
  Taxonomy.queue(DEEPLINK.T_DEEPLINK_PROMOTIONS_INITIATOR, linkSession.deeplinkData);
  land();
  NavigationService.navigate(Screen.PROMOTIONS, { data: { ...data, loadPromotionsView: false } });
}

export function navigateToBafScreen(link?: Link) {
  Taxonomy.queue(DEEPLINK.T_DEEPLINK_BAF_INITIATOR, linkSession.deeplinkData);
  land();
  // The fixed values follow the spread, so a field of the same name in the link cannot replace
  // them.
  NavigationService.navigate(Screen.BAF, { ...link, appUrl: 'pexoBAFWV', comingFromAddCash: false });
}

export function navigateToMyAccountScreen(link?: Link) {
  Taxonomy.queue(DEEPLINK.T_DEEPLINK_MY_ACCOUNT_INITIATOR, linkSession.deeplinkData);
  land();
  openPage('pexoMyAccountWV', link);
}

/**
 * Builds the openers of the account pages, which differ only in their appUrl and queue no
 * analytics event of their own.
 */
const accountPage = (appUrl: string) => (link?: Link) => {
  land();
  openPage(appUrl, link);
};

export const navigateToViewTransactionsScreen = accountPage('pexoTransactionsWV');
export const navigateToBonusSummaryScreen = accountPage('pexoBonusWV');
export const navigateToWithdrawScreen = accountPage('pexoWithdrawWV');
export const navigateToWithdrawStatusScreen = accountPage('pexoWithdrawHistoryWV');

/**
 * The bundle may be named by the caller or by the link; either is enough for the Halvoro page.
 */
export function triggerAddCash(link?: Link, bundleType: string | null = null) {
  const { deeplinkData } = linkSession;
  // Without link data no event is queued, but the page opens all the same.
  if (deeplinkData) Taxonomy.queue(DEEPLINK.T_DEEPLINK_ADD_CASH_INITIATOR, deeplinkData);
  if (bundleType === HALVORO_BUNDLE || link?.bundleType === HALVORO_BUNDLE) openPage('pexoAddCashForHV');
  else openPage('pexoAddCash', { comingFromAddCash: true });
  resetDeeplinkData();
}

export function triggerAddCashLimits() {
  openPage('pexoACLWV');
  resetDeeplinkData();
}

export function navigateToVideoLibrary() {
  land();
  NavigationService.navigate(Screen.VIDEO_LIB_WEBVIEW);
}

/** The help chat's experiment path, if the user takes part. */
export function findBrisolPath() {
  // Every step may be missing: before the store is set, or for a user without data for the
  // experiment, the result is undefined.
  return linkSession.store?.getState().root.experimentData.brisol_exp?.data?.brisol_path;
}

export function navigateToHelpAndSupport() {
  // Only the control path leads to the More screen; any other value, or none, opens the chatbot
  // page.
  if (findBrisolPath() === EE.BRISOL_PATH.control) NavigationService.navigate(Screen.More);
  else
    NavigationService.navigate(Screen.MORE_MENU_WEBVIEW, { url: UrlRegistry.urls.chatbotWV, header: null });
}

export function navigateToQuizzer() {
  land();
  Taxonomy.queue(QUIZZER.T_CLICK_ON_QUIZZER_ICON, { initPoint: 'deep_link' });
  openPage(pexoAppUrlKey.QUIZZER, { queryParams: { initiationPoint: 'deeplink' } });
}

export function navigateToScratchCard(zoneType: unknown, cpto: unknown) {
  land();
  Taxonomy.queue(SMART_WIN.T_CLICK_ON_SMART_WIN_ZONE, { zoneType, cpto });
  const { store } = linkSession;
  if (!store) return;
  const isWanted = watchTarget(store);
  // Handed to checkInternet, which may call it later, so whether the target is still wanted is
  // asked inside and not before the dispatch.
  const open = () => {
    const queryParams = { initiationPoint: zoneType, cpto };
    if (isWanted()) store.dispatch(showModal({ pexoAppUrl: pexoAppUrlKey.SMART_WIN, queryParams }));
  };
  void store.dispatch(checkInternet(open));
}

export function navigateToChallenger() {
  land();
  NavigationService.navigate(Screen.CHALLENGER);
}
