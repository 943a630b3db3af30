import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { getDiscountTimerString } from '@/core/helpers/contest/discounts';
import type { Millis } from '@/core/records/units';
import { useSecondTick } from '@/ui/hooks/useSecondTick';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/** "Offer ends in: 0h 12m 5s"; empty once it has ended. Counts for as long as its owner is drawn. */
export function useOfferCountdown(discountEndTime: Millis | undefined): string {
  return getDiscountTimerString(discountEndTime, 0, 'Offer ends in:', useSecondTick());
}

/** The countdown as a tag in the top right corner of its tile. */
export function DiscountOfferTimer({ discountEndTime }: { discountEndTime: Millis | undefined }) {
  const text = useOfferCountdown(discountEndTime);
  if (!text) return null;
  return (
    <View style={styles.tag}>
      <Svg width={15} height={15} viewBox="0 0 15 15">
        <Path d="M0 0h15v15Z" fill={colors.bgBlueLighter2} />
      </Svg>
      <CardText
        id="discount-offer-timer"
        size={11}
        color={colors.textRedDarker1}
        lines={1}
        style={styles.text}
      >
        {text}
      </CardText>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { position: 'absolute', top: 0, right: 0, flexDirection: 'row' },
  text: {
    height: 15,
    lineHeight: 15,
    paddingRight: 8,
    fontVariant: ['tabular-nums'],
    backgroundColor: colors.bgBlueLighter2,
  },
});
