/*
 * Draws the top row of a contest card: badges and a tag at the left, then the fee if the card is
 * compact, then at most one item in the corner. The tag, the corner and the compact form are
 * decided by the layout that the card passes in, while the private and VIP badges follow from the
 * contest itself. The user's id, the clock offset and the fallback leaderboard details come from
 * the contest place.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { getDiscountTimerString } from '@/core/helpers/contest/discounts';
import type { ContestRecord } from '@/core/records/contests';
import { useSecondTick } from '@/ui/hooks/useSecondTick';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { isEnhancedPrize } from '../contestFacts';
import { useContestPlace } from '../contestPlace';
import { ContestLBBadge } from '../leaderboard/ContestLBBadge';
import type { CardLayout } from './cardLayout';

/**
 * The dispStyle that gives a tag its pink ground, its red text and the stripe at its left edge.
 * The comparison is strict, so a string '3' would not count.
 */
const HIGHLIGHTED = 3;

/**
 * The height keeps the proportions of the viewBox, 12 / 15 = 0.8: a size of 14 gives a crown of 14
 * by 11.2.
 */
export function VipCrown({ size = 14 }: { size?: number }) {
  return (
    <Svg width={size} height={size * 0.8} viewBox="0 0 15 12">
      <Path d="M1 2.4 4.4 5 7.5.6 10.6 5 14 2.4 12.7 9H2.3Z" fill={colors.bgYellow} />
      <Path d="M2.3 10.2h10.4V12H2.3Z" fill={colors.bgYellowLigher1} />
    </Svg>
  );
}

/**
 * creatorId is turned into a string because userId is compared as one: a creatorId of 42 matches
 * the userId '42' and reads "Hosted by You". Without a creatorLogin the whole line is left out,
 * even for the host.
 */
function PrivateBadge({ contest }: { contest: ContestRecord }) {
  const { userId } = useContestPlace();
  const { contestName, creatorLogin, creatorId } = contest;
  return (
    <View style={styles.private}>
      <CardText weight="bold" size={11} color={colors.textBlue} lines={1}>
        {contestName}
      </CardText>
      {creatorLogin ? (
        <CardText size={10} color={colors.textGrayDarker3} lines={1}>
          Hosted by {userId === String(creatorId) ? 'You' : creatorLogin}
        </CardText>
      ) : null}
    </View>
  );
}

/**
 * The order of the styles matters: a tag that is both dark and highlighted, such as one with
 * dispStyle 3 on an enhanced prize, gets the highlighted ground because that style comes last.
 */
function Tag({ contest, text }: { contest: ContestRecord; text: string }) {
  const isHighlighted = contest.displayAttributes?.dispStyle === HIGHLIGHTED;
  const isDark = !!contest.displayAttributes?.dyw || isEnhancedPrize(contest);
  return (
    <View style={[styles.tag, isDark && styles.darkTag, isHighlighted && styles.highlighted]}>
      <CardText
        id={TestIds.Contests.newContestCardTitle(contest.contestId)}
        weight="medium"
        size={10}
        color={isHighlighted ? colors.textRedDarker5 : colors.textGrayDarker6}
        lines={1}
      >
        {text}
      </CardText>
      {isHighlighted ? <View style={styles.tagCorner} /> : null}
    </View>
  );
}

/**
 * The tick is used in this small component, so it redraws the countdown and not the whole row, and
 * a card without a discount corner does not subscribe to it. Digits of equal width keep the text
 * from shifting as they change.
 */
function DiscountCountdown({ contest }: { contest: ContestRecord }) {
  const { sysTimeDelta } = useContestPlace();
  const now = useSecondTick();
  return (
    <View style={styles.discount}>
      <CardText
        id={TestIds.Contests.newContestCardDiscountPromocode(contest.contestId)}
        weight="medium"
        size={10}
        color={colors.textGrayDarker8}
        style={styles.digits}
      >
        {getDiscountTimerString(contest.discountEndTime, sysTimeDelta, 'Offer ends in:', now)}
      </CardText>
    </View>
  );
}

/** What kind of contest this is, and at its right what makes it special. `fee` stands here on a compact card. */
export function TitleRow({
  contest,
  layout,
  fee,
}: {
  contest: ContestRecord;
  layout: CardLayout;
  /**
   * Null in a bundle, where ContestCard puts the fee into its last row.
   */
  fee: ReactNode;
}) {
  // Only a fallback for the badge: details on the contest itself come first.
  const { lbDetails } = useContestPlace();
  // isPrivate wins over vipExclusive, so a private contest shows its name and host and no VIP tag.
  // The layout's tag can stand below either of them.
  const { isPrivate, vipExclusive, displayAttributes } = contest;
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        {isPrivate ? <PrivateBadge contest={contest} /> : null}
        {vipExclusive && !isPrivate ? (
          <View {...setTestIdPlatform(TestIds.Contests.vipExclusiveTag())} style={[styles.tag, styles.vip]}>
            <VipCrown />
            <CardText weight="medium" size={10} color={colors.textWhite} lines={1}>
              VIP Exclusive
            </CardText>
          </View>
        ) : null}
        {layout.tag ? <Tag contest={contest} text={layout.tag} /> : null}
      </View>
      {layout.isCompact ? fee : null}
      {layout.corner === 'leaderboard' ? (
        <ContestLBBadge contest={contest} lbDetails={contest.lbDetails ?? lbDetails} />
      ) : null}
      {layout.corner === 'discount' ? <DiscountCountdown contest={contest} /> : null}
      {layout.corner === 'text' ? (
        <CardText
          id={TestIds.Contests.newContestCardAddtionalInfoText(contest.contestId)}
          weight="medium"
          size={11}
          color={colors.textOrange}
          lines={1}
        >
          {displayAttributes?.addtnlInfoTxt}
        </CardText>
      ) : null}
    </View>
  );
}

/**
 * left takes all the free width, which pushes the fee and the corner item to the right edge.
 * tagCorner is positioned absolutely, so the stripe lies over the tag's padding and does not move
 * its text.
 */
const styles = StyleSheet.create({
  row: { minHeight: 24, flexDirection: 'row', alignItems: 'center', paddingRight: 10, gap: 8 },
  left: { flex: 1, alignItems: 'flex-start' },
  private: { paddingLeft: 10, paddingTop: 4 },
  tag: {
    height: 18,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
    borderBottomRightRadius: 8,
    backgroundColor: colors.bgGrayLighter5,
  },
  darkTag: { backgroundColor: colors.bgGrayLighter4 },
  highlighted: { backgroundColor: colors.bgPink },
  tagCorner: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    width: 3,
    backgroundColor: colors.bgOrange,
  },
  vip: { backgroundColor: colors.bgGraydarker4v1 },
  discount: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 3,
    backgroundColor: colors.bgYellowLigher4,
  },
  digits: { fontVariant: ['tabular-nums'] },
});
