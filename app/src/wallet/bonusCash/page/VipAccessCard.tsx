/*
 * Draws the small VIP card beside the balance, which slides in once when it mounts and calls the
 * parent's handler when pressed. The ring and the text both compare the amount spent with the
 * amount required, and a member also sees until when the benefits last. The final position of the
 * slide and the card's right padding share one constant, so the content stays clear of the part
 * beyond the edge.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, TouchableOpacity, View } from 'react-native';
import { getCurrentMonth } from '@/core/helpers/common/countdowns';
import { formatDate } from '@/core/helpers/DateHelpers';
import { motion } from '@/ui/common/motion';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { ringFill } from '../../vip/club';
import { VipCrownProgress } from '../../vip/VipCrownProgress';

type Props = {
  amountSpent: number;
  /**
   * Undefined means that the target isn't known. The ring is still drawn, but the text beside it
   * is left out.
   */
  cashSpendAmountRequired?: number;
  /**
   * A value of 0 stands for no known date and hides the line about the end of the membership.
   */
  endMembershipDate: number;
  isVip: boolean;
  vipPresssed: () => void;
};

/**
 * More than the card's width of 204, so it starts wholly to the right of its place.
 */
const OUTSIDE = 300;
const AT_EDGE = 18;

/** Slides in from the right edge and stays a little behind it. */
function useSlide() {
  // Made by a lazy initialiser so that one value lasts as long as the component. A new one on each
  // render would put the card back outside and start the slide again.
  const [place] = useState(() => new Animated.Value(OUTSIDE));
  useEffect(() => {
    const slide = Animated.timing(place, {
      toValue: AT_EDGE,
      duration: 2000,
      easing: Easing.out(Easing.cubic),
      ...motion,
    });
    slide.start();
    // Stops a slide that is still running if the card goes away within its two seconds.
    return () => slide.stop();
  }, [place]);
  return place;
}

/**
 * Reaching the target exactly counts as done: 499 of 500 shows the amounts, 500 of 500 shows
 * "Congrats".
 */
const Line = ({ spent, required }: { spent: number; required: number }) =>
  spent < required ? (
    <>
      <CardText size={12} color={colors.textGrayDarker5}>
        <CardText weight="bold" size={14} color={colors.textGrayDarker9}>{`₹${spent} `}</CardText>
        {`/ ₹${required}`}
      </CardText>
      <CardText size={11} color={colors.textGrayDarker4}>{`spent in ${getCurrentMonth()}`}</CardText>
    </>
  ) : (
    <CardText weight="bold" size={14} color={colors.textGrayDarker9}>
      Congrats
    </CardText>
  );

/** How far the user is from the VIP club. */
export function VipAccessCard(props: Props) {
  const { amountSpent, cashSpendAmountRequired, endMembershipDate, isVip, vipPresssed } = props;
  const translateX = useSlide();
  return (
    <Animated.View style={[styles.box, { transform: [{ translateX }] }]}>
      <TouchableOpacity
        {...setTestIdPlatform(TestIds.BonusCash.bonusVipId, 'VIP access')}
        role="button"
        activeOpacity={0.8}
        onPress={vipPresssed}
        style={styles.card}
      >
        <VipCrownProgress fill={ringFill(amountSpent, cashSpendAmountRequired)} isVip={isVip} />
        <View style={styles.texts}>
          <View style={styles.tag}>
            <CardText size={10} color={colors.textWhite}>
              <CardText weight="bold">VIP</CardText>
              {' access'}
            </CardText>
          </View>
          {cashSpendAmountRequired === undefined ? null : (
            <Line spent={amountSpent} required={cashSpendAmountRequired} />
          )}
        </View>
      </TouchableOpacity>
      {isVip && endMembershipDate ? (
        <CardText size={10} color={colors.textGrayDarker4} style={styles.till}>
          {`Enjoy the VIP benefits till ${formatDate(endMembershipDate, 'Do MMMM')}`}
        </CardText>
      ) : null}
    </Animated.View>
  );
}

/**
 * The negative margin lets the box reach 16 past its column, and the slide leaves it 18 further
 * right. The card's right padding of 28 makes up for those 18 and leaves the usual 10, and the
 * same margin on the last line keeps its text centred over the visible part.
 */
const styles = StyleSheet.create({
  box: { width: 204, marginRight: -16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    paddingRight: AT_EDGE + 10,
    borderTopLeftRadius: 36,
    borderBottomLeftRadius: 36,
    backgroundColor: colors.bgWhite,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.18)',
  },
  texts: { flex: 1, gap: 1 },
  tag: {
    alignSelf: 'flex-end',
    paddingHorizontal: 8,
    paddingVertical: 1,
    marginBottom: 2,
    borderRadius: 8,
    backgroundColor: colors.textYellowDarker5,
  },
  till: { marginTop: 6, marginRight: AT_EDGE, textAlign: 'center' },
});
