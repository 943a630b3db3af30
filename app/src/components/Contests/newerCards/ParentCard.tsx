/*
 * Draws the card of a contest over several matches, with the first prize as the large figure and
 * the prize pool in small print above it. getSuperMegaDiscountInfo is asked once, and its answer
 * feeds the header, the fee on the button, and the reports of a touch on the tile or the button.
 * The break-up of prizes and the offer open in the form for this sort of contest, which is why the
 * card passes a modal type where others pass nothing.
 */
import { StyleSheet, View } from 'react-native';
import { Trophy } from '@/components/Commons/Trophy';
import { Contest } from '@/core/constants/Contest';
import { getSuperMegaDiscountInfo } from '@/core/helpers/contest/discounts';
import { calculateFirstPrizeForSuperMegaContest } from '@/core/helpers/contest/prizes';
import { feeRounded, formatPrizeMoneyInCrores } from '@/core/helpers/money';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';
import { buttonFee, hasAllTeams } from '../contestFacts';
import { useContestPlace } from '../contestPlace';
import type { CardProps } from './cardPlace';
import { leaderboardFor } from './cardRules';
import { CardFooter } from './parts/CardFooter';
import { CardLabel } from './parts/CardLabel';
import { CardPanel } from './parts/CardPanel';
import { ContestLine } from './parts/ContestLine';
import { FormerFee } from './parts/FormerFee';
import { JoinRow } from './parts/JoinRow';
import { PrizeTouch } from './parts/PrizeTouch';
import { WinnersRow } from './parts/WinnersRow';
import { useCardTouches } from './useCardTouches';

const { CONTEST_FLAG_FOR_TAXONOMY, PRIZE_MODAL_TYPE } = Contest;
const { Contests, ContestsV2 } = TestIds;

/** A contest over several matches. Wins against experts in the single matches lower its fee. */
export function ParentCard(card: CardProps) {
  const { contest, place } = card;
  const listed = useContestPlace();
  const touches = useCardTouches(card);
  const { contestId, contestName, entryFee, totalPrizeAmount, displayAttributes } = contest;
  // Empty when there is no discount; the header then shows neither the text nor the former fee,
  // and the plain fee goes on the button.
  const discountInfo = getSuperMegaDiscountInfo(contest);
  // A copy made only for the label of the button; the contest itself keeps its fee. With a fee of
  // 100 and a discount amount of 60, the button is given 60 and the header shows 100 as the former
  // fee. An amount of 0 is kept, because ?? falls back only on null or undefined. Clearing
  // discountedEntryFee keeps a second discount from reaching the label.
  const payable = { ...contest, entryFee: discountInfo?.amount ?? entryFee, discountedEntryFee: undefined };
  // Worked out by a helper for this sort of contest, not read from a field; the pool shown above
  // it is the plain totalPrizeAmount.
  const firstPrize = formatPrizeMoneyInCrores(calculateFirstPrizeForSuperMegaContest(contest));
  // The second argument marks the touch as one on this sort of contest for the analytics.
  const openPrizes = () => touches.openPrizes(PRIZE_MODAL_TYPE.WC, CONTEST_FLAG_FOR_TAXONOMY.SUPER_MEGA);
  // Unlike the line of an ordinary card this one can be touched, and opens the offer. It is blue
  // to show that.
  const line = (
    <ContestLine
      contest={contest}
      text={displayAttributes?.conLine}
      color={colors.textBlue}
      lines={0}
      onPress={() => touches.openOffer(PRIZE_MODAL_TYPE.WC)}
    />
  );
  // The function given to openContest reports the tile together with the discount that was on
  // show. The join button passes the same discount on as additional information, so both reports
  // describe what the user saw.
  return (
    <CardPanel
      contestId={contestId}
      onPress={touches.openContest(() => touches.reportTile({ discountInfo }))}
      line={line}
    >
      <View style={styles.header}>
        <View style={styles.name}>
          {contestName ? <CardLabel contestId={contestId} text={contestName} /> : null}
        </View>
        {discountInfo ? (
          <View style={styles.discount}>
            <CardText
              id={Contests.newContestCardAddtionalInfoText(contestId)}
              weight="medium"
              size={10}
              color={base.primary0}
            >
              {discountInfo.text}
            </CardText>
            <FormerFee contestId={contestId} fee={feeRounded(entryFee)} />
          </View>
        ) : null}
      </View>
      <JoinRow
        contest={contest}
        label={buttonFee(payable)}
        isClosed={hasAllTeams(contest)}
        onJoin={(label) => touches.join(label, undefined, { additionalInfo: { discountInfo } })}
      >
        <Trophy width={26} />
        <PrizeTouch
          id={ContestsV2.prizeStructureClick(contestId)}
          label={`First prize: ${firstPrize}`}
          onPress={place === 'detail' ? undefined : openPrizes}
          above={
            <CardText
              id={ContestsV2.wcContestFirstPrize(contestId)}
              size={11}
              color={colors.textGrayDarker4}
              lines={1}
            >
              {`Prize Pool : ${formatPrizeMoneyInCrores(totalPrizeAmount)}`}
            </CardText>
          }
        >
          <CardText
            id={ContestsV2.wcContestPrizePool(contestId)}
            weight="bold"
            size={20}
            color={colors.textGrayDarker9}
            lines={1}
          >
            {firstPrize}
          </CardText>
        </PrizeTouch>
      </JoinRow>
      <WinnersRow
        contest={contest}
        lbDetails={leaderboardFor(contest, place, listed)}
        onLeaderboard={touches.openLeaderboard}
      />
      <CardFooter contest={contest} onLegend={touches.reportLegend} />
    </CardPanel>
  );
}

/**
 * The minimum height keeps the header's room when a contest has neither a name nor a discount;
 * with a discount it grows to hold the text and the former fee below each other. The name takes
 * the width that is left.
 */
const styles = StyleSheet.create({
  header: { minHeight: 21, flexDirection: 'row', gap: 8, paddingHorizontal: 12 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'flex-start' },
  discount: { alignItems: 'flex-end', gap: 1, paddingTop: 5 },
});
