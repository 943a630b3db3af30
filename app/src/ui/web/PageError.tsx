import { StyleSheet, Text, View } from 'react-native';
import { TryAgain } from '@/ui/common/TryAgain';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * Shown in place of the platform's own message when a page didn't load. Without an address there is nothing
 * to try again.
 */
export const PageError = ({ onRetry }: { onRetry?: () => void }) => (
  <View style={styles.area}>
    <Text style={styles.text}>This page could not be loaded.</Text>
    <Text style={styles.text}>Please check your connection and try again.</Text>
    {onRetry ? (
      <View style={styles.retry}>
        <TryAgain onPress={onRetry} />
      </View>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  area: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    padding: 24,
    backgroundColor: colors.bgWhite,
  },
  retry: { marginTop: 14 },
  text: { fontSize: 14, textAlign: 'center', color: colors.textGrayDarker5 },
});
