/*
 * Sets an optional lead text and a link side by side, wrapping where the width is short; only the
 * link takes presses.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { LoginStyles } from '../theme/LoginStyles';
import { setTestIdPlatform } from '../theme/setTestIdPlatform';

/**
 * `isDisabled` stops the presses and gives the link the same style that it has while pressed.
 * Without a `testId` the link gets no test props at all.
 */
type Props = { lead?: string; link: string; onPress: () => void; testId?: string; isDisabled?: boolean };

/** A yellow lead and the underlined word that is pressed. */
export function LinkLine({ lead, link, onPress, testId, isDisabled = false }: Props) {
  return (
    <View style={styles.line}>
      {lead ? <Text style={LoginStyles.leadText}>{lead}</Text> : null}
      <Pressable
        accessibilityRole="link"
        disabled={isDisabled}
        hitSlop={12}
        onPress={onPress}
        style={({ pressed }) => (pressed || isDisabled) && LoginStyles.disabled}
        {...(testId ? setTestIdPlatform(testId, link) : {})}
      >
        <Text style={LoginStyles.link}>{link}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 24,
  },
});
