import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SplitTest } from '@/core/featureData/SplitTest';
import { getIntegerAndDecimalString } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { useAppSelector } from '@/core/store/hooks';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { coinsOf } from '../contestFacts';

type AmountProps = { value: number | undefined; sign?: string; isEven?: boolean };

/** The decimals are smaller than the rupees, unless both stand in a plain line. */
function Amount({ value, sign = '', isEven }: AmountProps) {
  const { integerPart = '0', decimalPart = '00' } = getIntegerAndDecimalString(value);
  return (
    <CardText weight="bold" size={12} color={colors.textBlue}>
      {sign}
      {integerPart}
      <CardText weight="bold" size={isEven ? 12 : 9}>
        .{decimalPart}
      </CardText>
    </CardText>
  );
}

type CoinsEntryTagProps = {
  coins?: number;
  cash?: number;
  contestId: number;
  hideOrText?: boolean;
  disableBg?: boolean;
};

/** A fee that is paid in part with coins: 12.50 + ₹37.50. */
export function CoinsEntryTag({ coins, cash, contestId, hideOrText, disableBg }: CoinsEntryTagProps) {
  return (
    <View
      {...setTestIdPlatform(hideOrText ? `coins-entry-free-${contestId}` : 'bonus-entry-free')}
      style={[styles.tag, !disableBg && styles.ground]}
    >
      {hideOrText ? null : (
        <View style={styles.or}>
          <CardText size={10} color={colors.textGrayDarker6}>
            or
          </CardText>
        </View>
      )}
      <Picture source={require('@assets/images/booster/boosterCoin.svg')} style={styles.coin} />
      <Amount value={coins} isEven={disableBg} />
      <CardText weight="bold" size={12} color={colors.textBlue}>
        +
      </CardText>
      <Amount value={cash} sign="₹" isEven={disableBg} />
    </View>
  );
}

type CoinsEntryInfoProps = {
  contest: ContestRecord;
  /** A VIP's share, without the "or". */
  fromContestDetails?: boolean;
  disableBg?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** How a fee is split for users who hold coins; nothing for the others. */
export function useCoinParts(contest: ContestRecord, fromContestDetails: boolean) {
  const hasCoins = useAppSelector(({ root }) => (root.coinInfo.updatedCoins ?? 0) > 0);
  const [takesCoins] = useState(() => SplitTest.showPerksOrCoinsInfo());
  return hasCoins && takesCoins ? coinsOf(contest, fromContestDetails) : null;
}

/** The other way to pay. */
export function CoinsEntryInfo(props: CoinsEntryInfoProps) {
  const { contest, fromContestDetails = false, disableBg, style } = props;
  const parts = useCoinParts(contest, fromContestDetails);
  if (!parts) return null;
  return (
    <View style={style}>
      <CoinsEntryTag
        {...parts}
        contestId={contest.contestId}
        hideOrText={fromContestDetails}
        disableBg={disableBg}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { height: 18, flexDirection: 'row', alignItems: 'center', gap: 4 },
  ground: { paddingRight: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: colors.bgBlueLighter5 },
  or: { height: 18, justifyContent: 'center', paddingHorizontal: 5, backgroundColor: colors.bgBlueLighter6 },
  coin: { width: 12, height: 12 },
});
