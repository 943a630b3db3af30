/*
 * Draws a small grey "vs" in a box of fixed size, for the middle of a team row.
 */
import { StyleSheet, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';

/** Between the teams of a match that has nothing better to say there. */
export function VersusMark() {
  return (
    <View {...setTestIdPlatform('vs-img', 'vs')} style={styles.mark}>
      <CardText weight="boldItalic" size={size} color={colors.textGrayLighter2} style={styles.text}>
        vs
      </CardText>
    </View>
  );
}

/**
 * Sets the font size, the line height and the box together, so the text fills the box's height: 12
 * would give a box of 18 by 12.
 */
const size = Resp(fontSize.Size12);

const styles = StyleSheet.create({
  mark: { width: size * 1.5, height: size, alignItems: 'center', justifyContent: 'center' },
  text: { lineHeight: size },
});
