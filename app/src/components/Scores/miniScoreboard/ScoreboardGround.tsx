import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Pattern, Rect, Stop } from 'react-native-svg';
import { fill } from '@/ui/common/fill';

/** The dark board of a stadium, with its rows of lamps. */
export function ScoreboardGround({ children }: { children: ReactNode }) {
  // A browser takes the first gradient of a name, also one that lies on a hidden screen.
  const id = useId();
  return (
    <View style={styles.board}>
      <Svg style={fill}>
        <Defs>
          <LinearGradient id={`board${id}`} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor="#2c3440" />
            <Stop offset="1" stopColor="#161b22" />
          </LinearGradient>
          <Pattern id={`lamps${id}`} width="6" height="6" patternUnits="userSpaceOnUse">
            <Circle cx="3" cy="3" r="1" fill="#ffffff" fillOpacity="0.05" />
          </Pattern>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#board${id})`} />
        <Rect width="100%" height="100%" fill={`url(#lamps${id})`} />
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  board: { gap: 12, paddingHorizontal: 14, paddingTop: 12, paddingBottom: 14 },
});
