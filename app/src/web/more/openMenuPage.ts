import { isPlaystoreBuild } from '@/core/constants/flavour';
import { Screen } from '@/core/constants/Screen';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { NavigationService } from '@/shell/services/navigation/NavigationService';

type PageOptions = {
  /** Where the store flavour has a page of its own. */
  storeKey?: string;
  /** Null where the page has a header itself. */
  header?: null;
};

export const openMenuPage = (key: string, { storeKey = key, ...params }: PageOptions = {}) =>
  NavigationService.navigate(Screen.MORE_MENU_WEBVIEW, {
    url: UrlRegistry.urls[isPlaystoreBuild ? storeKey : key],
    ...params,
  });
