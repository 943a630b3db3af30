/*
 * Draws a short title in a small bordered chip. The tag type picks ground and border from the
 * chips table, and the text is white on dark and grey on the other two.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

type TeamTagProps = {
  title?: string;
  tagType?: 'dark' | 'light' | 'darkBorder';
  testID?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A side's short name in a chip; `dark` is side 1 of a list, `darkBorder` side 2. */
export function TeamTag({ title, tagType = 'dark', testID = 'teamType', style, textStyle }: TeamTagProps) {
  // The caller's style comes last and so wins over both the common shape and the colours of the
  // type.
  return (
    <View style={[styles.chip, chips[tagType], style]}>
      <CardText
        id={testID}
        size={10}
        weight="bold"
        lines={1}
        color={tagType === 'dark' ? colors.textWhite : colors.textGrayDarker8}
        style={textStyle}
      >
        {title}
      </CardText>
    </View>
  );
}

/**
 * The border is 1 wide for every type, so chips do not differ in size by type. A title too long
 * for 52 is cut to one line.
 */
const styles = StyleSheet.create({
  chip: { maxWidth: 52, paddingHorizontal: 5, paddingVertical: 1, borderWidth: 1, borderRadius: 4 },
});

/**
 * The keys must match the values of tagType, which index this table directly.
 */
const chips = StyleSheet.create({
  dark: { backgroundColor: colors.textBlack, borderColor: colors.borderBlack },
  light: { backgroundColor: colors.bgWhite, borderColor: colors.borderWhite },
  darkBorder: { backgroundColor: colors.transparent, borderColor: colors.borderBlack },
});
