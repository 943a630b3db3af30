/*
 * Sets its children side by side in a centred pill with a coloured ground.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';

/** `isRaised`: lies half over what stands above it. */
export const ScoreBadge = ({ isRaised, children }: { isRaised?: boolean; children: ReactNode }) => (
  <View style={[styles.badge, isRaised && styles.raised]}>{children}</View>
);

/**
 * The radius and the raised margin are both half of the least height of 24; change one and the
 * others have to follow.
 */
const styles = StyleSheet.create({
  badge: {
    minHeight: 24,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: colors.btsWarningColor,
  },
  raised: { marginTop: -12 },
});
