import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';

/** Centred in the room below the page's own header. */
export function PageSpinner() {
  return (
    <View style={styles.area}>
      <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, top: 100, alignItems: 'center', justifyContent: 'center' },
});
