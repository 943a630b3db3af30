import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { WebViewProps } from 'react-native-webview';

export type PageMessage = {
  text: string;
  /** Who sent it: the address or only the origin of the page. Ask `isTrustedPage` before acting on it. */
  pageUrl: string;
  canGoBack: boolean;
};

export type PageNavigation = { url: string; canGoBack: boolean };

/** What an owner does with its page; every call is dropped once the page is gone. */
export type PageHandle = {
  /** Arrives in the page as a `message` event; one of another site gets nothing. */
  postMessage: (text: string) => void;
  runScript: (script: string) => void;
  goBack: () => void;
  reload: () => void;
  stopLoading: () => void;
};

export type AppWebViewProps = {
  /** Only `http:` and `https:` addresses are loaded; any other leaves the view empty. */
  uri?: string;
  /** The text of a page, in place of an address. */
  html?: string;
  headers?: Record<string, string>;
  /** The client's own unless given; an empty text is the platform's. */
  userAgent?: string;
  /** Runs in every page of the view, before the page's own scripts where the platform can do that. */
  script?: string;
  onMessage?: (message: PageMessage) => void;
  onNavigation?: (navigation: PageNavigation) => void;
  /** The page is there. */
  onLoad?: () => void;
  /** The page did not load, or the server refused it. */
  onError?: () => void;
  /** Null shows nothing while the page loads. */
  renderLoading?: (() => ReactElement) | null;
  renderError?: () => ReactElement;
  /** Further settings of the phones' web view; a browser's frame has none of them. */
  settings?: Partial<WebViewProps>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<PageHandle>;
};

/** From this HTTP status on what comes isn't a page of ours, but says that there is none now. */
export const SERVICE_IS_DOWN = 500;

/** By these the service knows that the client shows the page, and how. */
export const PAGE_HEADERS = { cs_avail: 'true', cs_num: '1' };
