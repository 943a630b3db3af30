/*
 * Draws a horizontal bar whose gradient covers a share of a grey track.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

type FillBarProps = Omit<ViewProps, 'style' | 'children'> & {
  /** From 0 to 1. */
  ratio: number;
  height?: number;
  colors?: readonly [string, string, ...string[]];
  style?: StyleProp<ViewStyle>;
};

const AMBER = ['#f6c644', '#f08933'] as const;
/**
 * Runs the gradient from the left edge to the right at half height.
 */
const across = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

/** How full a contest is, or how far a user has come. */
export function FillBar({ ratio, height = 5, colors = AMBER, style, ...others }: FillBarProps) {
  // A ratio of 0.4 becomes a width of 40%. It isn't clamped here: above 1 the track's hidden
  // overflow cuts the surplus. The caller's style comes last, so it can override the height.
  return (
    <View {...others} style={[styles.track, { height }, style]}>
      <LinearGradient colors={colors} {...across} style={[styles.fill, { width: `${ratio * 100}%` }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { overflow: 'hidden', backgroundColor: '#e4e4e4' },
  fill: { height: '100%' },
});
