import type { ReactNode } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

const signs = {
  addcash: (
    <>
      <Rect x="3" y="6.5" width="18" height="13" rx="2.5" />
      <Path d="M3 10.5h18M12 12.8v4.4M9.8 15h4.4M6.5 6.5 15 3.5l1.2 3" />
    </>
  ),
  invite: (
    <>
      <Circle cx="9.5" cy="8" r="3.6" />
      <Path d="M3 20c.4-4 2.8-6 6.5-6s6.1 2 6.5 6M18.5 7v6M15.5 10h6" />
    </>
  ),
  switch: <Path d="M4 8.5h15M15.5 5l3.5 3.5L15.5 12M20 15.5H5M8.5 12 5 15.5 8.5 19" />,
  more: (
    <>
      <Circle cx="12" cy="5" r="1.3" />
      <Circle cx="12" cy="12" r="1.3" />
      <Circle cx="12" cy="19" r="1.3" />
    </>
  ),
} satisfies Record<string, ReactNode>;

export type SignName = keyof typeof signs;

/** The signs on the bar. */
export const Sign = ({ name, size }: { name: SignName; size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <G fill="none" stroke="#b8200f" strokeWidth={1.7} strokeLinecap="round" strokeLinejoin="round">
      {signs[name]}
    </G>
  </Svg>
);
