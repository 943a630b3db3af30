/*
 * Holds the two prize blocks between which the super mega card chooses, both with the same props.
 * Each gets its amounts from expertWinnings, frames them in a PrizeBox and adds the parent
 * contest's discount. In the plain block the discount lies inside the frame and can be touched; in
 * the VIP block it hangs below, outside the touch.
 */
import { StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { expertWinnings, vipWinning } from '../../contestFacts';
import { DownChevron } from '../ordinary/DownChevron';
import { ParentDiscount } from './ParentDiscount';
import { PrizeBox } from './PrizeBox';
import { VipAndOthers } from './VipAndOthers';
import { WinText } from './WinText';

const { BTExpert, LoyaltyPoints } = TestIds;

/**
 * The caller supplies openPrizes, so the event for the touch is the caller's own and nothing is
 * queued here.
 */
type PrizeLinesProps = { contest: ContestRecord; openPrizes: () => void };

/** What beating the expert is worth in a match that counts for a greater contest. */
export function BTEPrizeLines({ contest, openPrizes }: PrizeLinesProps) {
  const { contestId, parentContest } = contest;
  const winnings = expertWinnings(contest);
  // Missing winnings remove only the line of amounts; title, frame and discount stay. With a
  // multiplier of 3, an entry of 50 and winnings of 150 it reads "3x ₹ 50 = ₹150".
  return (
    <PrizeBox contestId={contestId} titleId={BTExpert.bteContestDisplayText(contestId)} onPress={openPrizes}>
      {winnings ? (
        <View style={styles.line}>
          <WinText
            id={BTExpert.btePrizeStructure(contestId)}
            multiplier={`${winnings.multiplier}x`}
            sum={` ₹ ${winnings.entryPerPlayer} = ₹${winnings.winningPerPlayer}`}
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
  const { contestId, parentContest } = contest;
  const winnings = expertWinnings(contest);
  // The discount goes in as foot because isBelowBox lifts its plus sign onto the frame's lower
  // border. It brings an id for the discount alone, so plus and name are drawn without one. The
  // VIP sum comes from vipWinning, the other from winningPerPlayer.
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
      {winnings ? (
        <VipAndOthers
          contestId={contestId}
          chevronId={`open-prize-structure-${contestId}`}
          vip={{
            multiplier: `${winnings.vipMultiplier}x`,
            sum: ` ₹${winnings.entryPerPlayer} = ₹ ${vipWinning(contest)}`,
          }}
          others={{
            multiplier: `${winnings.multiplier}x`,
            sum: ` ₹${winnings.entryPerPlayer} = ₹ ${winnings.winningPerPlayer}`,
          }}
        />
      ) : null}
    </PrizeBox>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: 5 } });
