import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { glyphs } from './glyphs';

export type IconName = keyof typeof glyphs;

type IconProps = { name: IconName; size: number; color?: string; style?: StyleProp<ViewStyle> };

/** A sign in one colour. It is drawn, so that no font has to load before it shows. */
export function Icon({ name, size, color, style }: IconProps) {
  const glyph = glyphs[name];
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" style={StyleSheet.flatten([styles.icon, style])}>
      {'shape' in glyph ? (
        <Path d={glyph.shape} fill={color} fillRule="evenodd" />
      ) : (
        <Path
          d={glyph.lines}
          fill="none"
          stroke={color}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </Svg>
  );
}

/** Without a position a browser would draw the icon under its card's background. */
const styles = StyleSheet.create({ icon: { position: 'relative' } });
