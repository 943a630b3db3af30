/*
 * Draws the button with a contest's first prize, its label set into the top border and the earlier
 * amount crossed out beside it. Both amounts come from the first entry of prizeStructure; the
 * current one goes to AnimatedPrizeAmount, which may count it up and reports back through
 * animatePrizeCompleted. A press is passed on to the owner. The two sets of label sizes, picked by
 * isOldContestCard, are worked out once when the module loads.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { formatPrizeMoneyInCrores } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { DownChevron } from '../olderCards/ordinary/DownChevron';
import { AnimatedPrizeAmount } from './AnimatedPrizeAmount';

type FirstPrizeCTAProps = {
  contest: ContestRecord;
  fromContestDetailPage?: boolean;
  /** Older cards have fixed sizes, newer ones follow the width of the screen. */
  isOldContestCard?: boolean;
  onPrizeStructureClick: () => void;
  animatePrizeCompleted?: () => void;
};

const { ContestsV2 } = TestIds;

/** The first prize, and the one that it was before the service raised it; a touch opens all prizes. */
export function FirstPrizeCTA(props: FirstPrizeCTAProps) {
  const { contest, fromContestDetailPage, isOldContestCard } = props;
  const { contestId, prizeStructure, displayAttributes } = contest;
  // Without a first entry there is nothing to show, and no button is drawn. An entry without an
  // amount still draws, as a prize of 0.
  const first = prizeStructure?.[0];
  if (!first) return null;
  // The label hangs above the button by its lift, and the same lift is added as top margin so that
  // it does not cover what stands above.
  const label = isOldContestCard ? old : newer;
  return (
    <TouchableOpacity
      {...setTestIdPlatform(
        ContestsV2.prizeStructureClick(contestId),
        `First prize: ${formatPrizeMoneyInCrores(first.amount ?? 0)}`,
      )}
      role="button"
      hitSlop={8}
      onPress={props.onPrizeStructureClick}
      style={[styles.button, { marginTop: label.lift }]}
    >
      <View style={[styles.label, { height: label.height, top: -label.lift }]}>
        <Svg width={label.icon} height={label.icon} viewBox="0 0 16 16">
          <Path d="M1.5 12.5 6 8l3 3 5-6" fill="none" stroke={colors.textGreenDraker1} strokeWidth={1.8} />
          <Path d="M10 4.2h4.6v4.6Z" fill={colors.textGreenDraker1} />
        </Svg>
        <CardText
          id={ContestsV2.firstPrizeText(contestId)}
          weight="bold"
          size={label.text}
          color={colors.textGrayDarker8}
          lines={1}
        >
          1ST PRIZE
        </CardText>
      </View>
      {first.prevAmount ? (
        <CardText
          id={ContestsV2.crossedFirstPrize(contestId)}
          size={label.crossed}
          color={colors.textGray}
          lines={1}
          style={styles.crossed}
        >
          {formatPrizeMoneyInCrores(first.prevAmount)}
        </CardText>
      ) : null}
      <AnimatedPrizeAmount
        contestId={contestId}
        prizeAmount={first.amount ?? 0}
        showAnimation={displayAttributes?.prizeEditedRealTime}
        fromContestDetailPage={fromContestDetailPage}
        animatePrizeCompleted={props.animatePrizeCompleted}
      />
      <DownChevron />
    </TouchableOpacity>
  );
}

/** The label's text is the same on every screen: on a tablet its sign must not outgrow it. */
const ofWidth = (percent: number) => (Math.min(windowSize.width, 480) * percent) / 100;

/**
 * Of the label's 20 points about 11 stand above the button's edge and 9 within, so its white
 * background interrupts the border behind the text.
 */
const old = {
  height: 20,
  lift: 11,
  icon: 16,
  text: Resp(fontSize.Size10),
  crossed: Resp(fontSize.Size14),
};
/**
 * On a screen 360 wide the height is 19.98, the lift 10.98 and the sign 15.98. A tablet 800 wide
 * counts as 480 and gets 26.64, 14.64 and 21.31. ofWidth is called here at load, so it must be
 * defined above this line.
 */
const newer = { height: ofWidth(5.55), lift: ofWidth(3.05), icon: ofWidth(4.44), text: 10, crossed: 14 };

const styles = StyleSheet.create({
  button: {
    flexShrink: 1,
    // As wide as its label, also over a small prize.
    minWidth: 104,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 9,
    paddingTop: 8,
    paddingBottom: 5,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 5,
    borderColor: colors.textGrayDarker6,
  },
  label: {
    position: 'absolute',
    left: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 4,
    backgroundColor: colors.bgWhite,
  },
  /** Gives way where a narrow phone has no room for both. */
  crossed: { flexShrink: 1, textDecorationLine: 'line-through' },
});
