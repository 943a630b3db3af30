/*
 * Turns an error text into a coloured banner with an icon, marked as a live region so that
 * Android's screen reader speaks a new message without cutting off the current one.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '../art/Icon';
import { LoginColors } from '../theme/LoginColors';
import { setTestIdPlatform } from '../theme/setTestIdPlatform';

type Props = { text: string; testId: string };

/** Keeps its place while there is nothing to say, so that the form doesn't jump. */
export function ErrorBanner({ text, testId }: Props) {
  return (
    <View style={styles.place}>
      {text ? (
        <View style={styles.banner} accessibilityLiveRegion="polite">
          <Icon name="error" size={18} color={LoginColors.textRedDarker6} />
          <Text style={styles.text} {...setTestIdPlatform(testId, text)}>
            {text}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * At normal text size, one line needs 18 + 2 × 8 + 2 × 5 = 44 and fits into the 52 kept free. Two
 * lines need 62, so the place then grows by 10.
 */
const styles = StyleSheet.create({
  place: { minHeight: 52, justifyContent: 'center', paddingVertical: 5 },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderRadius: 10,
    backgroundColor: '#ffe7e4',
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  text: { flex: 1, color: LoginColors.textRedDarker6, fontSize: 13, lineHeight: 18, fontWeight: '500' },
});
