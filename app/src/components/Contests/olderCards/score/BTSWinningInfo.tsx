/*
 * Writes a small sum on one line: the multiplier, the fee it applies to and what it brings. The
 * result is prizeValue as handed in; nothing is multiplied here. With a handler the line becomes a
 * button with a chevron, without one it stays plain text.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import { formatEntryFee, formatPrizeMoneyInCrores } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { EntryFeeLabel } from '../../entry/EntryFeeLabel';
import { DownChevron } from '../ordinary/DownChevron';

const ids = TestIds.Contests;
const { BOTH, CASH, TICKET } = Contest.ENTRY_TYPE;

type BTSWinningInfoProps = {
  contest: ContestRecord;
  multiplier: number;
  prizeValue: number;
  /** Leads to all rewards. */
  onPress?: () => void;
};

/** "Win: 2x ₹50 = ₹100". Who may pay with cash or a ticket reads the cash. */
export function BTSWinningInfo({ contest, multiplier, prizeValue, onPress }: BTSWinningInfoProps) {
  // A ticket contest without an amount is shown with 0.
  const { contestId, entryType, ticketAmount = 0 } = contest;
  const text = { size: 12, weight: onPress ? 'bold' : 'regular', color: colors.textGrayDarker7 } as const;
  // A ticket contest prints the amount of its ticket instead of the usual fee label. One that
  // takes both is passed on as a copy with CASH as its type, so the contest record itself stays
  // unchanged.
  const line = (
    <>
      <CardText {...text}>Win:</CardText>
      <CardText
        id={ids.btsWinningInfoMultiplier(contestId)}
        weight="bold"
        size={17}
        color={colors.textOrange}
      >
        {`${multiplier}x`}
      </CardText>
      {entryType === TICKET ? (
        <CardText id={ids.btsWinningInfoEntryFee(contestId)} {...text}>
          {formatEntryFee(ticketAmount)}
        </CardText>
      ) : (
        <EntryFeeLabel contest={entryType === BOTH ? { ...contest, entryType: CASH } : contest} look={text} />
      )}
      <CardText id={ids.btsWinningInfoPrizeAmount(contestId)} {...text}>
        {`= ${formatPrizeMoneyInCrores(prizeValue)}`}
      </CardText>
    </>
  );
  // Both forms share the content built above, so their texts cannot drift apart.
  if (!onPress) return <View style={styles.line}>{line}</View>;
  return (
    <TouchableOpacity
      {...setTestIdPlatform(
        ids.btsContestCardPrizeStructure(contestId),
        `Win ${formatPrizeMoneyInCrores(prizeValue)}`,
      )}
      role="button"
      hitSlop={8}
      onPress={onPress}
      style={styles.line}
    >
      {line}
      <DownChevron />
    </TouchableOpacity>
  );
}

/**
 * Wrapping and shrinking let a long sum break into a second line where its row is narrow.
 */
const styles = StyleSheet.create({
  line: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 4,
  },
});
