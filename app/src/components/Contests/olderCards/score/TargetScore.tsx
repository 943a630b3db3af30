/*
 * Shows the score in a badge and animates the number alone when it changes.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { motion } from '@/ui/common/motion';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { ScoreBadge } from './ScoreBadge';

/** The score to beat; a new one shows itself with a short pop. */
export function TargetScore({ id, score }: { id: string; score: number }) {
  // Made once and kept across renders; at 1 the number has its normal size.
  const [pop] = useState(() => new Animated.Value(1));
  // Remembers the last score shown, so the first render does not pop.
  const shown = useRef(score);
  useEffect(() => {
    if (shown.current === score) return;
    shown.current = score;
    pop.setValue(0.5);
    Animated.timing(pop, { toValue: 1, ...motion }).start();
  }, [score, pop]);
  // The pop starts at 0.5, where the scale is about 0.83, swells to 1.25 at 0.75 and settles at 1.
  const scale = pop.interpolate({ inputRange: [0, 0.75, 1], outputRange: [0, 1.25, 1] });
  return (
    <ScoreBadge>
      <CardText size={12} color={colors.textGrayDarker7}>
        Target Score:
      </CardText>
      <Animated.View style={{ transform: [{ scale }] }}>
        <CardText id={id} weight="bold" size={14} color={colors.textGrayDarker8}>
          {score}
        </CardText>
      </Animated.View>
    </ScoreBadge>
  );
}
