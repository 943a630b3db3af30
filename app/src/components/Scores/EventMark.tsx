/*
 * Draws the small picture for an event of a football match. The pictures are built once when the
 * module loads, from two helpers for balls and cards, and looked up by event type on rendering.
 * They share a box of 16 by 16 units.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import type { FootballEvent } from '@/core/records/scores';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';

const YELLOW = '#ffc600';
const RED = '#e02217';

const ball = (ink: string) => (
  <>
    <Circle cx={8} cy={8} r={7} fill="#ffffff" stroke={ink} strokeWidth={1.2} />
    <Path d="M8 4.900l3 2.2-1.1 3.500H6.100L5 7.100z" fill={ink} />
    <Path
      d="M8 4.900V1.400M11 7.100l3.3-1M9.9 10.600l2 2.900M6.1 10.600l-2 2.900M5 7.100L1.7 6.1"
      stroke={ink}
      strokeWidth={1.2}
    />
  </>
);

/**
 * At x = 4 a card 8 wide sits in the middle of the 16 units.
 */
const card = (fill: string, x: number, y = 2) => (
  <Rect x={x} y={y} width={8} height={11} rx={1.2} fill={fill} stroke="#ffffff" strokeWidth={0.6} />
);

/**
 * SVG paints in order, so the red card covers part of the yellow one. It reaches 6 + 8 = 14 across
 * and 4 + 11 = 15 down, still inside the box.
 */
const marks: Record<FootballEvent['eventType'], ReactNode> = {
  GOAL_SCORED: ball('#1f1f1f'),
  OWN_GOAL: ball(RED),
  RED_CARD: card(RED, 4),
  YELLOW_CARD: card(YELLOW, 4),
  SECOND_YELLOW_CARD: (
    <>
      {card(YELLOW, 2, 1)}
      {card(RED, 6, 4)}
    </>
  ),
  SUBSTITUTION: (
    <>
      <Path
        d="M5 13.500V3M2 6l3-3.200L8 6"
        stroke="#02bb0b"
        strokeWidth={2}
        fill="none"
        strokeLinejoin="round"
      />
      <Path
        d="M11 2.500V13M8 10l3 3.2 3-3.2"
        stroke={RED}
        strokeWidth={2}
        fill="none"
        strokeLinejoin="round"
      />
    </>
  ),
};

/** Drawn small, in the colours that the referee's cards have. */
export function EventMark({ type, testID }: { type: FootballEvent['eventType']; testID: string }) {
  // SECOND_YELLOW_CARD is passed on as "second yellow card". Should the type be missing at run
  // time, `?.` skips the whole chain and no picture is drawn.
  return (
    <View {...setTestIdPlatform(testID, type?.toLowerCase().replaceAll('_', ' '))} style={styles.place}>
      <Svg width={16} height={16} viewBox="0 0 16 16">
        {marks[type]}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ place: { width: 18, alignItems: 'center' } });
