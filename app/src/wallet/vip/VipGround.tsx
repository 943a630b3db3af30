import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

/** The dark gold behind all that is about the VIP club. */
export function VipGround() {
  // A browser takes the first gradient of a name, also one that lies on a hidden screen.
  const id = useId();
  return (
    <View style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="100%" viewBox="0 0 360 84" preserveAspectRatio="xMaxYMin slice">
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor="#2b2417" />
            <Stop offset="0.55" stopColor="#3b2f1a" />
            <Stop offset="1" stopColor="#1f1b14" />
          </LinearGradient>
        </Defs>
        <Rect width="360" height="84" fill={`url(#${id})`} />
        <Path d="M222 84 270 0h30l-48 84ZM292 84 340 0h14l-48 84Z" fill="#ffd877" fillOpacity={0.07} />
      </Svg>
    </View>
  );
}
