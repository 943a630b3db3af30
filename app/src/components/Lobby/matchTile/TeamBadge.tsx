/*
 * Lays out a team's flag and name in a row, leaving the order to the caller. The badge may not
 * outgrow its parent and the name may shrink, so a long name is cut to one line instead of pushing
 * the flag out.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { cardTextScale } from '@/components/Commons/cardTextScale';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { typography } from '@/ui/theme/DesignTokens';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';

/** A team's flag and name, in the order in which they are given. */
export function TeamBadge({ children }: { children: ReactNode }) {
  return <View style={styles.badge}>{children}</View>;
}

/**
 * Uses the plain Text with cardTextScale as its cap, so large system font settings can't swell the
 * name without limit.
 */
export function TeamName({ testID, teamName }: { testID: string; teamName: string }) {
  return (
    <Text
      maxFontSizeMultiplier={cardTextScale}
      {...setTestIdPlatform(testID, teamName)}
      numberOfLines={1}
      style={styles.name}
    >
      {teamName}
    </Text>
  );
}

const styles = StyleSheet.create({
  badge: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', padding: 2 },
  name: {
    flexShrink: 1,
    marginHorizontal: 6,
    textAlign: 'center',
    fontFamily: typography.fontFamily.bold,
    fontSize: Resp(fontSize.Size15),
    color: colors.textGrayDarker9,
  },
});
