/*
 * Sets its children on a plain white card or, for a special contest, on the pattern, colour and
 * border that the app configuration names. The configuration comes from useContestPlace, the mark
 * from the contest's displayAttributes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import type { ContestRecord } from '@/core/records/contests';
import { fill } from '@/ui/common/fill';
import { Picture } from '@/ui/common/Picture';
import { colors } from '@/ui/theme/LegacyTheme';
import { useContestPlace } from '../../contestPlace';

/** A special contest stands out by what the configuration says of its ground and border. */
export function CardFrame({ contest, children }: { contest: ContestRecord; children: ReactNode }) {
  const look = useContestPlace().appConfigs?.contestRevampViewConfig;
  // Needs both the configuration and the mark, so without configuration a special contest looks
  // like any other. Past the return below, look is sure to exist.
  const isSpecial = !!look && contest.displayAttributes?.bgDesign === Contest.BG_TYPE.SPECIAL;
  if (!isSpecial) return <View style={styles.card}>{children}</View>;
  const { enableBgPattern, contestBgPatternUrl, contestCardBgColor, contestCardBorderColor } = look;
  const pattern = enableBgPattern ? contestBgPatternUrl : undefined;
  const border = contestCardBorderColor ? { borderWidth: 2, borderColor: contestCardBorderColor } : undefined;
  // A pattern needs its switch and a URL; it then replaces the configured colour, which otherwise
  // falls back to white when empty.
  const ground = pattern ? colors.transparent : contestCardBgColor || colors.bgWhite;
  // Later styles override the card's own, and the pattern comes before the children so that it
  // lies behind them.
  return (
    <View
      style={[styles.card, pattern ? styles.patterned : styles.special, { backgroundColor: ground }, border]}
    >
      {pattern ? <Picture uri={pattern} contentFit="fill" style={styles.pattern} /> : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: 8,
    boxShadow: '0 1px 3px rgba(16, 32, 56, 0.16)',
    backgroundColor: colors.bgWhite,
  },
  special: { borderRadius: 3 },
  patterned: { borderRadius: 0, boxShadow: 'none' },
  pattern: fill,
});
