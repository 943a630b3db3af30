import { type ReactNode, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';
import { ScreenBoundary } from './ScreenBoundary';

/** Holds the place of a screen while its code arrives. */
export const untilLoaded = ({ children }: { children: ReactNode }) => (
  <ScreenBoundary>
    <Suspense fallback={<View style={styles.place} />}>{children}</Suspense>
  </ScreenBoundary>
);

const styles = StyleSheet.create({ place: { flex: 1, backgroundColor: colors.bgWhite } });
