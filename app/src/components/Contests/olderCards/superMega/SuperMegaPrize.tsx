/*
 * Stacks the first prize, large, between its caption and the total of all prizes. Both sums go
 * through the same money formatter, but only the total asks for the short suffix.
 */
import { View } from 'react-native';
import { calculateFirstPrizeForSuperMegaContest } from '@/core/helpers/contest/prizes';
import { formatMoneyInString } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const ids = TestIds.SuperMega;
const caption = { size: 10, color: colors.textGrayDarker4 } as const;

/** The first prize in front, all of them below. */
export function SuperMegaPrize({ contest }: { contest: ContestRecord }) {
  const { contestId, totalPrizeAmount } = contest;
  // The first prize is worked out from the whole contest, while the total is read from a field.
  // The card is also drawn with an empty prizeStructure, so the helper has to cope with one.
  const first = formatMoneyInString(calculateFirstPrizeForSuperMegaContest(contest));
  return (
    <View style={{ flex: 1, gap: 2 }}>
      <CardText id={`sm-first-prize-header-${contestId}`} {...caption}>
        FIRST PRIZE
      </CardText>
      <CardText id={ids.smFirstWinnerAmount(contestId)} size={18} color={colors.textGrayDarker9} lines={1}>
        {'₹ '}
        <CardText weight="bold">{first}</CardText>
      </CardText>
      <CardText id={ids.smTotalPrizePool(contestId)} {...caption}>
        {`Total Prize ₹ ${formatMoneyInString(totalPrizeAmount, { shortSuffix: true })}`}
      </CardText>
    </View>
  );
}
