/*
 * Draws the white arrow at the left of a header and calls the given handler when it is pressed.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { isIOS } from '@/core/platformName';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { colors } from '@/ui/theme/LegacyTheme';
import { isSmallPhone } from '@/ui/theme/windowSize';

export function HeaderBackButton({ onClickHandler }: { onClickHandler: () => void }) {
  // `hitSlop` lets a press count up to 10 outside each edge, as the arrow is only 22 wide. The
  // handler is called without the press event.
  return (
    <TouchableOpacity
      {...setTestIdPlatform('back', 'Back')}
      role="button"
      hitSlop={10}
      onPress={() => onClickHandler()}
      style={[styles.button, isIOS() && styles.ios]}
    >
      <Icon name="arrow-back" size={22} color={colors.textWhite} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { marginLeft: 15 },
  ios: { marginRight: isSmallPhone ? 0 : 10, marginVertical: 5 },
});
