/*
 * Draws a progress ring from two SVG circles, a full track and a dash over it, with the crown
 * centred on top. Fill and membership are independent: one sets the dash, the other the crown's
 * brightness.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { base } from '@/ui/theme/DesignTokens';

type Props = {
  /** In percent. */
  fill?: number;
  isVip?: boolean;
  /** The ring's diameter. */
  size?: number;
  imgSize?: number;
  /** The ring's width. */
  border?: number;
  styleOverRide?: StyleProp<ViewStyle>;
};

const FILLED = '#e1bb5b';
const TRACK = '#907e66';

/** The club's crown in a ring that fills as the user gets nearer. */
export function VipCrownProgress({
  fill = 0,
  isVip = false,
  size = 50,
  imgSize = 25,
  border = 4,
  styleOverRide,
}: Props) {
  // A stroke lies half outside its radius. With size 50 and border 4 the radius is 23, and 23 + 2
  // just fits the box.
  const radius = (size - border) / 2;
  const length = 2 * Math.PI * radius;
  // Kept within 0 and 1. At 25 % the dash is about 36 of 144.5 units long. At 0 the circle is left
  // out, since its round cap could show as a dot.
  const share = Math.min(Math.max(fill, 0), 100) / 100;
  const ring = { cx: size / 2, cy: size / 2, r: radius, fill: 'none', strokeWidth: border };
  return (
    <View style={[styles.box, { width: size, height: size }, styleOverRide]}>
      <Svg width={size} height={size} style={[StyleSheet.absoluteFill, styles.ring]}>
        <Circle {...ring} stroke={TRACK} />
        {share ? (
          <Circle
            {...ring}
            stroke={FILLED}
            strokeLinecap="round"
            strokeDasharray={[length * share, length]}
          />
        ) : null}
      </Svg>
      <View
        {...setTestIdPlatform(`vip-icon-${isVip ? 'bright' : 'dim'}`, `${Math.round(fill)}`)}
        style={{ opacity: isVip ? 1 : 0.6 }}
      >
        <Svg width={imgSize} height={imgSize} viewBox="0 0 24 24">
          <Path d="M4 17.5 2.3 7.8 7.6 11 12 4.5 16.4 11l5.3-3.2L20 17.5Z" fill={base.yellow570} />
          <Path d="M12 4.5 16.4 11l5.3-3.2L20 17.5h-8Z" fill="#e59f0c" />
          <Path d="M4.3 18.8h15.4v2H4.3Z" fill={base.yellow570} />
          <Circle cx="12" cy="14" r="1.5" fill="#fff6da" />
        </Svg>
      </View>
    </View>
  );
}

/**
 * A circle's stroke starts at the right; the quarter turn back makes it start at the top.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  ring: { transform: [{ rotate: '-90deg' }] },
});
