import { type ReactNode, useRef, useState } from 'react';
import { KeyboardAvoidingView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type AboveKeyboardProps = { style?: StyleProp<ViewStyle>; children: ReactNode };

/**
 * Keeps its content above the keyboard, wherever on the screen it stands. Some systems make the window
 * smaller by themselves, and then nothing is left to do; but not for an app that draws to the screen's edge.
 */
export function AboveKeyboard({ style, children }: AboveKeyboardProps) {
  const place = useRef<View>(null);
  const [top, setTop] = useState(0);
  const measure = () => place.current?.measureInWindow((_x, y) => setTop(y));
  return (
    <View ref={place} onLayout={measure} style={styles.place}>
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={[styles.place, style]}>
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ place: { flex: 1, alignSelf: 'stretch' } });
