/*
 * Draws the first row of a card: the tag at the left, the fee on a compact card, and one corner
 * item at the right. The choice of tag and corner is made beforehand in the CardLayout that is
 * passed in. TitleRow places the parts, and Corner turns the corner's kind into a leaderboard
 * badge, a countdown, a text or nothing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { useContestPlace } from '../../contestPlace';
import { useOfferCountdown } from '../../entry/DiscountOfferTimer';
import { ContestLBBadge } from '../../leaderboard/ContestLBBadge';
import { ContestTags } from './ContestTags';
import type { CardLayout } from './cardLayout';

const { newContestCardAddtionalInfoText, newContestCardDiscountPromocode } = TestIds.Contests;

/**
 * The countdown hook sits in a component of its own, so it runs only while a discount corner is on
 * screen.
 */
const DiscountCountdown = ({ contest }: { contest: ContestRecord }) => (
  <View style={styles.discount}>
    <CardText
      id={newContestCardDiscountPromocode(contest.contestId)}
      weight="medium"
      size={10}
      color={colors.textGrayDarker8}
      style={styles.digits}
    >
      {useOfferCountdown(contest.discountEndTime)}
    </CardText>
  </View>
);

function Corner({ contest, kind }: { contest: ContestRecord; kind: CardLayout['corner'] }) {
  const { lbDetails } = useContestPlace();
  // The contest's own leaderboard goes before that of the place, which steps in only when the
  // contest has none.
  if (kind === 'leaderboard') {
    return <ContestLBBadge contest={contest} lbDetails={contest.lbDetails ?? lbDetails} />;
  }
  // cardLayout picks this kind only when discountEndTime is set, so the countdown has an end to
  // run to.
  if (kind === 'discount') return <DiscountCountdown contest={contest} />;
  return kind === 'text' ? (
    <CardText
      id={newContestCardAddtionalInfoText(contest.contestId)}
      weight="medium"
      size={11}
      color={colors.textOrange}
      lines={1}
    >
      {contest.displayAttributes?.addtnlInfoTxt}
    </CardText>
  ) : null;
}

type TitleRowProps = { contest: ContestRecord; layout: CardLayout; fee: ReactNode };

/** What kind of contest this is, and at its right what makes it special. `fee` stands here on a compact card. */
export function TitleRow({ contest, layout, fee }: TitleRowProps) {
  const { isCompact, tag, corner } = layout;
  // Private and VIP are tested besides the tag because cardLayout withholds the tag for them,
  // while ContestTags still draws a label at the left.
  const isFeeAlone = !tag && !corner && !contest.isPrivate && !contest.vipExclusive;
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        <ContestTags contest={contest} tag={tag} />
      </View>
      {isCompact && fee ? <View style={isFeeAlone && styles.alone}>{fee}</View> : null}
      <Corner contest={contest} kind={corner} />
    </View>
  );
}

/**
 * A fee alone takes 18 + 6 = 24, just the row's minHeight, so the margin does not make the row
 * higher.
 */
const styles = StyleSheet.create({
  row: { minHeight: 24, flexDirection: 'row', alignItems: 'center', paddingRight: 10, gap: 8 },
  left: { flex: 1, alignSelf: 'flex-start', alignItems: 'flex-start' },
  /** Clear of the card's edge, in a row that is no higher for it. */
  alone: { height: 18, marginTop: 6 },
  discount: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 3,
    backgroundColor: colors.bgYellowLigher4,
  },
  digits: { fontVariant: ['tabular-nums'] },
});
