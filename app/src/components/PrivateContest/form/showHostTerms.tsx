/*
 * Queues a high-priority dialog that shows the hosting terms as a web page. The thunk hands the
 * page over as the dialog's children, sized by the styles below, with a spinner while it loads and
 * a script that clears the page's background.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import type { AppThunk } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { AppWebView } from '@/ui/web/AppWebView';

/** The dialog's card shows through. */
const clearGround = `document.addEventListener('DOMContentLoaded', function () {
  document.body.style.background = 'transparent';
});`;

const Spinner = () => (
  <View style={styles.spinner}>
    <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} />
  </View>
);

export const showHostTerms = (): AppThunk => (dispatch) => {
  dispatch(
    showModalWithQueue({
      modalType: ModalTypes.Lumbrel,
      priority: ModalPriority.HIGH,
      viewProps: {
        header: 'Terms and Conditions',
        children: (
          <View style={styles.page}>
            <AppWebView
              uri={UrlRegistry.urls.privateContestTnCWV}
              script={clearGround}
              renderLoading={Spinner}
              settings={{ androidLayerType: 'software' }}
              style={styles.clear}
            />
          </View>
        ),
      },
    }),
  );
};

/**
 * The page takes its height from the window: at 800 high, 800 * 0.92 * 0.85 = 625.6. This is
 * worked out once, when the module loads, so a later change of the window doesn't reach it.
 */
const styles = StyleSheet.create({
  page: { height: windowSize.height * 0.92 * 0.85 },
  clear: { backgroundColor: colors.transparent },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
