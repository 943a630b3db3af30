import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';
import { AppWebView } from '@/ui/web/AppWebView';
import { PageCard } from '@/ui/web/PageCard';

export type WebViewDialogProps = {
  url: string;
  /** Draws `children` under the page. */
  showChildren?: boolean;
  children?: ReactNode;
  modalVisible?: boolean;
  onClose: () => void;
};

const spinner = () => (
  <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.loading} />
);

export function WebViewDialog({ url, showChildren, children, modalVisible, onClose }: WebViewDialogProps) {
  return (
    <PageCard visible={modalVisible} onClose={onClose}>
      <AppWebView
        uri={url}
        renderLoading={spinner}
        settings={{
          scalesPageToFit: true,
          automaticallyAdjustContentInsets: false,
          androidLayerType: 'software',
        }}
      />
      {showChildren ? children : null}
    </PageCard>
  );
}

const styles = StyleSheet.create({ loading: { position: 'absolute', top: 30, alignSelf: 'center' } });
