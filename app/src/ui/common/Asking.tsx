import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';

/** Most answers are there before anybody wonders. */
const PATIENCE = 250;

/** Says that a tap was taken, and is being answered. The screen below can still be used, or left. */
export function Asking() {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  if (!isLong) return null;
  return (
    <View testID="join-asking" role="status" aria-label="Please wait" style={styles.place}>
      <View style={styles.box}>
        <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  box: {
    padding: 18,
    borderRadius: 12,
    backgroundColor: colors.bgWhite,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.25)',
  },
});
