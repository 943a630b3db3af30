/*
 * Draws the scratch card as vector shapes, scaled from the one width it is given. Later shapes lie
 * over earlier ones: card, coin, then the grey foil that still covers the right side.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/** A card half scratched open, with a coin beneath. */
export function ScratchCardPicture({ width }: { width: number }) {
  // The height follows the 62 by 44 drawing: a width of 31 gives 22. The card is tilted by 8
  // degrees as a group, while the sparkle stays upright outside it.
  return (
    <Svg width={width} height={(width * 44) / 62} viewBox="0 0 62 44">
      <G transform="rotate(-8 31 22)">
        <Rect x={8} y={7} width={46} height={31} rx={4} fill="#c42114" />
        <Rect x={11} y={10} width={40} height={25} rx={2.5} fill="#fff7dd" />
        <Circle cx={27} cy={22.5} r={8.5} fill="#ffc600" stroke="#c98a04" strokeWidth={1.4} />
        <Path
          d="M23.5 18.5h7m-7 3h7m-6.5-3c5.5 0 5.5 6 0 6l4.5 4"
          stroke="#8a5a12"
          strokeWidth={1.5}
          fill="none"
          strokeLinecap="round"
        />
        <Path d="M51 10v25H33l4-3-2.5-3.5 4.5-3-3-4 5-2.5-2.5-4L43 12l-1-2Z" fill="#aab3bf" />
        <Path d="m44 17 5-4m-6 11 6-5m-7 12 7-6" stroke="#c9d0d9" strokeWidth={1.6} strokeLinecap="round" />
      </G>
      <Path d="m56 4 1.2 3 3 1.2-3 1.2L56 12.5l-1.2-3.1-3-1.2 3-1.2Z" fill="#ffffff" />
    </Svg>
  );
}
