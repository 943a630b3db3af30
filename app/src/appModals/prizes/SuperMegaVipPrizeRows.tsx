import { StyleSheet, View } from 'react-native';
import { VipCrown } from '@/components/Commons/VipCrown';
import type { ContestRecord } from '@/core/records/contests';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

type PrizeDetails = NonNullable<ContestRecord['prizeDetails']>;

type WinLineProps = Pick<PrizeDetails, 'multiplier' | 'entryPerPlayer' | 'winningPerPlayer'>;

/** 3x ₹50 = ₹150 */
export function WinLine({ multiplier, entryPerPlayer, winningPerPlayer }: WinLineProps) {
  return (
    <CardText size={14}>
      <CardText weight="bold" size={19} color={colors.textOrange}>
        {`${multiplier}x`}
      </CardText>
      {` ₹${entryPerPlayer} = ₹${winningPerPlayer}`}
    </CardText>
  );
}

/** VIPs win more; what they win is reckoned here, what others win is the service's word. */
export function SuperMegaVipPrizeRows({ prizeDetails }: { prizeDetails: PrizeDetails }) {
  const { entryPerPlayer, vipMultiplier = 0 } = prizeDetails;
  const forVip = Math.round(entryPerPlayer * vipMultiplier * 100) / 100;
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <WinLine multiplier={vipMultiplier} entryPerPlayer={entryPerPlayer} winningPerPlayer={forVip} />
        <View style={styles.vip}>
          <CardText size={11}>Only for</CardText>
          <VipCrown />
          <CardText size={11}>VIP</CardText>
        </View>
      </View>
      <CardText size={10} style={styles.or}>
        OR
      </CardText>
      <View style={styles.side}>
        <WinLine {...prizeDetails} />
        <CardText size={11}>For others</CardText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  side: { flex: 1, alignItems: 'center', gap: 4 },
  vip: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  or: {
    width: 26,
    lineHeight: 24,
    textAlign: 'center',
    borderWidth: 1,
    borderRadius: 13,
    borderColor: colors.borderGrayLighter5,
  },
});
