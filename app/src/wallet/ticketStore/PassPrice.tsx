/*
 * Draws the selling part of a pass card: an optional discount badge with the struck-out full
 * price, the buy button and a line of time text. It keeps no state and computes no price. Expiry
 * and time text come in as props, and a press goes straight out through `onBuy`.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { OfferedPass } from './offeredPass';

type Props = { pass: OfferedPass; isExpired: boolean; time: string; onBuy: () => void };

/**
 * A missing or zero `discountPercent` leaves out both badge and old price. With a value of 50 and
 * 15% off, `offeredPass` gets 42.50, so 50 is struck out and the button says 43. Expiry disables
 * the button as well as fading it, since opacity alone would not stop a press.
 */
export const PassPrice = ({ pass, isExpired, time, onBuy }: Props) => (
  <View style={styles.offer}>
    <View style={[styles.price, isExpired && styles.over]}>
      {pass.discountPercent ? (
        <>
          <View style={styles.discount}>
            <CardText weight="bold" size={12} color={colors.textGreenDraker1}>
              {`${pass.discountPercent}% Off`}
            </CardText>
          </View>
          <CardText size={12} color={colors.textGrayDarker4}>
            {'ACTUAL PRICE: '}
            <CardText style={styles.struck}>{`₹${pass.financialValueOfPass}`}</CardText>
          </CardText>
        </>
      ) : null}
      <TouchableOpacity
        {...setTestIdPlatform(
          TestIds.TicketStore.buyTicketItem(pass.id),
          `BUY FOR ₹${pass.discountedPriceRounded}`,
        )}
        role="button"
        disabled={isExpired}
        onPress={onBuy}
        style={styles.button}
      >
        <CardText weight="bold" size={16} color={colors.textWhite}>
          {`BUY FOR ₹${pass.discountedPriceRounded}`}
        </CardText>
      </TouchableOpacity>
    </View>
    <CardText size={11} color={colors.textRedDarker3} style={styles.time}>
      {time}
    </CardText>
  </View>
);

/**
 * `time` has a fixed height, so an empty text takes the same room as a countdown.
 */
const styles = StyleSheet.create({
  offer: { minHeight: 150, paddingHorizontal: 16, paddingTop: 14, alignItems: 'center' },
  price: { alignSelf: 'stretch', alignItems: 'center', gap: 8 },
  over: { opacity: 0.5 },
  discount: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 10,
    backgroundColor: colors.bgGreenLighther2,
  },
  struck: { textDecorationLine: 'line-through' },
  button: {
    alignSelf: 'stretch',
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.bgGreenDaker1,
  },
  time: { height: 18, marginTop: 8, fontVariant: ['tabular-nums'] },
});
