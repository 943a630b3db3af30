/*
 * Draws a tick box that holds no state: a press only calls onChange, and the mark shows once the
 * owner passes isChecked back as true. Screen readers get the same value through aria-checked.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';

type ContestCheckBoxProps = { isChecked: boolean; isLarge?: boolean; onChange: () => void };

/** Its owner keeps what is ticked. */
export function ContestCheckBox({ isChecked, isLarge, onChange }: ContestCheckBoxProps) {
  const size = Resp(isLarge ? fontSize.Size26 : fontSize.Size19);
  // The path is drawn on an 11 by 11 grid, so the large box scales it by 16/11 and its stroke of 2
  // comes out near 2.9.
  const mark = isLarge ? 16 : 11;
  return (
    <TouchableOpacity
      role="checkbox"
      aria-label="Choose"
      aria-checked={isChecked}
      onPress={onChange}
      style={[styles.box, { width: size, height: size }, isChecked && styles.checked]}
    >
      {isChecked ? (
        <Svg width={mark} height={mark} viewBox="0 0 11 11">
          <Path
            d="m1.5 5.8 2.8 2.8 5.2-6"
            fill="none"
            stroke={colors.bgGreenDaker1}
            strokeWidth={2}
            strokeLinecap="round"
          />
        </Svg>
      ) : null}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 2.5,
    borderColor: colors.borderGray,
  },
  checked: { borderColor: colors.borderGreenLighter1 },
});
