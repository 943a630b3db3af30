import { WebView } from '@/core/constants/WebView';
import { isTrustedPage } from '@/ui/web/trustedPage';

/** Addresses that leave the page instead of loading: the web lobby, and the service's own logout. */
export function exitOf(url: string): 'home' | 'logout' | null {
  if (url.includes(WebView.WEBVIEW_RESTRICTED_URL_STR)) return 'home';
  if (url.includes(WebView.WEBVIEW_LOGOUT_URL_STR) && isTrustedPage(url)) return 'logout';
  return null;
}
