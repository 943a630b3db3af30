/*
 * Draws a circular progress ring as a grey track with a coloured arc over it, and centres its
 * children inside.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

type ProgressRingProps = Omit<ViewProps, 'style' | 'children'> & {
  /** 1 is full; there is no more than that. */
  ratio: number;
  size: number;
  stroke: number;
  color: string;
  /** In the ring's middle. */
  children?: ReactNode;
};

const TRACK = '#e2e2e2';

/** How near a team is to its mark, from the top clockwise. */
export function ProgressRing({ ratio, size, stroke, color, children, ...others }: ProgressRingProps) {
  // A stroke lies half on each side of its circle, so the radius leaves room for it: size 60 and
  // stroke 6 give 27, and the outer edge touches 30.
  const radius = (size - stroke) / 2;
  const length = 2 * Math.PI * radius;
  // With that radius the length is about 169.6, so a ratio of 0.25 shows 42.4. Zero or NaN leaves
  // the track alone.
  const shown = Math.min(Math.max(ratio, 0), 1) * length;
  const ring = { cx: size / 2, cy: size / 2, r: radius, fill: 'none', strokeWidth: stroke };
  return (
    <View {...others} style={[styles.ring, { width: size, height: size }]}>
      <Svg width={size} height={size} style={styles.drawing}>
        <Circle {...ring} stroke={TRACK} />
        {shown ? <Circle {...ring} stroke={color} strokeDasharray={`${shown} ${length}`} /> : null}
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  drawing: { ...StyleSheet.absoluteFill, transform: [{ rotate: '-90deg' }] },
});
