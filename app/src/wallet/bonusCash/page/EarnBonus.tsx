/*
 * Shows how far the user's spending has come towards the next coin, as a line of text and as a
 * bar, with a button that calls the parent's handler to go and play. Both are worked out from two
 * fields of coinInfo: the price of one coin and the part of it still missing.
 */
import { StyleSheet, View } from 'react-native';
import { roundToTwoDecimal } from '@/core/helpers/money';
import type { CoinInfo } from '@/core/records/money';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { BtnPrimary } from '../bonusButtons';
import { CoinIcon } from '../CoinIcon';
import { commonStyles } from '../commonStyles';
import { SectionTitle } from '../SectionTitle';

type Props = { coinInfo: Partial<CoinInfo>; navigateToMatchLobby: () => void };

const ids = TestIds.BonusCash;

/** How much more play brings the next bonus cash. */
export function EarnBonus({ coinInfo, navigateToMatchLobby }: Props) {
  const { cashToSpendForOneCoin: price = 0, cashToSpendForNextCoin: missing = 0 } = coinInfo;
  // The data holds what is missing, so what was spent is the difference: a price of 200 with 50
  // missing gives 150 spent and a progress of 75.
  const spent = price - missing;
  // A price of 0, which is also the default, would give 0 / 0 and so NaN for the width.
  const progress = price ? (spent / price) * 100 : 0;
  // The width of the bar is held between 0 and 100, while the test id gets the raw progress. With
  // a price of 100 and 120 missing the progress is -20 and the bar is empty, since a negative
  // width means nothing in a layout.
  return (
    <View style={commonStyles.section}>
      <SectionTitle
        id={ids.bonusCashSectionHeader}
        subtitleId={ids.bonusCashSectionSubheader}
        title="Earn Bonus Cash"
        subtitle="earn more Bonus Cash by joining any contest"
      />
      <View style={styles.box}>
        <CardText id={ids.bonusCashSectionTitle} size={13} color={colors.textGrayDarker9}>
          {'Earn 1 Bonus Cash on every ₹'}
          <CardText weight="bold">{`${price} spent `}</CardText>
        </CardText>
        <CardText size={12} color={colors.textGrayDarker5}>
          <CardText weight="bold">{`₹${roundToTwoDecimal(spent)}`}</CardText>
          {`/₹${price} spent so far.`}
        </CardText>
        <View style={styles.progress}>
          <View {...setTestIdPlatform(ids.currentSpendingBarValue, `${progress}`)} style={styles.track}>
            <View style={[styles.fill, { width: `${Math.min(Math.max(progress, 0), 100)}%` }]} />
          </View>
          <CoinIcon size={18} />
          <CardText weight="bold" size={13} color={colors.textGrayDarker9}>
            +1
          </CardText>
        </View>
      </View>
      <View style={commonStyles.buttonArea}>
        <BtnPrimary title="Play Now" testId={ids.playContest} onPress={navigateToMatchLobby} />
      </View>
    </View>
  );
}

/**
 * The track clips the fill to its own rounded ends and takes the width left over by the coin and
 * the "+1".
 */
const styles = StyleSheet.create({
  box: { gap: 6, padding: 14, borderRadius: 10, backgroundColor: colors.bgBlueLighter3 },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  track: { flex: 1, height: 5, borderRadius: 3, overflow: 'hidden', backgroundColor: colors.bgGrayLighter2 },
  fill: { height: '100%', borderRadius: 3, backgroundColor: colors.bgGreenLighter1 },
});
