/*
 * Spells out the sum a player gets for beating the expert, once or twice over. All figures come
 * from expertWinnings and vipWinning; nothing is multiplied here. A contest without such winnings
 * draws nothing.
 */
import { StyleSheet, View } from 'react-native';
import { VipCrown } from '@/components/Commons/VipCrown';
import { expertWinnings, vipWinning } from '@/components/Contests/contestFacts';
import type { ContestRecord } from '@/core/records/contests';
import { Icon } from '@/ui/icons/Icon';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';

/**
 * The amount is passed in ready made, so it must already agree with multiplier and fee: 1.5, 100
 * and 150 read "1.5X ₹100 = ₹150".
 */
type SumProps = { who: string; multiplier: number; fee: number; amount: number };

/** "You win 1.5X ₹100 = ₹150" */
const Sum = ({ who, multiplier, fee, amount }: SumProps) => (
  <CardText size={11} color={base.dark200}>
    {`${who} `}
    <CardText color={base.warning55}>{`${multiplier}X`}</CardText>
    {` ₹${fee} = ₹${amount}`}
  </CardText>
);

/** What beating the expert is worth, to a member of the VIP club and to others. */
export function MultipliedPrizes({ contest, offersVip }: { contest: ContestRecord; offersVip: boolean }) {
  const prizeDetails = expertWinnings(contest);
  if (!prizeDetails) return null;
  const { multiplier, vipMultiplier = 0, entryPerPlayer: fee, winningPerPlayer } = prizeDetails;
  // Both conditions are needed: the place must offer the VIP club and the contest must have a
  // multiplier for it. A missing vipMultiplier becomes 0 and fails the test. The result also words
  // the second sum: "Others win" beside a VIP sum, "You win" when it stands alone.
  const hasVip = offersVip && vipMultiplier > 0;
  return (
    <View style={styles.row}>
      {hasVip ? (
        <View style={styles.sum}>
          <VipCrown size={14} />
          <Sum who="VIP wins" multiplier={vipMultiplier} fee={fee} amount={vipWinning(contest)} />
        </View>
      ) : null}
      <View style={styles.sum}>
        <Icon name="people" size={13} color={base.dark400} />
        <Sum
          who={hasVip ? 'Others win' : 'You win'}
          multiplier={multiplier}
          fee={fee}
          amount={winningPerPlayer}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 4 },
  sum: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
