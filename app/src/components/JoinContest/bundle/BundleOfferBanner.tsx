/*
 * Heads the offer with the highest discount and the time left. The discount is the one for taking
 * every contest on offer, so it doesn't move with the ticks. Whether a countdown appears is
 * settled once, when the banner mounts; from then on the countdown renders its own text from the
 * end time and the current time.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { getPlainTimerString } from '@/core/helpers/common/countdowns';
import { serviceNow } from '@/core/helpers/serviceClock';
import type { BundleOffer } from '@/core/records/offers';
import type { Millis } from '@/core/records/units';
import { useAnswerInTime } from '@/ui/hooks/useSecondTick';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { percentFor } from './bundleAmounts';

const { bundleContestHeader, bundleTimer } = TestIds.Contests;

/** "1d 02h 03m 04s". It ends with zeros and stays there. */
export function timeToEnd(end: Millis, now: number): string {
  // The day part is dropped when it is zero, so a day, two hours, three minutes and four seconds
  // gives "1d 02h 03m 04s", and the same without the day gives "02h 03m 04s".
  const { day, hours, mins, sec } = getPlainTimerString(end, 0, now);
  return `${day ? `${day}d ` : ''}${hours}h ${mins}m ${sec}s`;
}

function Countdown({ end }: { end: Millis }) {
  // The hook supplies the time, and the text is derived from it afresh rather than counted down,
  // so late or skipped ticks can't make it drift.
  const text = useAnswerInTime(true, (now) => timeToEnd(end, now));
  return (
    <View style={styles.time}>
      <Svg width={13} height={14} viewBox="0 0 13 14">
        <Circle cx={6.5} cy={8} r={5.2} fill="none" stroke={colors.fontDarkRed} strokeWidth={1.4} />
        <Path
          d="M6.5 5.2V8l1.8 1.2M4.8.8h3.4"
          fill="none"
          stroke={colors.fontDarkRed}
          strokeWidth={1.4}
          strokeLinecap="round"
        />
      </Svg>
      <CardText id={bundleTimer()} weight="medium" size={13} color={colors.fontDarkRed} style={styles.digits}>
        {text}
      </CardText>
    </View>
  );
}

/** The most that can be saved, and how long the offer stands. */
export function BundleOfferBanner({ offer }: { offer: BundleOffer }) {
  const end = offer.info.exiryMs;
  // The initializer runs on mount only. An offer that ends while it is on screen keeps its
  // countdown, standing at zeros, instead of having the line vanish; one that was over before, or
  // has no end, never gets a countdown.
  const [isRunning] = useState(() => !!end && end > serviceNow());
  // Zero hides the red badge altogether, so "0%" is never shown.
  const most = percentFor(offer, offer.bundledContests.length);
  return (
    <View style={styles.banner}>
      {most ? (
        <LinearGradient colors={[colors.textRed, colors.fontDarkRed]} style={styles.discount}>
          <CardText id={bundleContestHeader()} weight="bold" size={26} color={colors.textWhite}>
            {`${most}%`}
          </CardText>
          <CardText weight="bold" size={12} color={colors.textWhite}>
            OFF
          </CardText>
        </LinearGradient>
      ) : null}
      <View style={styles.words}>
        <CardText id="special-offer" weight="bold" size={17} color={colors.textGrayDarker9}>
          Special Offer
        </CardText>
        {isRunning && end ? <Countdown end={end} /> : null}
      </View>
    </View>
  );
}

/**
 * Tabular digits have equal widths, which keeps the countdown from jittering as its numbers
 * change.
 */
const styles = StyleSheet.create({
  banner: { flexDirection: 'row', backgroundColor: colors.bgBundlediscount },
  discount: { width: 96, alignItems: 'center', paddingVertical: 9 },
  words: { flex: 1, justifyContent: 'center', gap: 4, paddingHorizontal: 14 },
  time: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  digits: { fontVariant: ['tabular-nums'] },
});
