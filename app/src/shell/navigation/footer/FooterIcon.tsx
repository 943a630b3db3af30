/*
 * Draws a footer icon as vector shapes in a 24 by 24 box. `FooterIcon` picks the colour and the
 * tint from `isActive`, sets the stroke on a group around the shape, and passes the tint to the
 * drawing function found under the icon's name.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { ProductMark } from '@/ui/icons/ProductMark';
import { colors } from '@/ui/theme/LegacyTheme';

export type FooterIconName = 'home' | 'league' | 'carrom' | 'poker' | 'refer' | 'more';

const ACTIVE = '#C23A2B';

/**
 * The record needs an entry for each name, so a new one without a drawing fails the type check.
 * Parts without a `fill` of their own inherit "none" from the group and stay outlines.
 */
const shapes: Record<FooterIconName, (fill: string) => React.ReactNode> = {
  // Takes no tint and switches the stroke off, so this mark looks the same whether or not its tab
  // is open.
  home: () => (
    <G transform="translate(2.8 -2)" stroke="none">
      <ProductMark color={ACTIVE} />
    </G>
  ),
  league: (fill) => (
    <>
      <Path d="M7 4h10v5.5a5 5 0 0 1-10 0Z" fill={fill} />
      <Path d="M7 5.5H3.5c0 3 1.4 4.8 3.7 5M17 5.5h3.5c0 3-1.4 4.8-3.7 5M12 14.5V18M8 20.5h8" />
    </>
  ),
  carrom: (fill) => (
    <>
      <Rect x="3.5" y="3.5" width="17" height="17" rx="2.5" fill={fill} />
      <Circle cx="12" cy="12" r="3.6" />
      <Circle cx="7" cy="7" r="0.9" />
      <Circle cx="17" cy="7" r="0.9" />
      <Circle cx="7" cy="17" r="0.9" />
      <Circle cx="17" cy="17" r="0.9" />
    </>
  ),
  poker: (fill) => (
    <Path
      d="M12 3c3 3.6 7.5 6 7.5 10a4 4 0 0 1-6.6 3c.2 2 .9 3.4 2.1 4.5H9c1.2-1.1 1.9-2.5 2.1-4.5a4 4 0 0 1-6.6-3C4.5 9 9 6.6 12 3Z"
      fill={fill}
    />
  ),
  refer: (fill) => (
    <>
      <Rect x="4" y="11" width="16" height="9.5" rx="1.5" fill={fill} />
      <Path d="M2.8 7.500h18.400V11H2.800ZM12 7.500v13M12 7.500C9 7.5 7 6.2 7.6 4.4 8.3 2.4 11.4 3.5 12 7.500Zm0 0c3 0 5-1.3 4.4-3.100C15.7 2.4 12.6 3.5 12 7.500Z" />
    </>
  ),
  more: (fill) => (
    <>
      <Rect x="3.5" y="3.5" width="7" height="7" rx="1.6" fill={fill} />
      <Rect x="13.5" y="3.5" width="7" height="7" rx="1.6" fill={fill} />
      <Rect x="3.5" y="13.5" width="7" height="7" rx="1.6" fill={fill} />
      <Rect x="13.5" y="13.5" width="7" height="7" rx="1.6" fill={fill} />
    </>
  ),
};

/**
 * The stroke grows with `size`: 1.7 units are about 1.4 points at 19.5 and 2.4 at 34. Passing
 * undefined gives the default.
 */
type Props = { name: FooterIconName; isActive: boolean; size?: number };

/** Outlined while its tab waits, tinted while it shows. */
export function FooterIcon({ name, isActive, size = 19.5 }: Props) {
  const color = isActive ? ACTIVE : colors.textGrayDarker8;
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <G fill="none" stroke={color} strokeWidth={1.7} strokeLinejoin="round" strokeLinecap="round">
        {shapes[name](isActive ? '#F7D9D5' : 'none')}
      </G>
    </Svg>
  );
}
