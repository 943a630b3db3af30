/*
 * Draws one of a fixed set of line icons, looked up by name in a table of SVG paths. Each path is
 * stroked and never filled, so an outline must work as bare lines, and the caller gives the one
 * colour that they all take.
 */
import Svg, { Path } from 'react-native-svg';

/** Outlines on a field of 24 by 24. */
const outlines = {
  phone: 'M8 2.5h8a2 2 0 0 1 2 2v15a2 2 0 0 1-2 2H8a2 2 0 0 1-2-2v-15a2 2 0 0 1 2-2ZM10.5 18.5h3',
  close: 'M6 6l12 12M18 6L6 18',
  error: 'M12 3a9 9 0 1 0 0 18a9 9 0 0 0 0-18ZM12 7.5v5.5M12 16.4v.1',
  lock: 'M6.5 10.5h11a1.5 1.5 0 0 1 1.5 1.5v7a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 5 19v-7a1.5 1.5 0 0 1 1.5-1.5ZM8 10.5V7a4 4 0 0 1 8 0v3.5M12 14.5v2.5',
  eye: 'M2.5 12S6 5.5 12 5.5S21.5 12 21.5 12S18 18.5 12 18.5S2.5 12 2.5 12ZM12 9a3 3 0 1 0 0 6a3 3 0 0 0 0-6Z',
  eyeClosed:
    'M4 4l16 16M9.6 5.8A8.6 8.6 0 0 1 12 5.5c6 0 9.5 6.5 9.5 6.5a16 16 0 0 1-3 3.7M6.2 7.6A15.6 15.6 0 0 0 2.5 12S6 18.5 12 18.5a8.8 8.8 0 0 0 4.3-1.1M9.9 9.9a3 3 0 0 0 4.2 4.2',
  back: 'M20 12H4.5M11 5l-7 7l7 7',
  user: 'M12 4a4 4 0 1 0 0 8a4 4 0 0 0 0-8ZM4.5 20.5a7.5 7.5 0 0 1 15 0',
  mail: 'M4.5 5.5h15A1.5 1.5 0 0 1 21 7v10a1.5 1.5 0 0 1-1.5 1.5h-15A1.5 1.5 0 0 1 3 17V7a1.5 1.5 0 0 1 1.5-1.5ZM3.5 7l8.5 6.5L20.5 7',
  box: 'M6 4h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2Z',
  tickedBox: 'M6 4h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2ZM8 12.2l2.8 2.8L16 9.5',
} as const;

/**
 * Follows the table's keys, so a misspelt name fails to compile and a new outline needs no second
 * entry.
 */
export type IconName = keyof typeof outlines;

type Props = { name: IconName; size?: number; color: string };

export function Icon({ name, size = 22, color }: Props) {
  // The stroke scales with the icon: at the default size of 22 it is 1.9 * 22 / 24, about 1.74
  // wide. Round caps turn the line of length 0.1 in `error` into a dot. Screen readers skip the
  // icon, so whatever holds it needs its own label.
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" aria-hidden>
      <Path
        d={outlines[name]}
        stroke={color}
        strokeWidth={1.9}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
