import { type ReactNode, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';

/** Holds the place of a screen while its code arrives. */
export const untilLoaded = ({ children }: { children: ReactNode }) => (
  <Suspense fallback={<View style={styles.place} />}>{children}</Suspense>
);

const styles = StyleSheet.create({ place: { flex: 1, backgroundColor: colors.bgWhite } });
