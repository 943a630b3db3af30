import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';

/** In place of the platform's own message about a page that didn't load. */
export const PageError = () => (
  <View style={styles.area}>
    <Text style={styles.text}>This page could not be loaded.</Text>
    <Text style={styles.text}>Please check your connection and try again.</Text>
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
  text: { fontSize: 14, textAlign: 'center', color: colors.textGrayDarker5 },
});
