import { UrlRegistry } from '@/core/urls/UrlRegistry';

function webUrl(address: unknown): URL | null {
  try {
    const url = new URL(String(address));
    return url.protocol === 'http:' || url.protocol === 'https:' ? url : null;
  } catch {
    return null;
  }
}

/** An address that may be loaded into a web view: no script, no file, nothing of another app. */
export const isWebAddress = (address: unknown): boolean => !!webUrl(address);

/**
 * Whether a page may ask the client for anything: it comes from the origin of the page that its owner opened, or
 * of another page that the configuration names. A link or a redirect can lead a web view anywhere.
 */
export function isTrustedPage(pageUrl: unknown, openedAddress?: string): boolean {
  const origin = webUrl(pageUrl)?.origin;
  if (!origin) return false;
  return [openedAddress, ...Object.values(UrlRegistry.urls)].some((own) => webUrl(own)?.origin === origin);
}
