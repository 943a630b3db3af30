/*
 * Shows a hosted page in a frame that can do without the app's header. The route gives the
 * address, one hook follows navigation and another tells when the page is missing; the page's own
 * messages are answered from the account rows plus a way to close the screen. When the screen goes
 * away, the native side gets an acknowledgement.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { WebView } from '@/core/constants/WebView';
import { sendVendorAckToNative } from '@/shell/services/vendor/vendorApp';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { AppWebView } from '@/ui/web/AppWebView';
import { answerPageEvent } from '@/ui/web/pageBridge';
import { hostedPageScript } from '@/ui/web/pageScripts';
import { usePageIsMissing } from '@/ui/web/usePageIsMissing';
import { accountPageRows } from './accountPageRows';
import { PageFrame } from './PageFrame';
import { usePageNavigation } from './usePageNavigation';

export type MoreMenuWebViewParams = {
  url?: string;
  initiationPoint?: string;
  channelId?: string | number;
  /** Null hides it: the page brings its own. */
  header?: null;
};

/** Steps within a page become real ones, which the client sees. */
const hashReloadScript = `window.addEventListener('hashchange', function () { window.location.reload(); });`;

/** A page of the service: help, legal texts, the chat. */
export function MoreMenuWebView({ route }: StaticScreenProps<MoreMenuWebViewParams>) {
  // An absent header differs from null here: undefined keeps the app's header, only null asks for
  // none.
  const { url, channelId, header } = route.params;
  const navigation = useNavigation();
  const { page, onNavigation } = usePageNavigation();
  const { isMissing, ...loading } = usePageIsMissing();
  // A missing page cannot bring its own header, so the app's one returns even if the route asked
  // to hide it; otherwise the user would be left without a back button.
  const hasHeader = header !== null || isMissing;

  // A layout effect runs before the screen is painted, so the header does not flash up and vanish.
  useLayoutEffect(() => navigation.setOptions({ headerShown: hasHeader }), [navigation, hasHeader]);
  // The work sits in the cleanup, so it runs on leaving. Should channelId change while the screen
  // is open, the cleanup runs for the old value first.
  useEffect(() => () => sendVendorAckToNative({ channelId }), [channelId]);

  return (
    <PageFrame hasHeader={hasHeader}>
      <AppWebView
        ref={page}
        uri={url}
        script={`${hostedPageScript}\n${hashReloadScript}`}
        onNavigation={onNavigation}
        {...loading}
        onMessage={(message) =>
          answerPageEvent(message, {
            ...accountPageRows(() => page.current),
            [WebView.WV_EVENTS.CLOSE_WEBVIEW]: navigation.goBack,
          })
        }
        renderError={() => (
          <TouchableOpacity role="button" onPress={() => page.current?.reload()} style={styles.error}>
            <CardText size={15} color={colors.textBlue} grows>
              Click here to go back.
            </CardText>
          </TouchableOpacity>
        )}
        settings={{ androidLayerType: 'hardware' }}
      />
    </PageFrame>
  );
}

/**
 * The touchable itself carries this style, so a tap anywhere on the covered area counts, not just
 * on the words.
 */
const styles = StyleSheet.create({
  error: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bgWhite,
  },
});
