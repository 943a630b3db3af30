/*
 * Draws the bar with the create button and the commission in its label. A touch is announced
 * through onReach before the button gets it, so the form can settle its values first; the press
 * follows through onPress. The bar holds no state, and the amount follows the commission passed
 * in.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { rupeesRounded } from '@/core/helpers/money';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const ids = TestIds.PrivateContest;

const EarnIcon = () => (
  <Svg width={24} height={24} viewBox="0 0 24 24">
    <Circle cx={12} cy={12} r={10.5} fill="#ffd34f" stroke="#ffffff" strokeWidth={1.6} />
    <Path
      d="M8 7h8M8 10h8M8.4 7h2a3 3 0 0 1 0 6H8l5.4 5"
      fill="none"
      stroke="#7a5200"
      strokeWidth={1.7}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

type CreateBarProps = {
  commission: number;
  /**
   * Dims the button and stops onPress. onReach still runs, as it belongs to the bar around the
   * button.
   */
  isDisabled: boolean;
  /** A finger has come down. */
  onReach: () => void;
  onPress: () => void;
};

/** Stays below the form, with what the host earns when every place is taken. */
export function CreateBar({ commission, isDisabled, onReach, onPress }: CreateBarProps) {
  // One string for both the label and the test id text, so they show the same rounding.
  const amount = rupeesRounded(commission);
  // The capture phase runs from the outside in, so this comes before the button's own handling. It
  // must return false: true would make the bar the responder, and the button would never get its
  // press.
  const watch = () => {
    onReach();
    return false;
  };
  return (
    <View onStartShouldSetResponderCapture={watch} style={styles.bar}>
      <TouchableOpacity
        {...setTestIdPlatform(ids.createButton, `Create & Earn ${amount}*`)}
        role="button"
        disabled={isDisabled}
        onPress={onPress}
        style={[styles.button, isDisabled && styles.disabled]}
      >
        <EarnIcon />
        <CardText weight="medium" size={15} color={colors.pcFooterbtnTxt}>
          {'Create & Earn '}
          <CardText id={ids.earnings} weight="bold" size={18}>
            {amount}
          </CardText>
          *
        </CardText>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    padding: 10,
    backgroundColor: colors.pcfooterbg,
    boxShadow: '0 -1px 4px rgba(16, 32, 56, 0.14)',
  },
  button: {
    height: 46,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 9,
    borderRadius: 6,
    backgroundColor: colors.bgGreenDaker1,
  },
  disabled: { opacity: 0.45 },
});
