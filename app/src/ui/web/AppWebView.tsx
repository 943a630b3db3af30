/*
 * Draws a page from an address or from a text in the phone's web view and gives the owner a small
 * handle to it. Navigation events keep the current address in a ref, which postMessage checks
 * before it delivers anything. A refusal by the server is kept twice: wasRefused steers callbacks
 * and the reload after a new login, while isDown decides whether the error is drawn. Both are
 * reset when a load starts, so they speak of the latest load only.
 */
import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { useAppSelector } from '@/core/store/hooks';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { useNewSession } from '@/ui/common/appCover';
import { type AppWebViewProps, PAGE_HEADERS, SERVICE_IS_DOWN } from './AppWebViewProps';
import { PageError } from './PageError';
import { PageSpinner } from './PageSpinner';
import { isTrustedPage, isWebAddress } from './trustedPage';

const spinner = () => <PageSpinner />;

/** Video players refuse a page without an address of its own. */
const ownPage = (html: string) => ({ html, baseUrl: UrlRegistry.urls.apis || undefined });

/** A hosted page. Every one that the client shows is drawn by this. */
export function AppWebView({
  uri = '',
  html,
  headers,
  userAgent,
  script = '',
  onMessage,
  onNavigation,
  onLoad,
  onError,
  renderLoading = spinner,
  renderError,
  settings,
  style,
  testID,
  ref,
}: AppWebViewProps) {
  // Used only if the owner gives no userAgent; an empty text is kept, as ?? replaces just null and
  // undefined.
  const clientAgent = useAppSelector(({ root }) => root.configData.userAgent);
  const view = useRef<WebView>(null);
  // A ref, so that a handle called after a long wait reads the address of that moment and not of
  // an earlier render.
  const address = useRef(uri);
  /** The server has refused the page. The text that it sends instead counts as loaded, too. */
  const wasRefused = useRef(false);
  // State and not a ref, since the error must appear and vanish with it.
  const [isDown, setDown] = useState(false);
  useImperativeHandle(ref, () => ({
    postMessage(text) {
      // An answer takes its time, and a link may have led to another site meanwhile.
      if (isTrustedPage(address.current, uri)) view.current?.postMessage(text);
    },
    // The closing "true" gives the script a plain result, which the web view wants on iOS; the
    // semicolon before it ends the owner's last statement.
    runScript: (text) => view.current?.injectJavaScript(`${text};true;`),
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    stopLoading: () => view.current?.stopLoading(),
  }));

  // "Try Again" sees to itself.
  useNewSession(() => wasRefused.current && !isDown && view.current?.reload());

  const failure = () => <PageError onRetry={() => view.current?.reload()} />;

  // Stands after the hooks, which must run in the same order at each render. An empty html is
  // still a page, as only undefined counts as none.
  if (html === undefined && !isWebAddress(uri)) return <View testID={testID} style={[styles.page, style]} />;
  // The owner's settings are spread after the defaults and before the handlers: they can change
  // the former, but can't displace the latter, which keep the refs up to date.
  const page = (
    <WebView
      ref={view}
      testID={testID}
      source={html === undefined ? { uri, headers: { ...PAGE_HEADERS, ...headers } } : ownPage(html)}
      userAgent={userAgent ?? clientAgent}
      javaScriptEnabled
      domStorageEnabled
      bounces={false}
      allowsInlineMediaPlayback
      mixedContentMode="compatibility"
      startInLoadingState={!!renderLoading}
      renderLoading={renderLoading ?? undefined}
      renderError={renderError ?? failure}
      injectedJavaScriptBeforeContentLoaded={`${script};true;`}
      {...settings}
      onMessage={({ nativeEvent }) =>
        onMessage?.({ text: nativeEvent.data, pageUrl: nativeEvent.url, canGoBack: nativeEvent.canGoBack })
      }
      onNavigationStateChange={({ url, canGoBack }) => {
        // An event without an address leaves the last known one in place for the check in
        // postMessage.
        if (url) address.current = url;
        onNavigation?.({ url, canGoBack });
      }}
      onLoadStart={() => {
        // Has to come before the outcome of the load, or a page that loads well after a refusal
        // would never reach onLoad.
        wasRefused.current = false;
        setDown(false);
      }}
      onLoad={() => !wasRefused.current && onLoad?.()}
      onError={onError}
      onHttpError={({ nativeEvent }) => {
        wasRefused.current = true;
        // 401 leaves the server's text in view, 503 covers it with the error. The owner hears of
        // both through onError.
        setDown(nativeEvent.statusCode >= SERVICE_IS_DOWN);
        onError?.();
      }}
      style={[styles.page, style]}
    />
  );
  // The error lies beside the web view and doesn't replace it, so the view stays mounted and "Try
  // Again" still has something to reload.
  return (
    <>
      {page}
      {isDown ? (renderError ?? failure)() : null}
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
