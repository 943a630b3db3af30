import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';

/** Over what can't be pressed until the service has answered. */
export const Waiting = () => (
  <View style={styles.cover}>
    <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} />
  </View>
);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.opaquebgLighter6,
  },
});
