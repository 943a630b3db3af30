/*
 * Tells the user, above the contests, when their balance falls short. The code of the offer's
 * message picks one of two looks: a red alert if the money covers nothing, or an orange caution
 * with the balance and some advice if it covers a part. Other codes, or no message, draw nothing.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { ApiErrors } from '@/core/constants/ApiErrors';
import type { BundleOffer } from '@/core/records/offers';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const { NO_BAL_TO_PROCEED, SOME_BAL_TO_PROCEED } = ApiErrors.CONTEST_JOIN;

/**
 * The mark's lower dot is a stroke just 0.2 long, from y 14 to 14.2. The round line cap makes it a
 * dot; without the cap it would be a thin flat bar.
 */
export const Alert = () => (
  <Svg width={20} height={20} viewBox="0 0 20 20">
    <Circle cx={10} cy={10} r={9} fill={colors.textRed} />
    <Path d="M10 5v6m0 3v.2" stroke={colors.textWhite} strokeWidth={2.2} strokeLinecap="round" />
  </Svg>
);

/**
 * The outline has the fill's colour and round joins, which softens the corners. It adds 0.75 on
 * each side, so the base reaches from 0.25 to 21.75 and still fits the width of 22.
 */
const Caution = () => (
  <Svg width={22} height={20} viewBox="0 0 22 20">
    <Path
      d="M11 1.5 21 18.5H1Z"
      fill={colors.textOrange}
      stroke={colors.textOrange}
      strokeWidth={1.5}
      strokeLinejoin="round"
    />
    <Path d="M11 7.5v5m0 2.8v.2" stroke={colors.textWhite} strokeWidth={2} strokeLinecap="round" />
  </Svg>
);

/** Says what the user's balance reaches for. */
export function BundleNotice({ offer: { msg, balance = 0 } }: { offer: BundleOffer }) {
  if (msg?.code === NO_BAL_TO_PROCEED) {
    return (
      <View style={styles.line}>
        <Alert />
        <CardText weight="bold" size={13} color={colors.textGrayDarker9} style={styles.text}>
          Insufficient balance for below contests
        </CardText>
      </View>
    );
  }
  // A missing message ends here too. Past this point the balance is printed, and an offer that
  // leaves it undefined reads as ₹0.
  if (msg?.code !== SOME_BAL_TO_PROCEED) return null;
  return (
    <>
      <View style={styles.line}>
        <Caution />
        <CardText size={13} color={colors.textGrayDarker9} style={styles.text}>
          {`Your available balance ₹${balance}`}
        </CardText>
      </View>
      <View style={styles.rule} />
      <CardText size={12} color={colors.textGrayDarker6} style={styles.advice}>
        Select fewer contests or Add cash
      </CardText>
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 9, paddingHorizontal: 14, paddingVertical: 10 },
  text: { flexShrink: 1 },
  rule: { height: StyleSheet.hairlineWidth, backgroundColor: colors.borderGray },
  advice: { paddingHorizontal: 14, paddingVertical: 8 },
});
