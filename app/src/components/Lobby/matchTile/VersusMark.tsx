import { StyleSheet, Text, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { cardTextScale } from '@/ui/text/cardTextScale';
import { typography } from '@/ui/theme/DesignTokens';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';

/** Between the teams of a match that has nothing better to say there. */
export function VersusMark() {
  return (
    <View {...setTestIdPlatform('vs-img')} style={styles.mark}>
      <Text maxFontSizeMultiplier={cardTextScale} style={styles.text}>
        vs
      </Text>
    </View>
  );
}

const size = Resp(fontSize.Size12);

const styles = StyleSheet.create({
  mark: { width: size * 1.5, height: size, alignItems: 'center', justifyContent: 'center' },
  text: {
    fontFamily: typography.fontFamily.boldItalic,
    fontSize: size,
    lineHeight: size,
    color: colors.textGrayLighter2,
  },
});
