/*
 * Shows a caption above a small outlined button that carries the fee and a caret. It holds no
 * state: a press goes straight to the caller.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/** The fee of a contest that leaves it to the user. */
export const VipVariableEntryFeeButton = ({
  id,
  fee,
  onPress,
}: {
  id: string;
  /**
   * Shown exactly as given, so the caller has to format it, currency sign included. The same text
   * goes into the test props.
   */
  fee: string;
  onPress: () => void;
}) => (
  <View style={styles.column}>
    <CardText size={10} color={colors.textGrayDarker6}>
      Entry Fee
    </CardText>
    <TouchableOpacity {...setTestIdPlatform(id, fee)} role="button" onPress={onPress} style={styles.button}>
      <CardText weight="bold" size={13} color={colors.textBlue}>
        {fee}
      </CardText>
      <Icon name="caret-forward" size={10} color={colors.textBlue} />
    </TouchableOpacity>
  </View>
);

/**
 * The button stays 65 wide whatever the fee, so text and caret have to share that room.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 3 },
  button: {
    width: 65,
    height: 25,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.borderBlue,
    backgroundColor: colors.bgWhite,
  },
});
