/*
 * Draws one of five small signs as an SVG path, picked by name from a table.
 */
import Svg, { Path } from 'react-native-svg';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * The paths are drawn for the 10 by 10 viewBox below, so a new one must fit that square; size
 * scales it.
 */
const marks = {
  up: { d: 'M5 1 9 8H1Z', fill: colors.fontLeaderboardGreen },
  down: { d: 'M5 9 1 2h8Z', fill: colors.fontLeaderboardRed },
  level: { d: 'M1 3h8v1.6H1ZM1 6h8v1.6H1Z', fill: colors.textGrayLighter2 },
  trophy: { d: 'M1.5 0h7v3.4a3.5 3.5 0 0 1-7 0ZM4.3 7h1.4v1.6H7V10H3V8.6h1.3Z', fill: colors.bgYellow },
  badge: {
    d: 'M5 0a3.6 3.6 0 1 1 0 7.2A3.6 3.6 0 0 1 5 0ZM2.6 7.4 5 8.4l2.4-1V10L5 9l-2.4 1Z',
    fill: colors.textYellowDarker4,
  },
};

/**
 * Taken from the table's keys, so a new entry there extends the type.
 */
export type Mark = keyof typeof marks;

/** Beside a rank: where it moves, or that it has won. */
export const RankMark = ({ mark, size = 12 }: { mark: Mark; size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 10 10">
    <Path {...marks[mark]} />
  </Svg>
);
