/*
 * Draws the back icon as a button and leaves it to the caller where a press leads.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '../art/Icon';
import { LoginColors } from '../theme/LoginColors';
import { setTestIdPlatform } from '../theme/setTestIdPlatform';

/** At the top left of the panel. */
export function BackArrow({ onPress }: { onPress: () => void }) {
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={15}
      onPress={onPress}
      style={styles.arrow}
      {...setTestIdPlatform('back-btn', 'Back')}
    >
      <Icon name="back" color={LoginColors.textWhite} />
    </Pressable>
  );
}

/**
 * Being absolute, the arrow takes no room from its siblings, and `zIndex` keeps it above them and
 * within reach of a touch.
 */
const styles = StyleSheet.create({ arrow: { position: 'absolute', left: 16, top: 28, zIndex: 1 } });
