import {
  PRODUCT_DOMAIN_LABEL,
  PRODUCT_WEB_HOST,
  SIBLING_DOMAIN_LABEL,
  SIBLING_WEB_HOST,
} from '@/core/constants/buildSettings';

const withoutSlash = (url: string) => url.replace(/\/+$/, '');

/** The host hands over the address that it shares with the sibling app; ours is named alike. */
export function apiHostOf(hostUrl: string): string {
  if (withoutSlash(hostUrl) === `https://${SIBLING_WEB_HOST}`) return `https://${PRODUCT_WEB_HOST}`;
  return hostUrl.replace(SIBLING_DOMAIN_LABEL, PRODUCT_DOMAIN_LABEL);
}
