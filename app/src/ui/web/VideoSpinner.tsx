/*
 * Draws a large wheel in the middle of a coloured ground; EmbeddedWebView passes it as
 * renderLoading, to be seen while the page loads.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';

/** Covers the whole player. */
export const VideoSpinner = () => (
  <View style={styles.area}>
    <ActivityIndicator size="large" color={colors.textWhite} />
  </View>
);

const styles = StyleSheet.create({
  area: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backgroungGrayLighter9,
  },
});
