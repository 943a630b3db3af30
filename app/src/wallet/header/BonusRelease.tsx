/*
 * Draws the bonus celebration over the screen from the amount and the two progress values that
 * useBonusPlays hands out. It keeps no state of its own: position, turn, size and opacity are all
 * interpolated from those values, the rays from one and the wallet from the other.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { BonusRays, BonusWallet } from './BonusPictures';
import { useBonusPlays } from './useBonusPlays';

/**
 * Read once when the module loads, so the positions below don't follow a later change of the
 * window size.
 */
const { width, height } = windowSize;
/** Of the wallet, from the top and right of what holds it, while it rests in the middle of the screen. */
const centre = { top: (height - 100) / 2 - 50, right: width / 2 - 50 };
/**
 * The wallet is laid out here and moved to the centre by translation. In a window of 400 by 800
 * the centre is top 300 and right 150, so the flight starts at -160 across and 335 down and ends
 * at 0.
 */
const corner = { top: -35, right: -10 };

type BonusReleaseProps = { onStart: () => void; onComplete: () => void };

/** Celebrates released bonus money: a wallet among rays, that flies up to the balance. */
export function BonusRelease(props: BonusReleaseProps) {
  // The amount is 0 until the first play. After a play it stays, and the layer remains mounted
  // with both pictures at opacity 0.
  const { amount, rays, wallet } = useBonusPlays(props);
  if (!amount) return null;

  // The rays open in the first tenth of their progress, stand still, and close again in the last
  // tenth.
  const ray = (outputRange: number[] | string[]) =>
    rays.interpolate({ inputRange: [0, 0.1, 0.9, 1], outputRange: outputRange as number[] });
  // The wallet rests until 0.8, flies until 0.95 and then stays put, while its opacity falls to 0
  // in the corner.
  const flight = (from: number, to: number) =>
    wallet.interpolate({ inputRange: [0, 0.8, 0.95, 1], outputRange: [from, from, to, to] });

  return (
    <View style={styles.layer}>
      <Animated.View
        style={[
          styles.rays,
          {
            opacity: ray([0, 1, 1, 0]),
            transform: [
              { rotate: ray(['270deg', '360deg', '360deg', '270deg']) },
              { scale: ray([0, 1, 1, 0]) },
            ],
          },
        ]}
      >
        <BonusRays />
      </Animated.View>
      <Animated.View
        style={[
          styles.wallet,
          {
            opacity: wallet.interpolate({
              inputRange: [0, 0.05, 0.1, 0.95, 1],
              outputRange: [0, 0.5, 1, 1, 0],
            }),
            transform: [
              { translateX: flight(corner.right - centre.right, 0) },
              { translateY: flight(centre.top - corner.top, 0) },
              {
                scale: wallet.interpolate({
                  inputRange: [0, 0.05, 0.1, 0.8, 0.95, 1],
                  outputRange: [5, 0.5, 1, 1, 0.2, 0.2],
                }),
              },
            ],
          },
        ]}
      >
        <BonusWallet />
        <View style={styles.texts}>
          <CardText weight="bold" size={15} color={colors.textWhite} lines={1} style={styles.amount}>
            <CardText>₹</CardText>
            {amount}
          </CardText>
          <CardText weight="bold" size={13} color={colors.textWhite} style={styles.bonus}>
            BONUS
          </CardText>
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * The layer has no size, as its children are absolute and measured from its top right corner;
 * pointerEvents none lets presses through to what lies below.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, zIndex: 20, pointerEvents: 'none' },
  rays: { position: 'absolute', width: 220, height: 220, top: centre.top - 65, right: centre.right - 65 },
  wallet: { position: 'absolute', width: 100, height: 100, elevation: 9, ...corner },
  texts: { position: 'absolute', top: 50, left: 15, width: 70, alignItems: 'center' },
  amount: { maxWidth: 70, lineHeight: 18 },
  bonus: { lineHeight: 15 },
});
