/*
 * Draws the icon and name of a booster that a team has, as a small row for the foot of its card.
 * It only displays what it is given; finding the booster is left to the card.
 */
import { StyleSheet, View } from 'react-native';
import type { ContestDisplayAttributes } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { setTestId } from '@/ui/testIds/setTestId';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * One entry of the contest's list: NonNullable takes away the case where the list is missing,
 * which has no entry type to pick.
 */
type Booster = NonNullable<ContestDisplayAttributes['boosterDetails']>[number];

export function AppliedBooster({ teamId, booster }: { teamId: number; booster: Booster }) {
  return (
    <View {...setTestId(TestIds.LoyaltyPoints.multiplierInfo(teamId), 'multiplier-info')} style={styles.row}>
      <View style={styles.ring}>
        <Picture uri={booster.iconUrl} contentFit="contain" style={styles.icon} />
      </View>
      <CardText size={11} lines={1} color={colors.textGrayDarker7} style={styles.text}>
        {'Applied '}
        <CardText weight="bold">{booster.name}</CardText>
      </CardText>
    </View>
  );
}

/**
 * Row and text may both shrink, so a long name is cut to its one line and doesn't push the card's
 * actions aside. Half of 20 as radius makes the ring a circle, and the icon of 14 leaves 3 on each
 * side, border included.
 */
const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.borderYellowDarker1,
    backgroundColor: colors.bgWhite,
  },
  icon: { width: 14, height: 14 },
  text: { flexShrink: 1 },
});
