import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { motion } from '@/ui/common/motion';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const STEP = { duration: 500, ...motion };
const RAISED = 1.14;

/** How many players of a side are in. It beats twice when that changes, and starts anew when it does so again. */
export function PulsingCount({ count, testID }: { count: number; testID: string }) {
  const [scale] = useState(() => new Animated.Value(1));
  const shown = useRef(count);

  useEffect(() => {
    if (shown.current === count) return;
    shown.current = count;
    scale.setValue(RAISED);
    const beat = Animated.sequence([
      Animated.timing(scale, { toValue: 1.2, ...STEP }),
      Animated.timing(scale, { toValue: 1, ...STEP }),
    ]);
    Animated.loop(beat, { iterations: 2, resetBeforeIteration: false }).start();
  }, [count, scale]);
  useEffect(() => () => scale.stopAnimation(), [scale]);

  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <CardText id={testID} size={24} weight="bold" style={styles.count}>
        {count}
      </CardText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  count: { lineHeight: 28, color: colors.textBlue, textAlign: 'center' },
});
