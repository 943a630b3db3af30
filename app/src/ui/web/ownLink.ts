import { APP_SCHEME } from '@/core/constants/buildSettings';

/** A link of the product: on its web host or a subdomain of it, or in the app's own scheme. */
export function isOwnLink(address: unknown, webHost: string): address is string {
  if (typeof address !== 'string') return false;
  try {
    const { protocol, hostname } = new URL(address);
    if (protocol === `${APP_SCHEME}:`) return true;
    const isWeb = protocol === 'https:' || protocol === 'http:';
    return isWeb && (hostname === webHost || hostname.endsWith(`.${webHost}`));
  } catch {
    return false;
  }
}
