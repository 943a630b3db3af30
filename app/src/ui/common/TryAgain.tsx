/*
 * A button that repeats a failed load, either when it is pressed or by itself once the session has
 * been renewed.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { boxedTextScale } from '@/ui/text/boxedTextScale';
import { colors } from '@/ui/theme/LegacyTheme';
import { useNewSession } from './appCover';

/** Below the words about something that failed to load. */
export function TryAgain({ onPress }: { onPress: () => void }) {
  // Works only while the button is mounted: the cover has to be seen lying over the screen and
  // then going. A new `onPress` on a later render doesn't trigger it, but is the one that gets
  // called.
  useNewSession(onPress);
  return (
    <TouchableOpacity role="button" onPress={onPress} style={styles.button}>
      <Text maxFontSizeMultiplier={boxedTextScale} style={styles.text}>
        Try Again
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 100,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bgBlueDarker1,
    borderWidth: 1,
    borderColor: colors.borderBlue,
    borderRadius: 5,
  },
  text: { color: colors.textWhite, fontSize: 13, fontWeight: 'bold' },
});
