/*
 * Shows a page in the native web view, with a spinner while it first loads and a message with a
 * retry button when loading fails. The button reaches the view through the `page` ref and reloads
 * it in place.
 */
import { useRef } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { LoginColors } from '../theme/LoginColors';
import { pageUserAgent } from '../utils/userAgent';
import { MainButton } from './MainButton';

/** By the flag the pages know that the app shows them; a changed fragment loads the page anew. */
const pageScript = `
  window.qvReactNativeWebView = true;
  window.addEventListener('hashchange', function () { window.location = window.location.href; });
  true;
`;

/**
 * A null, undefined or empty `userAgent` gives way to `pageUserAgent()`.
 */
type Props = { uri: string; userAgent?: string | null };

export function ServicePage({ uri, userAgent }: Props) {
  const page = useRef<WebView>(null);
  // `renderLoading` depends on `startInLoadingState`; without that flag the spinner wouldn't be
  // shown.
  return (
    <WebView
      ref={page}
      source={{ uri }}
      userAgent={userAgent || pageUserAgent()}
      injectedJavaScript={pageScript}
      startInLoadingState
      renderLoading={() => (
        <View style={styles.loading}>
          <ActivityIndicator size="large" color={LoginColors.textRed} />
        </View>
      )}
      renderError={() => (
        <View style={styles.failure}>
          <Text style={styles.text}>
            This page could not be loaded. Please check your connection and try again.
          </Text>
          <MainButton text="Try Again" onPress={() => page.current?.reload()} />
        </View>
      )}
      style={styles.page}
    />
  );
}

/**
 * Both states cover the whole view, and the failure has a background of its own, so nothing of the
 * page shows through behind the message.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: 'transparent' },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  failure: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    padding: 24,
    backgroundColor: LoginColors.bgWhite,
  },
  text: { color: LoginColors.textGrayDarker7, fontSize: 15, lineHeight: 21, textAlign: 'center' },
});
