/*
 * Draws a small bordered button with a piece of the prize and a chevron; the press goes to the
 * handler it is given.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { DownChevron } from '../ordinary/DownChevron';

type PrizeDropdownButtonProps = {
  id: string;
  /** In front of the text, and louder. */
  highlighted?: string;
  /**
   * Follows the highlighted part directly in the label for the test id helper: "3x" and "₹50" give
   * "3x₹50". Without a highlight the label is this text alone.
   */
  text: string;
  onPress: () => void;
};

/** A piece of the prize that leads to the rest of it. */
export const PrizeDropdownButton = ({ id, highlighted, text, onPress }: PrizeDropdownButtonProps) => (
  <TouchableOpacity
    {...setTestIdPlatform(id, `${highlighted ?? ''}${text}`)}
    role="button"
    hitSlop={8}
    onPress={onPress}
    style={styles.button}
  >
    {highlighted ? (
      <CardText weight="bold" size={14} color="#E46810">
        {highlighted}
      </CardText>
    ) : null}
    <CardText weight="medium" size={12} color={colors.textGrayDarker7} lines={1}>
      {text}
    </CardText>
    <DownChevron />
  </TouchableOpacity>
);

/**
 * With the hitSlop of 8 on each side, a height of 25 answers touches over up to 41.
 */
const styles = StyleSheet.create({
  button: {
    height: 25,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.borderYellowDarker2,
  },
});
