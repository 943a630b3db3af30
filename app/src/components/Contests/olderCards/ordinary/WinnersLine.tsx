/*
 * Draws the line about winners: the first prize or the share of winners, then the number of
 * winners as a button that calls onOpen. An enhanced prize puts the total prize in place of the
 * first two. These facts are built once and then placed either straight in the line or stacked
 * beside the contest's picture.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Medal } from '@/components/Commons/Medal';
import { getWinnerDetailInfo } from '@/core/helpers/contest/prizes';
import { formatPrizeMoneyInCrores, numberAsSent } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { isEnhancedPrize } from '../../contestFacts';
import { DownChevron } from './DownChevron';

const { Contests } = TestIds;

/**
 * The text is passed to the test id helper as well as drawn; contestId serves the id alone.
 */
function FirstPrize({ text, contestId }: { text: string; contestId: number }) {
  return (
    <View {...setTestIdPlatform(Contests.newContestWinnerDetailInfo(contestId), text)} style={styles.first}>
      <Medal />
      <CardText weight="medium" size={12} color={colors.textGrayDarker6}>
        {text}
      </CardText>
    </View>
  );
}

type WinnersLineProps = {
  contest: ContestRecord;
  isCompact: boolean;
  isInBundle: boolean;
  onOpen: () => void;
};

/** How many win, and how much the first or what share of all; a touch opens the prizes rank by rank. */
export function WinnersLine({ contest, isCompact, isInBundle, onOpen }: WinnersLineProps) {
  const { contestId, displayAttributes, totalPrizeAmount } = contest;
  const isEnhanced = isEnhancedPrize(contest);
  // An enhanced contest shows no picture here, even when it has an imgUrl, and is laid out like
  // one without.
  const picture = isEnhanced ? undefined : displayAttributes?.imgUrl;
  const { firstPrizeAmount, winnersPercentage } = getWinnerDetailInfo(contest);
  // The share is dropped beside a picture and on a compact card. The first prize is not, and where
  // there is one it is shown instead of the share.
  const share = picture || isCompact ? undefined : winnersPercentage;
  const count = numberAsSent(contest.noOfWinners);
  // The button is labelled with the full phrase even in a bundle, where only the number is drawn:
  // for a count of 5 the label is "Winners : 5" and the card shows "5".
  const winners = `Winners : ${count}`;
  const facts = (
    <>
      {isEnhanced ? (
        <CardText size={12} color={colors.textGrayDarker6}>
          Total Prize {formatPrizeMoneyInCrores(totalPrizeAmount)}
        </CardText>
      ) : null}
      {firstPrizeAmount && !isEnhanced ? <FirstPrize text={firstPrizeAmount} contestId={contestId} /> : null}
      {!firstPrizeAmount && share && !isEnhanced ? (
        <CardText
          id={Contests.newContestWinnerDetailInfo(contestId)}
          weight="medium"
          size={12}
          color={colors.textGrayDarker6}
        >
          {share}
        </CardText>
      ) : null}
      <TouchableOpacity
        {...setTestIdPlatform(Contests.contestCardPrizeStructure(contestId), winners)}
        role="button"
        hitSlop={HIT_SLOP}
        onPress={onOpen}
        style={styles.winners}
      >
        <CardText
          id={Contests.newContestnoOfWinners(contestId)}
          weight="medium"
          size={12}
          color={colors.textGrayDarker6}
        >
          {isInBundle ? count : winners}
        </CardText>
        <DownChevron />
      </TouchableOpacity>
    </>
  );
  // Without a picture the facts stand side by side, 14 apart, and wrap when the line is too
  // narrow. In the other branch they are stacked with a gap of 6.
  if (!picture) return <View style={[styles.line, isInBundle && styles.underHead]}>{facts}</View>;
  return (
    <View style={[styles.line, isInBundle && styles.underHead]}>
      <Picture
        uri={picture}
        contentFit="contain"
        testID={Contests.newContestCardImage(contestId)}
        style={styles.picture}
      />
      <View style={styles.besidePicture}>{facts}</View>
    </View>
  );
}

/**
 * Widens the small winners button by 20 in height and 16 in width without moving anything. It may
 * stand below the component because it is read only at render, after the module has loaded.
 */
const HIT_SLOP = { top: 10, bottom: 10, left: 8, right: 8 };

/**
 * The line is a row, so underHead centres its content horizontally.
 */
const styles = StyleSheet.create({
  line: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 14, flexWrap: 'wrap' },
  underHead: { justifyContent: 'center' },
  first: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  picture: { width: 75, height: 50 },
  besidePicture: { flexShrink: 1, gap: 6 },
  winners: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
