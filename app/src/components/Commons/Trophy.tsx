/*
 * Draws a trophy as vector shapes in gold or grey.
 */
import Svg, { Path } from 'react-native-svg';

type TrophyProps = {
  width?: number;
  /** Not won yet. */
  isGrey?: boolean;
};

/**
 * Both palettes need the same three keys, as the drawing takes its colours by these names.
 */
const GOLD = { cup: '#ffc600', shade: '#e0a800', foot: '#a3650d' };
const GREY = { cup: '#cccccc', shade: '#adadad', foot: '#8e8e8e' };

/**
 * The height follows from the width in the drawing's proportion of 34 to 40: a width of 38 gives
 * about 44.7. Later shapes paint over earlier ones, so the star has to come after the cup.
 */
export function Trophy({ width = 34, isGrey = false }: TrophyProps) {
  const { cup, shade, foot } = isGrey ? GREY : GOLD;
  return (
    <Svg width={width} height={(width * 40) / 34} viewBox="0 0 34 40">
      <Path
        d="M8 6H3c0 8 2 12 7 13M26 6h5c0 8-2 12-7 13"
        fill="none"
        stroke={shade}
        strokeWidth={2.4}
        strokeLinecap="round"
      />
      <Path d="M7 2h20c0 13-2 21-10 21S7 15 7 2Z" fill={cup} />
      <Path d="M17 2h10c0 13-2 21-10 21Z" fill={shade} opacity={0.55} />
      <Path d="M15.2 22h3.6l1 7h-5.6Z" fill={shade} />
      <Path d="M10 29h14v4H10Z" fill={cup} />
      <Path d="M7.5 33h19v5h-19Z" fill={foot} />
      <Path
        d="m17 7 1.5 3.1 3.4.5-2.5 2.4.6 3.4-3-1.6-3 1.6.6-3.4-2.5-2.4 3.4-.5Z"
        fill="#ffffff"
        opacity={0.9}
      />
    </Svg>
  );
}
