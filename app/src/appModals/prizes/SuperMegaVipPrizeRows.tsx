/*
 * Sets two sums side by side with an 'OR' between them: what a VIP wins on the left, what others
 * win on the right. Both start from the same entry amount and differ in multiplier and winning.
 * The VIP's winning comes from a shared helper, the other is read from the contest.
 */
import { StyleSheet, View } from 'react-native';
import { vipWinning } from '@/components/Contests/contestFacts';
import { OnlyForVips } from '@/components/Contests/olderCards/expert/VipAndOthers';
import { WinText } from '@/components/Contests/olderCards/expert/WinText';
import type { ContestRecord } from '@/core/records/contests';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/** Members of the VIP club win more than others: side by side. */
export function SuperMegaVipPrizeRows({ contest }: { contest: ContestRecord }) {
  // The empty object keeps a contest without prizeDetails from throwing. The winning for others is
  // printed as given, not worked out: multiplier 2 and entry 40 read '2x ₹ 40 = ₹ 80' because
  // winningPerPlayer is 80.
  const {
    multiplier,
    vipMultiplier,
    entryPerPlayer: entry = 0,
    winningPerPlayer,
  } = contest.prizeDetails ?? {};
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <WinText multiplier={`${vipMultiplier}x`} sum={` ₹ ${entry} = ₹ ${vipWinning(contest)}`} />
        <OnlyForVips />
      </View>
      <CardText size={10} color={colors.textGrayDarker6} style={styles.or}>
        OR
      </CardText>
      <View style={styles.side}>
        <WinText multiplier={`${multiplier}x`} sum={` ₹ ${entry} = ₹ ${winningPerPlayer}`} />
        <CardText size={10} color={colors.textGrayDarker4}>
          For others
        </CardText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  side: { flex: 1, alignItems: 'center', gap: 3 },
  or: {
    width: 26,
    lineHeight: 24,
    textAlign: 'center',
    borderWidth: 1,
    borderRadius: 13,
    borderColor: colors.borderGrayLighter5,
  },
});
