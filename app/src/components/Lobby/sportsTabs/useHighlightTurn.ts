import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';

// An interaction would keep the lists from drawing further rows for as long as it lasts.
const MOVE = { duration: 1000, isInteraction: false, useNativeDriver: Platform.OS !== 'web' };
const NAME_STAYS = 5000;
const FIRST_TURN_AFTER = 3000;
const LABEL_STAYS = 3000;

/** 0 while a highlighted tab shows its name, 1 while it shows its promotion; it goes back and forth for ever. */
export function useHighlightTurn(hasHighlight: boolean) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!hasHighlight) return;
    const move = (toValue: number, delay = 0) => Animated.timing(turn, { toValue, delay, ...MOVE });
    const rest = (delay: number) => Animated.timing(turn, { toValue: 0, delay, ...MOVE, duration: 0 });
    const cycle = Animated.sequence([
      rest(FIRST_TURN_AFTER),
      Animated.loop(Animated.sequence([move(1), move(0, LABEL_STAYS), rest(NAME_STAYS)])),
    ]);
    cycle.start();
    return () => {
      cycle.stop();
      turn.setValue(0);
    };
  }, [hasHighlight, turn]);
  return turn;
}
