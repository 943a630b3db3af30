/*
 * Shows one of two tooltips over a player's row, with its wording, arrow and position looked up by
 * the kind of hint.
 */
import { StyleSheet } from 'react-native';
import { Tooltip } from '@/ui/common/Tooltip';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { colors } from '@/ui/theme/LegacyTheme';

export type Hint = 'form' | 'topPlayer';

/**
 * The constant assertion keeps each arrow as a literal type rather than a plain string. A new kind
 * of hint needs an entry here and another in places.
 */
const hints = {
  form: {
    text: "Tap here to view player's performance",
    testId: 'create-team-player-perf-tooltip',
    arrow: 'bottomLeft',
  },
  topPlayer: { text: 'Player to watch out', testId: 'create-team-top-player-tooltip', arrow: 'topLeft' },
} as const;

/** Teaches the row once: above it, or under the player's name. */
export function RowHint({ hint }: { hint: Hint }) {
  const { text, testId, arrow } = hints[hint];
  return (
    <Tooltip
      {...setTestIdPlatform(testId, text)}
      title={text}
      position={arrow}
      bgColor={colors.bgGraydarker3}
      textColor={colors.textWhite}
      styleProps={[styles.bubble, places[hint]]}
    />
  );
}

/**
 * The bubble is out of the layout flow, so it moves nothing in the row, and it lets touches
 * through to what lies under it.
 */
const styles = StyleSheet.create({ bubble: { position: 'absolute', zIndex: 1, pointerEvents: 'none' } });

const places = StyleSheet.create({
  form: { left: 4, bottom: '100%', marginBottom: -4 },
  topPlayer: { left: 92, top: 36 },
});
