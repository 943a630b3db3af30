/*
 * Draws a small medal as a vector image, a ribbon with a starred disc, in the colours that belong
 * to a place.
 */
import Svg, { Circle, Path } from 'react-native-svg';

const METALS = [
  { face: '#ffc83d', rim: '#e09b12' },
  { face: '#d5dbe3', rim: '#9aa5b3' },
  { face: '#e2a06a', rim: '#b26b32' },
] as const;

/** Gold, silver and bronze, counted from 0. */
export function Medal({ place }: { place: number }) {
  // Places 0 to 2 have their own metal; a place outside the list, such as 3, falls back to gold.
  const { face, rim } = METALS[place] ?? METALS[0];
  return (
    <Svg width={20} height={25} viewBox="0 0 20 25">
      <Path d="M3 0h5l3 9-4 3ZM17 0h-5L9 9l4 3Z" fill="#d31f12" />
      <Circle cx={10} cy={16} r={8} fill={face} stroke={rim} strokeWidth={1.6} />
      <Path d="m10 11.4 1.5 3 3.3.4-2.4 2.3.6 3.3-3-1.6-3 1.6.6-3.3-2.4-2.3 3.3-.4Z" fill={rim} />
    </Svg>
  );
}
