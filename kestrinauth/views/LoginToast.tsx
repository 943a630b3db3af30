/*
 * Shows a text near the bottom of the screen and calls `onEnd` after 3.5 seconds; the owner then
 * has to remove it.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LoginColors } from '../theme/LoginColors';

const LONG = 3_500;

type Props = { text: string; onEnd: () => void };

export function LoginToast({ text, onEnd }: Props) {
  // A new `onEnd` function starts the time anew, while a new `text` doesn't, so callers should
  // keep the function stable.
  useEffect(() => {
    const timer = setTimeout(onEnd, LONG);
    // Removed early, the toast no longer calls `onEnd`.
    return () => clearTimeout(timer);
  }, [onEnd]);
  return (
    <View style={styles.place}>
      <Text style={styles.toast} accessibilityLiveRegion="polite" testID="login-toast">
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 24,
    right: 24,
    bottom: 56,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  toast: {
    overflow: 'hidden',
    borderRadius: 22,
    paddingHorizontal: 20,
    paddingVertical: 12,
    backgroundColor: 'rgba(20,20,20,0.94)',
    color: LoginColors.textWhite,
    fontSize: 14,
    textAlign: 'center',
  },
});
