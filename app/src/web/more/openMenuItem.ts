/*
 * Opens a menu destination by its id alone, for callers that have no menu item at hand. A table
 * maps ids to actions, and web pages go through a local helper that picks the address for the
 * build's flavour.
 */
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { Screen } from '@/core/constants/Screen';
import { appStore } from '@/core/store/appStore';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { endSession } from '@/shell/services/endSession';
import { NavigationService } from '@/shell/services/navigation/NavigationService';

/**
 * The default for storeKey also applies when undefined is passed, which is how the chat entry
 * reaches the third parameter without naming a store page.
 */
const openPage = (key: string, storeKey = key, params?: object) =>
  NavigationService.navigate(Screen.MORE_MENU_WEBVIEW, {
    url: UrlRegistry.urls[isPlaystoreBuild ? storeKey : key],
    ...params,
  });

/**
 * Undefined in the value type makes the compiler demand a check for ids that have no entry.
 */
const destinations: Record<string, (() => void) | undefined> = {
  ticket: () => NavigationService.navigate('MoreMenuTicketsView'),
  point: () => openPage('zorvaniPointSystemWV', 'zorvaniPointSystemWVPS'),
  videos: () => NavigationService.navigate(Screen.VIDEO_LIB_WEBVIEW),
  helpAndSupport() {
    // The chat has a header of its own.
    openPage('chatbotWV', undefined, { header: null });
    Taxonomy.queue(TaxonomyEvents.GENERIC.CLICK_ON_HELP_AND_SUPPORT);
  },
  help: () => openPage('helpWV'),
  helpcenter: () => openPage('helpCenterWV'),
  contact: () => openPage('contactUsWV'),
  legal: () => openPage('legalityWV', 'legalityWVPS'),
  tnc: () => openPage('tncWV', 'tncWVPS'),
  update: () => NavigationService.navigate(Screen.UPDATE_PAGE),
  logout: () => void endSession(appStore),
};

/**
 * The optional call makes an id without an entry do nothing instead of throwing.
 */
export const openMenuItem = (id: string) => destinations[id]?.();
