/*
 * Draws the one-line status of a match in one of two looks. With a press handler the row is a
 * button with an arrow and perhaps a hint; without one it is plain text. The plan says what the
 * row reads and opens, while the open state comes from the parent, so a tap changes nothing here
 * by itself.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Tooltip } from '@/ui/common/Tooltip';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { base, typography } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';
import { ScoreText } from '../ScoreText';
import type { StatusRowPlan } from './statusRow';
import type { ScoreHint } from './useScoreHint';

/**
 * The const assertion keeps weights such as "bold" as literal types, so that the text and arrow
 * groups can be spread into props as they are.
 */
const looks = {
  older: {
    ground: colors.bgGrayLighter7,
    text: { size: 13, weight: 'bold', color: colors.textGrayDarker8 },
    arrow: { size: 20, color: colors.textGrayDarker4 },
  },
  newer: {
    ground: base.light980,
    text: { size: typography.fontSize.fs10, weight: 'medium', color: base.dark400 },
    arrow: { size: 10, color: base.dark400 },
  },
} as const;

type StatusRowProps = {
  plan: StatusRowPlan;
  matchId: number;
  isNewer?: boolean;
  isOpen: boolean;
  hint: ScoreHint | undefined;
  /**
   * Undefined when the row leads nowhere, as for live cricket without a score.
   */
  onPress: (() => void) | undefined;
};

export function StatusRow({ plan, matchId, isNewer, isOpen, hint, onPress }: StatusRowProps) {
  // The label may be a football score object instead of a string; ScoreText takes both, but the
  // test id props get an empty text for the object.
  const { label, testID } = plan;
  const { ground, text, arrow } = isNewer ? looks.newer : looks.older;
  const score = <ScoreText score={label} matchId={matchId} {...text} />;
  const row = [styles.row, { backgroundColor: ground }];
  // No arrow and no hint here, even if a hint is passed: both would promise a tap that does
  // nothing.
  if (!onPress) return <View style={row}>{score}</View>;
  return (
    <TouchableOpacity
      {...setTestIdPlatform(testID, typeof label === 'string' ? label : '')}
      role="button"
      aria-expanded={plan.opens === 'panel' ? isOpen : undefined}
      activeOpacity={0.8}
      onPress={onPress}
      style={row}
    >
      <View style={styles.label}>{score}</View>
      <View
        {...setTestIdPlatform(TestIds.ScoreBoard.expandScoreBoard, isOpen ? 'Less' : 'More')}
        style={styles.arrow}
      >
        <Icon name="chevron-forward" {...arrow} style={isOpen ? styles.up : styles.down} />
      </View>
      {hint ? (
        <View style={styles.hintPlace}>
          <Tooltip
            {...setTestIdPlatform(hint.testID, hint.text)}
            title={hint.text}
            position="topRight"
            bgColor={colors.bgGraydarker3}
            textColor={colors.textWhite}
            styleProps={styles.hint}
          />
        </View>
      ) : null}
    </TouchableOpacity>
  );
}

/**
 * The arrow is taken out of the layout, so the side padding of 40 keeps a long label clear of it:
 * 12 from the edge plus an icon of 20 makes 32. Equal padding on both sides keeps the label
 * centred.
 */
const styles = StyleSheet.create({
  row: {
    zIndex: 1,
    minHeight: 34,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 40,
    paddingVertical: 6,
  },
  label: { flexShrink: 1 },
  arrow: { position: 'absolute', right: 12, top: 0, bottom: 0, justifyContent: 'center' },
  down: { transform: [{ rotate: '90deg' }] },
  up: { transform: [{ rotate: '-90deg' }] },
  /** As high as the row: a phone takes the row's padding from whatever is measured in per cent. */
  hintPlace: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  // Below the row: above it the edge of a scroll area may cut it off.
  hint: { position: 'absolute', right: 8, top: '100%', marginTop: -4 },
});
