import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNewSession } from '@/ui/common/appCover';
import { type AppWebViewProps, SERVICE_IS_DOWN } from './AppWebViewProps';
import { bridged, bridgeScript, ownPage, runInPage, statusOf } from './frameBridge';
import { PageError } from './PageError';
import { PageSpinner } from './PageSpinner';
import { isWebAddress } from './trustedPage';

/** Stands for the address of another site's page, which a browser doesn't tell. */
const FOREIGN_PAGE = 'about:blank';

const isOwnOrigin = (uri: string) => new URL(uri).origin === window.location.origin;
const spinner = () => <PageSpinner />;

/**
 * The hosted page in a frame. Scripts reach the pages of the client's own origin, once they have loaded: the
 * service's pages wait for the flag before they speak.
 */
export function AppWebView({
  uri = '',
  html,
  script = '',
  onMessage,
  onNavigation,
  onLoad,
  onError,
  renderLoading = spinner,
  renderError,
  style,
  testID,
  ref,
}: AppWebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const [attempt, setAttempt] = useState(0);
  /** The server has refused the page, and its own text stands there. */
  const wasRefused = useRef(false);

  const canGoBack = () => {
    const page = ownPage(frame.current);
    return page ? !!page.navigation?.canGoBack : isWebAddress(uri) && isOwnOrigin(uri);
  };

  const receive = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    if (!source || source !== frame.current?.contentWindow || typeof data !== 'string') return;
    const address = ownPage(frame.current)?.location.href ?? '';
    // The browser vouches for the origin alone.
    onMessage?.({
      text: data,
      pageUrl: address.startsWith(`${origin}/`) ? address : origin,
      canGoBack: canGoBack(),
    });
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  /**
   * Moves the page in the frame. Another site's page can't be moved: there a new frame starts with the first
   * page.
   */
  const move = (go: (page: Window) => void) => {
    const page = state === 'failed' ? null : ownPage(frame.current);
    if (page) return go(page);
    setState('loading');
    setAttempt(attempt + 1);
  };
  const reload = () => {
    setState('loading');
    move((page) => page.location.reload());
  };
  useNewSession(() => wasRefused.current && reload());
  useImperativeHandle(ref, () => ({
    postMessage(text) {
      const page = ownPage(frame.current);
      page?.dispatchEvent(new MessageEvent('message', { data: text }));
    },
    runScript: (text) => runInPage(ownPage(frame.current), text),
    goBack() {
      if (!canGoBack()) return;
      move((page) => {
        // With the window's own history a second press would leave the client. The frame's own just refuses
        // it.
        const { committed, finished } = page.navigation.back();
        Promise.all([committed, finished]).catch(() => {});
      });
    },
    reload,
    stopLoading: () => ownPage(frame.current)?.stop(),
  }));

  const isEmpty = html === undefined && !isWebAddress(uri);
  if (isEmpty) return <View testID={testID} style={[styles.page, style]} />;

  const load = () => {
    const page = ownPage(frame.current);
    const status = page ? statusOf(page) : 0;
    const isMissing = !page || status >= SERVICE_IS_DOWN;
    if (isMissing && html === undefined && state === 'loading' && isOwnOrigin(uri)) {
      // What stands there in place of our page is the browser's own message, or a gateway's.
      setState('failed');
      // An owner that still moved the page back would hold the user here for as long as the network is away.
      onNavigation?.({ url: uri, canGoBack: false });
      onError?.();
      return;
    }
    setState('shown');
    wasRefused.current = status >= 400;
    if (html === undefined) runInPage(page, bridgeScript + script);
    onNavigation?.({ url: page?.location.href ?? FOREIGN_PAGE, canGoBack: canGoBack() });
    if (wasRefused.current) onError?.();
    else onLoad?.();
  };

  return (
    <View testID={testID} style={[styles.page, style]}>
      {state === 'failed' ? (
        (renderError?.() ?? <PageError onRetry={reload} />)
      ) : (
        <iframe
          key={attempt}
          ref={frame}
          title="page"
          allow="autoplay; fullscreen; clipboard-write"
          {...(html === undefined ? { src: uri } : { srcDoc: bridged(html, script) })}
          onLoad={load}
          style={{ border: 0, width: '100%', height: '100%' }}
        />
      )}
      {state === 'loading' && renderLoading ? renderLoading() : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
