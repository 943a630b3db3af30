import { HUB_DOMAIN_LABEL, PRODUCT_DOMAIN_LABEL, SIBLING_DOMAIN_LABEL } from '@/core/constants/buildSettings';
import { HALVORO_BUNDLE } from '@/core/constants/flavour';
import type { HubNavigator } from '@/core/store/rootTypes';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';

type Ways = { hub?: HubNavigator; navigation: unknown; leavePage: () => void };

/** Follows a link of a page: into the hub, the product or its sibling, and away from the page for all but ours. */
export function openPageLink(link: Record<string, unknown>, { hub, navigation, leavePage }: Ways) {
  const { url } = link;
  if (typeof url !== 'string' || !url) return;
  const isOurs = url.includes(PRODUCT_DOMAIN_LABEL);
  if (url.includes(HUB_DOMAIN_LABEL)) {
    hub?.navigate('LOBBY', { notificationDeepLinkData: { source: '5000', type: 'INTERNAL', ...link } });
  }
  if (isOurs || url.includes(SIBLING_DOMAIN_LABEL)) {
    DeepLinkManager.processDeeplink({ landingPageURL: url }, navigation, HALVORO_BUNDLE);
  }
  if (!isOurs) leavePage();
}
