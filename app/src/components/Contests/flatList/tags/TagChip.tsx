/*
 * Draws one pressable chip in one of three looks: plain, filled when selected, or only outlined
 * when selected as a hint. It keeps no state; the caller passes in the selection and handles the
 * press.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';

type TagChipProps = {
  text: string;
  /**
   * Falls back to the text, so chips with the same text need an explicit id to differ in tests.
   */
  id?: string;
  isSelected: boolean;
  /** Outlined only: what is selected lies behind this chip. */
  isHint?: boolean;
  onPress: () => void;
};

/**
 * The chip is 22.5 high; with 8 more above and below, the touch area can reach 38.5.
 */
const HIT_SLOP = { top: 8, bottom: 8 };

export function TagChip({ text, id = text, isSelected, isHint, onPress }: TagChipProps) {
  // A hint that isn't selected looks like any plain chip.
  const isFilled = isSelected && !isHint;
  const color = isFilled ? colors.textWhite : isSelected ? colors.textBlue : colors.textGrayDarker7;
  return (
    <TouchableOpacity
      {...setTestIdPlatform(TestIds.Contests.filterTag(id), text)}
      role="button"
      aria-selected={isSelected}
      hitSlop={HIT_SLOP}
      onPress={onPress}
      style={[styles.chip, isSelected && styles.outlined, isFilled && styles.filled]}
    >
      <CardText weight={isSelected ? 'bold' : 'regular'} size={Resp(fontSize.Size12)} color={color} lines={1}>
        {text}
      </CardText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  chip: {
    height: 22.5,
    justifyContent: 'center',
    paddingHorizontal: 11,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.borderGrayLighter1,
    backgroundColor: colors.bgWhite,
  },
  outlined: { borderColor: colors.borderBlue },
  filled: { backgroundColor: colors.bgBlueDarker1 },
});
