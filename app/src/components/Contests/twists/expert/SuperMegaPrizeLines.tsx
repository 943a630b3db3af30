/*
 * Words the winnings of expert contests that count towards a parent contest, in a plain form and
 * in one that sets VIPs apart from others. Both wrap their text in a `PrizeBox` that calls the
 * given `openPrizes`, and both add the parent's discount. The plain form puts the discount inside
 * the box, the VIP form hands it over as the box's foot.
 */
import { StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { DownChevron } from '../../contestCard/DownChevron';
import { vipWinning } from '../../contestFacts';
import { ParentDiscount } from './ParentDiscount';
import { PrizeBox } from './PrizeBox';
import { VipAndOthers } from './VipAndOthers';
import { WinText } from './WinText';

const { BTExpert, LoyaltyPoints } = TestIds;

/**
 * The touch handler comes from the card, so these lines hold no state and call no hooks of their
 * own.
 */
type PrizeLinesProps = { contest: ContestRecord; openPrizes: () => void };

/** What beating the expert is worth in a match that counts for a greater contest. */
export function BTEPrizeLines({ contest, openPrizes }: PrizeLinesProps) {
  // `prizeDetails` may be missing: the winnings and their chevron then drop out, while the box and
  // the parent's discount stay. With `multiplier` 2, an entry of 50 and winnings of 100 the line
  // reads "2x ₹ 50 = ₹100".
  const { contestId, prizeDetails, parentContest } = contest;
  return (
    <PrizeBox contestId={contestId} titleId={BTExpert.bteContestDisplayText(contestId)} onPress={openPrizes}>
      {prizeDetails ? (
        <View style={styles.line}>
          <WinText
            id={BTExpert.btePrizeStructure(contestId)}
            multiplier={`${prizeDetails.multiplier}x`}
            sum={` ₹ ${prizeDetails.entryPerPlayer} = ₹${prizeDetails.winningPerPlayer}`}
          />
          <DownChevron color={colors.textBlue} />
        </View>
      ) : null}
      <ParentDiscount
        parent={parentContest}
        quotes={['"', '"']}
        ids={{
          plus: BTExpert.bteWcPlus(contestId),
          discount: BTExpert.bteWcDiscount(contestId),
          name: BTExpert.bteWcContestDesc(contestId),
        }}
      />
    </PrizeBox>
  );
}

/** The same, where members of the VIP club win more than others. */
export function BTEVipPrizeLines({ contest, openPrizes }: PrizeLinesProps) {
  const { contestId, prizeDetails, parentContest } = contest;
  // The empty object keeps the destructuring from throwing when there are no prize details; the
  // entry then counts as 0.
  const { multiplier, vipMultiplier, entryPerPlayer: entry = 0, winningPerPlayer } = prizeDetails ?? {};
  return (
    <PrizeBox
      contestId={contestId}
      titleId={LoyaltyPoints.btePSTitle(contestId)}
      isGrey
      onPress={openPrizes}
      foot={
        <ParentDiscount
          parent={parentContest}
          quotes={['“', '”']}
          isBelowBox
          ids={{ discount: LoyaltyPoints.discountInfo(contestId) }}
        />
      }
    >
      <VipAndOthers
        contestId={contestId}
        chevronId={`open-prize-structure-${contestId}`}
        vip={{ multiplier: `${vipMultiplier}x`, sum: ` ₹${entry} = ₹ ${vipWinning(contest)}` }}
        others={{ multiplier: `${multiplier}x`, sum: ` ₹${entry} = ₹ ${winningPerPlayer}` }}
      />
    </PrizeBox>
  );
}

/**
 * Puts the chevron beside the winnings, centred on the same row.
 */
const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: 5 } });
