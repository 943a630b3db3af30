import { ActivityIndicator, Pressable, StyleSheet, Text } from 'react-native';
import { LoginColors } from '../theme/LoginColors';
import { LoginStyles } from '../theme/LoginStyles';
import { setTestIdPlatform } from '../theme/setTestIdPlatform';

type Props = {
  text: string;
  onPress: () => void;
  /** A request is under way: the button waits with it. */
  isBusy?: boolean;
  isDisabled?: boolean;
  isPlain?: boolean;
  testId?: string;
  grows?: boolean;
};

export function MainButton({
  text,
  onPress,
  isBusy = false,
  isDisabled = false,
  isPlain,
  testId,
  grows,
}: Props) {
  const isOff = isBusy || isDisabled;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ disabled: isOff, busy: isBusy }}
      disabled={isOff}
      onPress={onPress}
      style={({ pressed }) => [
        LoginStyles.button,
        isPlain && styles.plain,
        grows && styles.grows,
        pressed && LoginStyles.pressed,
        isOff && LoginStyles.disabled,
      ]}
      {...(testId ? setTestIdPlatform(testId) : {})}
    >
      {isBusy ? <ActivityIndicator size="small" color={LoginColors.textWhite} style={styles.busy} /> : null}
      <Text style={LoginStyles.buttonText}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  plain: { backgroundColor: 'transparent', borderWidth: 2, borderColor: LoginColors.borderWhite },
  grows: { flex: 1 },
  busy: { marginRight: 10 },
});
