/*
 * Draws the vector art of the invitation: a scene, a WhatsApp mark and a small family of line
 * icons that share one component. A line icon is picked by name from a table of path strings. The
 * type of the names comes from the keys of that table, so a new entry is usable at once and an
 * unknown name fails to compile.
 */
import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

/** Friends around a contest, and a letter on its way. */
export const InvitePicture = () => (
  <Svg width={220} height={132} viewBox="0 0 220 132">
    <Ellipse cx={110} cy={122} rx={96} ry={8} fill="#dfe6ee" />
    <Circle cx={110} cy={60} r={54} fill="#e6f1fa" />
    <G fill="#024680">
      <Circle cx={52} cy={66} r={13} />
      <Path d="M28 120c0-22 9-35 24-35s24 13 24 35Z" />
    </G>
    <G fill="#d31f12">
      <Circle cx={168} cy={66} r={13} />
      <Path d="M144 120c0-22 9-35 24-35s24 13 24 35Z" />
    </G>
    <Rect x={76} y={44} width={68} height={48} rx={6} fill="#ffffff" stroke="#9db9d0" strokeWidth={2} />
    <Path d="m78 47 32 26 32-26" fill="none" stroke="#9db9d0" strokeWidth={2.4} />
    <Circle cx={110} cy={72} r={13} fill="#ffc83d" />
    <Path d="M104 66h12c0 7-2 11-6 11s-6-4-6-11ZM108 77h4v3h-4Z" fill="#8a5a00" />
    <Path
      d="M66 32c10-16 30-24 48-20M154 32c-4-7-10-12-16-15"
      fill="none"
      stroke="#9db9d0"
      strokeWidth={2}
      strokeDasharray="4 5"
    />
    <Path d="m122 8 9 5-8 6Z" fill="#9db9d0" />
  </Svg>
);

/**
 * Both paths are white on a transparent ground, so the mark shows only on a coloured surface, such
 * as the green button in InviteWays.
 */
export const WhatsAppIcon = () => (
  <Svg width={24} height={24} viewBox="0 0 24 24">
    <Path
      d="M12 3a9 9 0 0 0-7.7 13.6L3 21l4.5-1.2A9 9 0 1 0 12 3Z"
      fill="none"
      stroke="#ffffff"
      strokeWidth={1.9}
      strokeLinejoin="round"
    />
    <Path
      d="M8.6 7.6c-1.3 1-1 3.200 1.200 5.500s4.700 3.200 5.900 2l.3-1.300-2.300-1.200-1 1c-1.200-.4-2.100-1.300-2.600-2.500l.9-1-1.100-2.400Z"
      fill="#ffffff"
    />
  </Svg>
);

const paths = {
  sms: 'M4 5h16v11H10l-4.500 4v-4H4ZM8 9h8M8 12h5',
  code: 'M10 14a4 4 0 0 0 5.700 0l3-3a4 4 0 0 0-5.700-5.700l-1.300 1.300M14 10a4 4 0 0 0-5.700 0l-3 3a4 4 0 0 0 5.700 5.700l1.300-1.300',
  more: 'M6 12h.01M12 12h.01M18 12h.01',
} as const;

export type InviteIconName = keyof typeof paths;

/**
 * The paths are stroked and not filled. The dots of `more` are segments only 0.01 long: the round
 * caps and the width of 3.2 turn each into a dot about 3.2 across, which at 1.8 would look faint.
 */
export const InviteIcon = ({ name }: { name: InviteIconName }) => (
  <Svg width={24} height={24} viewBox="0 0 24 24">
    <Path
      d={paths[name]}
      fill="none"
      stroke="#024680"
      strokeWidth={name === 'more' ? 3.2 : 1.8}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
