import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

const DURATION = 220;

/** Opens and closes by changing its height. While it is closed the content isn't drawn. */
export function Collapsible({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const [share] = useState(() => new Animated.Value(isOpen ? 1 : 0));
  const [isDrawn, setDrawn] = useState(isOpen);
  // Content that is open from the start takes its room at once. Its height is only needed for closing.
  const [height, setHeight] = useState(isOpen ? undefined : 0);
  if (isOpen && !isDrawn) setDrawn(true);
  const wasOpen = useRef(isOpen);

  useEffect(() => {
    if (wasOpen.current === isOpen) return;
    wasOpen.current = isOpen;
    const move = Animated.timing(share, {
      toValue: isOpen ? 1 : 0,
      duration: DURATION,
      easing: Easing.out(Easing.cubic),
      isInteraction: false,
      useNativeDriver: false,
    });
    move.start(({ finished }) => {
      if (finished && !isOpen) setDrawn(false);
    });
    return () => move.stop();
  }, [isOpen, share]);

  if (!isDrawn) return null;
  const room = height === undefined ? undefined : Animated.multiply(share, height);
  return (
    <Animated.View style={{ height: room, overflow: 'hidden' }}>
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={room && styles.apart}>
        {children}
      </View>
    </Animated.View>
  );
}

/**
 * Out of the flow while it is measured: in it, a phone would give the content no more than the room it has,
 * which is 0 here.
 */
const styles = StyleSheet.create({ apart: { position: 'absolute', top: 0, left: 0, right: 0 } });
