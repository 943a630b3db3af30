import Svg, { Path, Rect } from 'react-native-svg';

/** The rummy app's sign: a spade on its green. */
export const RummyMark = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 40 40">
    <Rect width={40} height={40} rx={10} fill="#128a49" />
    <Path
      d="M20 7c5 7 11 9 11 15a5.5 5.5 0 0 1-9.2 4l1.7 7h-7l1.7-7A5.5 5.5 0 0 1 9 22c0-6 6-8 11-15Z"
      fill="#ffffff"
    />
  </Svg>
);
