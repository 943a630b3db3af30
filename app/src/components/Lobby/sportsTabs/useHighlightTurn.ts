import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';

const MOVE = { duration: 1000, useNativeDriver: Platform.OS !== 'web' };
const NAME_STAYS = 5000;
const FIRST_TURN_AFTER = 3000;
const LABEL_STAYS = 3000;

/** 0 while a highlighted tab shows its name, 1 while it shows its promotion; it goes back and forth for ever. */
export function useHighlightTurn(hasHighlight: boolean) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!hasHighlight) return;
    const cycle = Animated.sequence([
      Animated.delay(FIRST_TURN_AFTER),
      Animated.loop(
        Animated.sequence([
          Animated.timing(turn, { toValue: 1, ...MOVE }),
          Animated.delay(LABEL_STAYS),
          Animated.timing(turn, { toValue: 0, ...MOVE }),
          Animated.delay(NAME_STAYS),
        ]),
      ),
    ]);
    cycle.start();
    return () => {
      cycle.stop();
      turn.setValue(0);
    };
  }, [hasHighlight, turn]);
  return turn;
}
