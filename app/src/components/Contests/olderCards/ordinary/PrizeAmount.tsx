/*
 * Draws what a contest pays: the prize money, and separately any extra prize in words. PrizeAmount
 * shows either the word PRACTICE or the formatted total with the winnings multiplier behind it,
 * and adds a checkbox when the caller passes ticking. The ticked state belongs to that caller; it
 * is only shown here, and touches are handed back. ExtraPrize draws nothing unless the contest has
 * prizeDetailsOnTile.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { getDYWMultiplier } from '@/core/helpers/contest/doubleYourWinnings';
import { formatPrizeMoneyInCrores } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';
import { isPractice } from '../../contestFacts';
import { useContestPlace } from '../../contestPlace';
import { ContestCheckBox } from '../../prize/ContestCheckBox';

/** Whether the contest is among those that an offer joins. */
export type Ticking = { isTicked: boolean; onTick: () => void };

/**
 * Without ticking the amount is plain text with no touch area of its own.
 */
type PrizeAmountProps = { contest: ContestRecord; isCompact: boolean; ticking?: Ticking };

/** The money: what the eye finds first. */
export function PrizeAmount({ contest, isCompact, ticking }: PrizeAmountProps) {
  const { match } = useContestPlace();
  const hasNone = isPractice(contest);
  // The two strings are joined with nothing between them, so any space before the multiplier has
  // to come from getDYWMultiplier.
  const text = hasNone
    ? 'PRACTICE'
    : `${formatPrizeMoneyInCrores(contest.totalPrizeAmount)}${getDYWMultiplier(contest, match)}`;
  // A compact practice card uses a fixed id instead, without the contest's number, so several such
  // cards in a list share it.
  const id = TestIds.Contests.newContestCardPrizeAmount(contest.contestId);
  const amount = (
    <CardText
      id={hasNone && isCompact ? 'practice-contest-label' : id}
      weight="bold"
      size={Resp(fontSize.Size18)}
      color={colors.textGrayDarker9}
      lines={1}
      style={styles.amount}
    >
      {text}
    </CardText>
  );
  // The amount sits inside the touch area, so a touch on the money ticks as well. onTick carries
  // no value: the caller has to work out the new state itself.
  if (!ticking) return amount;
  return (
    <TouchableOpacity onPress={ticking.onTick} style={styles.ticking}>
      <ContestCheckBox isChecked={ticking.isTicked} onChange={ticking.onTick} />
      {amount}
    </TouchableOpacity>
  );
}

/** What is won besides: a phone, a journey. */
export function ExtraPrize({ contest, isInBundle }: { contest: ContestRecord; isInBundle: boolean }) {
  // The plus sign ties this to the money before it and is left out for a dyw contest; the icon is
  // optional, and the text then stands alone.
  const { prizeDetailsOnTile, displayAttributes, contestId } = contest;
  if (!prizeDetailsOnTile) return null;
  const icon = displayAttributes?.przIconUrl;
  return (
    <View style={styles.extra}>
      {displayAttributes?.dyw ? null : (
        <CardText weight="bold" size={14} color={colors.textGrayDarker6}>
          +
        </CardText>
      )}
      {icon ? (
        <Picture
          uri={icon}
          contentFit="contain"
          testID={TestIds.Contests.newContestCardWhiteGoodIcon(contestId)}
          style={styles.icon}
        />
      ) : null}
      <CardText
        id={TestIds.Contests.newContestCardWhiteGoodText(contestId)}
        weight="medium"
        size={11}
        color={colors.textGrayDarker6}
        lines={2}
        style={[styles.extraText, isInBundle && styles.inBundle]}
      >
        {prizeDetailsOnTile}
      </CardText>
    </View>
  );
}

/**
 * In a bundle the extra text has a fixed width of 85 and wraps within its two lines; elsewhere it
 * takes the room it needs and shrinks when the row is tight.
 */
const styles = StyleSheet.create({
  amount: { flexShrink: 1 },
  ticking: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  extra: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6, marginLeft: 6 },
  icon: { width: 25, height: 25 },
  extraText: { flexShrink: 1 },
  inBundle: { width: 85 },
});
