/*
 * Draws a status text above a bar that either follows `progress` or runs without end. The bar is
 * as wide as its track and slides sideways, and the track clips what stands outside. One animated
 * value, `shift`, holds the position for both modes, and the effect decides what moves it.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { motion } from '@/ui/common/motion';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { Title } from '@/ui/text/Title';
import { base, widthToDp } from '@/ui/theme/DesignTokens';

const WIDTH = widthToDp(80);
const HEIGHT = widthToDp(2.22);

type Props = { statusText: string; indeterminate?: boolean; progress?: number };

export function OtaProgressBar({ statusText, indeterminate = false, progress = 0 }: Props) {
  // At -WIDTH the bar stands wholly left of the track, which looks empty.
  const [shift] = useState(() => new Animated.Value(-WIDTH));
  const filled = Math.min(Math.max(progress, 0), 1);

  useEffect(() => {
    if (!indeterminate) {
      // With `filled` at 0.25 the bar goes to -0.75 of WIDTH, so its last quarter shows; at 1 it
      // goes to 0 and covers the track.
      Animated.timing(shift, { toValue: (filled - 1) * WIDTH, duration: 250, ...motion }).start();
      return;
    }
    // The loop must begin at the left edge, wherever the other mode left the bar. It then enters
    // from the left, covers the track at 0 and leaves on the right.
    shift.setValue(-WIDTH);
    const run = Animated.loop(Animated.timing(shift, { toValue: WIDTH, duration: 1200, ...motion }));
    run.start();
    return () => run.stop();
  }, [indeterminate, filled]);

  return (
    <View {...setTestIdPlatform(TestIds.OTA.progressBar, statusText)} style={styles.holder}>
      <Title title={statusText} textType="title12" color={base.dark450} />
      <View style={styles.track}>
        <Animated.View style={[styles.bar, { transform: [{ translateX: shift }] }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  holder: { alignItems: 'center', gap: 6 },
  track: {
    width: WIDTH,
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    overflow: 'hidden',
    backgroundColor: base.dark270,
  },
  bar: { width: WIDTH, height: HEIGHT, borderRadius: HEIGHT / 2, backgroundColor: base.success0 },
});
