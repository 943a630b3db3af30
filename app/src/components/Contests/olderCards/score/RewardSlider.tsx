/*
 * Draws a track with a dot for each reward between a minus and a plus button, and reports a tap as
 * the new index together with the way it was made. It holds no state: the parent owns the selected
 * index, and the picture follows it. Dots and the coloured part of the line take their place from
 * the same percentages, so the colour ends at the selected dot.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { type Milestones, placeOnTrack } from './milestones';

const ids = TestIds.Contests;

type StepButtonProps = { id: string; label: string; icon: IconName; isAtEnd: boolean; onPress: () => void };

/**
 * At an end the press is dropped in the handler, while aria-disabled, the steady opacity under a
 * finger and the faded style tell of the state.
 */
const StepButton = ({ id, label, icon, isAtEnd, onPress }: StepButtonProps) => (
  <TouchableOpacity
    {...setTestIdPlatform(id, label)}
    role="button"
    aria-disabled={isAtEnd}
    // On a phone the card below would answer in the place of a disabled button.
    disabled={false}
    activeOpacity={isAtEnd ? 1 : 0.6}
    hitSlop={6}
    onPress={() => {
      // The slider adds or subtracts 1 without a check of its own; this keeps -1 and
      // milestones.length from reaching onSelect.
      if (!isAtEnd) onPress();
    }}
    style={[styles.step, isAtEnd && styles.ended]}
  >
    <Icon name={icon} size={18} color={colors.textBlue} />
  </TouchableOpacity>
);

type RewardSliderProps = {
  contestId: number;
  milestones: Milestones;
  /**
   * Has to lie within milestones. The ends are found by equality with 0 and the last index, so a
   * value beyond them would leave both buttons active.
   */
  selected: number;
  onSelect: (index: number, by: 'minus' | 'plus' | 'milestone') => void;
};

/** The rewards along a line: the further to the right, the more there is to beat. */
export function RewardSlider({ contestId, milestones, selected, onSelect }: RewardSliderProps) {
  // With a single reward this is 0: both buttons are at their end, and the only dot sits at 0
  // percent.
  const last = milestones.length - 1;
  return (
    <View style={styles.slider}>
      <StepButton
        id={ids.btsSliderMinusButton(contestId)}
        label="Smaller reward"
        icon="remove"
        isAtEnd={selected === 0}
        onPress={() => onSelect(selected - 1, 'minus')}
      />
      <View style={styles.track}>
        <View style={styles.line} />
        <View style={[styles.line, styles.way, { width: `${placeOnTrack(selected, milestones.length)}%` }]} />
        {milestones.map(({ multiplier }, at) => {
          // A tap on the dot that is already selected still calls onSelect, with the same index.
          const isSelected = at === selected;
          return (
            <TouchableOpacity
              key={multiplier}
              {...setTestIdPlatform(ids.btsSliderMileStoneButton(contestId, multiplier), `${multiplier}x`)}
              role="button"
              aria-selected={isSelected}
              hitSlop={4}
              onPress={() => onSelect(at, 'milestone')}
              style={[styles.pointer, { left: `${placeOnTrack(at, milestones.length)}%` }]}
            >
              <CardText
                weight={isSelected ? 'bold' : 'regular'}
                size={isSelected ? 14 : 12}
                color={isSelected ? colors.textOrange : colors.textGrayDarker1}
              >
                {`${multiplier}x`}
              </CardText>
              <View style={styles.dotPlace}>
                <View style={[styles.dot, isSelected && styles.selectedDot]} />
              </View>
            </TouchableOpacity>
          );
        })}
      </View>
      <StepButton
        id={ids.btsSliderPlusButton(contestId)}
        label="Greater reward"
        icon="add"
        isAtEnd={selected === last}
        onPress={() => onSelect(selected + 1, 'plus')}
      />
    </View>
  );
}

/**
 * Width of the touch area around a dot. Half of it is taken back as a left margin, which centres
 * the dot on its percentage: at 50% of a track 200 wide, the area runs from 80 to 120.
 */
const POINTER = 40;
/**
 * Height of the strip that centres the dots. The line of 3 starts at 16 / 2 - 1.5 = 6.5, so its
 * middle lies at 8, and the buttons of 32 hang 8 below the edge to have their middle there too.
 */
const DOT_PLACE = 16;

const styles = StyleSheet.create({
  slider: { flexDirection: 'row', alignItems: 'flex-end', paddingHorizontal: 10 },
  step: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: -(32 - DOT_PLACE) / 2,
    boxShadow: '0 1px 4px rgba(16, 32, 56, 0.25)',
    backgroundColor: colors.bgWhite,
  },
  ended: { opacity: 0.4 },
  track: { flex: 1, height: 40, marginHorizontal: POINTER / 2 + 6 },
  line: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: DOT_PLACE / 2 - 1.5,
    height: 3,
    borderRadius: 2,
    backgroundColor: colors.bgGrayLighter4,
  },
  way: { right: undefined, backgroundColor: colors.bgOrange },
  pointer: {
    position: 'absolute',
    bottom: 0,
    width: POINTER,
    height: 40,
    marginLeft: -POINTER / 2,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  dotPlace: { height: DOT_PLACE, justifyContent: 'center' },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: colors.bgGrayLigher1v1 },
  selectedDot: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 3,
    borderColor: colors.borderWhite,
    boxShadow: '0 1px 3px rgba(16, 32, 56, 0.35)',
    backgroundColor: colors.bgOrange,
  },
});
