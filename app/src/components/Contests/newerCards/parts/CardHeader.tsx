/*
 * Draws the strip along a contest card's top edge: the contest's label as a chip at the left, and
 * at the right either its price cut or a short info text. CardHeader works out which of these
 * apply and gives each to its own part. A lowered fee wins over info, so the two never share the
 * row, and the countdown appears only beside the struck-out fee. With nothing to say, the strip
 * shrinks to a thin gap.
 */
import { StyleSheet, View } from 'react-native';
import { getDiscountTimerStringNew } from '@/core/helpers/contest/discounts';
import { feeRounded } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { useSecondTick } from '@/ui/hooks/useSecondTick';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import { isFeeLowered } from '../../contestFacts';
import { useIsDiscounted } from '../../entry/useIsDiscounted';
import { CardLabel } from './CardLabel';
import { FormerFee } from './FormerFee';

const ids = TestIds.Contests;

/** Counts by itself, so that a second redraws this text and not the card. */
function OfferClock({ contest }: { contest: ContestRecord }) {
  const now = useSecondTick();
  return (
    <CardText
      id={ids.newContestCardDiscountPromocode(contest.contestId)}
      weight="medium"
      size={10}
      color={base.primary0}
      lines={1}
      style={styles.digits}
    >
      {getDiscountTimerStringNew(contest.discountEndTime, 0, 'Offer ends in:', now)}
    </CardText>
  );
}

type CardHeaderProps = {
  contest: ContestRecord;
  label?: string;
  isVip?: boolean;
  info?: string;
  /** Of a kind whose prizes the match's result can double. */
  canDouble?: boolean;
};

/** What the contest is called at the left; at the right its discount, or what else there is to say. */
export function CardHeader({ contest, label, isVip, info, canDouble }: CardHeaderProps) {
  // The hook has to stay first in this expression and above the early return. Behind the end time,
  // or below the return, it would run on some renders and not on others, which React's hooks don't
  // allow.
  const hasOffer = useIsDiscounted(contest) && !!contest.discountEndTime;
  const isLowered = isFeeLowered(contest);
  const { contestId, entryFee, displayAttributes } = contest;
  // Any one of the three is enough for the full row of at least 21; without them a gap of 6
  // remains. hasOffer needs no test here, since the clock is drawn only inside the isLowered
  // branch.
  if (!label && !isLowered && !info) return <View style={styles.none} />;
  return (
    <View style={styles.header}>
      <View style={styles.left}>
        {label ? (
          <CardLabel
            contestId={contestId}
            text={label}
            isVip={isVip}
            isDark={canDouble && displayAttributes?.dyw}
          />
        ) : null}
      </View>
      {isLowered ? (
        <>
          {hasOffer ? <OfferClock contest={contest} /> : null}
          <FormerFee contestId={contestId} fee={feeRounded(entryFee)} />
        </>
      ) : null}
      {!isLowered && info ? (
        <CardText
          id={ids.newContestCardAddtionalInfoText(contestId)}
          weight="medium"
          size={10}
          color={base.primary0}
          lines={1}
          style={[styles.info, !!label && styles.beside]}
        >
          {info}
        </CardText>
      ) : null}
    </View>
  );
}

/**
 * The left part takes all free width even when it is empty, which keeps the fee or info at the
 * right edge. It also aligns to the top while the rest is centred, so the chip touches the card's
 * edge. The clock's digits share one width, so the text doesn't jitter as it counts.
 */
const styles = StyleSheet.create({
  none: { height: 6 },
  header: { minHeight: 21, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  left: { flex: 1, alignSelf: 'flex-start', flexDirection: 'row' },
  digits: { fontVariant: ['tabular-nums'] },
  info: { flexShrink: 1 },
  beside: { maxWidth: '60%' },
});
