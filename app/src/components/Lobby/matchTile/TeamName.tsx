import { StyleSheet, Text } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { cardTextScale } from '@/ui/text/cardTextScale';
import { typography } from '@/ui/theme/DesignTokens';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';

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
  name: {
    flexShrink: 1,
    marginHorizontal: 6,
    textAlign: 'center',
    fontFamily: typography.fontFamily.bold,
    fontSize: Resp(fontSize.Size15),
    color: colors.textGrayDarker9,
  },
});
