import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { LoginColors } from '../theme/LoginColors';
import { pageUserAgent } from '../utils/userAgent';

/** By the flag the pages know that the app shows them; a changed fragment loads the page anew. */
const pageScript = `
  window.qvReactNativeWebView = true;
  window.addEventListener('hashchange', function () { window.location = window.location.href; });
  true;
`;

type Props = { uri: string; userAgent?: string | null };

export function ServicePage({ uri, userAgent }: Props) {
  return (
    <WebView
      source={{ uri }}
      userAgent={userAgent || pageUserAgent()}
      injectedJavaScript={pageScript}
      startInLoadingState
      renderLoading={() => (
        <View style={styles.loading}>
          <ActivityIndicator size="large" color={LoginColors.textRed} />
        </View>
      )}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'transparent' },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
