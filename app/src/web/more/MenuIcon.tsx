/*
 * Draws the line icons of the menu as SVG. A table maps each name to its shapes, the name type is
 * derived from the table's keys, and the component looks the shapes up and wraps them in a group
 * that supplies stroke, width and rounding. Callers thus choose only a name, a size and a colour.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * Coordinates are in the 24 by 24 units of the viewBox set in the component, not in screen points.
 * The shapes carry no fill or stroke of their own, because they inherit both from the surrounding
 * group; one that set its own colour would ignore the color prop. The elements are created once,
 * when the module loads, and reused by every icon of that name.
 */
const shapes = {
  account: (
    <>
      <Circle cx="12" cy="8" r="4" />
      <Path d="M4 20.5c.6-4.3 3.7-6.5 8-6.5s7.4 2.2 8 6.5Z" />
    </>
  ),
  friends: (
    <>
      <Circle cx="9" cy="8" r="3.6" />
      <Path d="M2.5 19.5c.4-4 3-6 6.5-6s6.1 2 6.500 6ZM15.500 4.700a3.600 3.600 0 0 1 0 6.600M18 13.800c2 .8 3.200 2.700 3.500 5.700" />
    </>
  ),
  ticket: (
    <>
      <Path d="M3 6.5h18v3.2a2.4 2.4 0 0 0 0 4.6v3.2H3v-3.2a2.4 2.4 0 0 0 0-4.6Z" />
      <Path d="M14.5 9.5v1M14.5 13.5v1" />
    </>
  ),
  gift: (
    <Path d="M4 11h16v9.5H4ZM2.8 7.5h18.4V11H2.8ZM12 7.5v13M12 7.5C9 7.5 7 6.2 7.6 4.4c.8-2 3.9-.9 4.4 3.1Zm0 0c3 0 5-1.3 4.4-3.1-.8-2-3.9-.9-4.4 3.1Z" />
  ),
  limits: <Path d="M4 17a8 8 0 1 1 16 0M12 17l4-5.5M4 20.5h16" />,
  coins: (
    <>
      <Circle cx="12" cy="12" r="9" />
      <Path d="M9.5 16.5v-9h3.2a2.2 2.2 0 0 1 0 4.4H9.5m3.5 0a2.3 2.3 0 0 1 0 4.6H9.5" />
    </>
  ),
  bank: <Path d="M3.5 9 12 4l8.5 5ZM5.5 9v8M10 9v8M14 9v8M18.5 9v8M3.5 20.5h17M4.5 17h15" />,
  points: (
    <>
      <Rect x="4" y="3.5" width="16" height="17" rx="2.5" />
      <Path d="m8 8.5 1.2 1.2L11.5 7.4M8 14.7l1.2 1.2 2.3-2.3M14.5 9H17M14.5 15H17" />
    </>
  ),
  video: (
    <>
      <Rect x="3" y="5" width="18" height="14" rx="2.5" />
      <Path d="m10.2 9 5 3-5 3Z" />
    </>
  ),
  help: (
    <>
      <Path d="M5 12.5V12a7 7 0 0 1 14 0v.5" />
      <Rect x="3" y="12.5" width="4" height="6" rx="1.6" />
      <Rect x="17" y="12.5" width="4" height="6" rx="1.6" />
      <Path d="M19 18.5c0 1.7-1.8 2.5-5 2.5" />
    </>
  ),
  question: (
    <>
      <Circle cx="12" cy="12" r="9" />
      <Path d="M9.5 9.6a2.5 2.5 0 1 1 3.7 2.2c-.8.5-1.2 1-1.2 1.9M12 16.7v.1" />
    </>
  ),
  book: (
    <Path d="M12 6.5C10 5 7 4.5 3.5 4.7v13.6c3.5-.2 6.5.3 8.5 1.8 2-1.5 5-2 8.5-1.8V4.7C17 4.5 14 5 12 6.5Zm0 0v13.6" />
  ),
  mail: (
    <>
      <Rect x="3" y="5" width="18" height="14" rx="2.5" />
      <Path d="m3.8 7.5 8.2 6 8.2-6" />
    </>
  ),
  legal: (
    <Path d="M12 4v16.5M8 20.5h8M5 6.5h14M5 6.5l-2.7 7a2.8 2.8 0 0 0 5.4 0Zm14 0-2.7 7a2.8 2.8 0 0 0 5.4 0Z" />
  ),
  terms: (
    <>
      <Path d="M6 3.5h8.5L19 8v12.5H6a1 1 0 0 1-1-1v-15a1 1 0 0 1 1-1Z" />
      <Path d="M14.2 3.8V8.3h4.5M8.5 12.5h7M8.5 16h5" />
    </>
  ),
  leaderboard: <Path d="M3.5 20.5v-7H9v7ZM9 20.5v-16h6v16ZM15 20.5v-10h5.5v10Z" />,
  update: (
    <Path d="M19.8 10A8 8 0 0 0 5.5 7.3L4 9M4 4.5V9h4.5M4.2 14a8 8 0 0 0 14.3 2.7L20 15M20 19.5V15h-4.5" />
  ),
  logout: (
    <Path d="M14 4H6.5A1.5 1.5 0 0 0 5 5.5v13A1.5 1.5 0 0 0 6.5 20H14M10 12h10.5M17 8.3l3.7 3.7-3.7 3.7" />
  ),
  open: <Path d="m9 5.5 6.5 6.5L9 18.5" />,
  expand: (
    <>
      <Rect x="4" y="4" width="16" height="16" rx="2.5" />
      <Path d="M8.5 12h7M12 8.5v7" />
    </>
  ),
  collapse: (
    <>
      <Rect x="4" y="4" width="16" height="16" rx="2.5" />
      <Path d="M8.5 12h7" />
    </>
  ),
} satisfies Record<string, ReactNode>;

/**
 * Adding or removing a shape changes this union by itself. It stays a union of exact names because
 * the table uses "satisfies", which checks the values without widening the keys to string.
 */
export type MenuIconName = keyof typeof shapes;

type Props = { name: MenuIconName; size?: number; color?: string };

/**
 * Size scales the lines along with the shape: at the default 22 a stroke of 1.6 units comes out
 * about 1.47 wide (1.6 × 22 / 24), and at 18 it is 1.2.
 */
export function MenuIcon({ name, size = 22, color = colors.textGrayDarker6 }: Props) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <G fill="none" stroke={color} strokeWidth={1.6} strokeLinejoin="round" strokeLinecap="round">
        {shapes[name]}
      </G>
    </Svg>
  );
}
