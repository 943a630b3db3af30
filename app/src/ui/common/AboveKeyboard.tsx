import { type ReactNode, useRef, useState } from 'react';
import { KeyboardAvoidingView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type AboveKeyboardProps = { style?: StyleProp<ViewStyle>; children: ReactNode };

/**
 * Gives the keyboard the room that it takes, wherever on the screen this stands. Where the system makes the window
 * smaller by itself, nothing is left to give; an app that draws to the edge of the screen gets no such help.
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
