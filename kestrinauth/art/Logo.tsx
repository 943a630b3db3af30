import Svg, { Defs, G, LinearGradient, Path, Stop, Text } from 'react-native-svg';

type Props = { width: number; height: number };

/** The product's mark and name, for as long as no other logo has been configured. */
export function Logo({ width, height }: Props) {
  return (
    <Svg width={width} height={height} viewBox="0 0 180 43">
      <Defs>
        <LinearGradient id="mark" x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#fdec08" />
          <Stop offset="1" stopColor="#ff9d0a" />
        </LinearGradient>
      </Defs>
      <G>
        <Path d="M4 6L20 2L36 6V21C36 31 29 38 20 41.5C11 38 4 31 4 21Z" fill="url(#mark)" />
        <Path d="M14 10.5V29.5H27V24.5H19.5V10.5Z" fill="#b22302" />
      </G>
      <Text
        x={46}
        y={30}
        fill="#fff"
        fontSize={26}
        fontWeight="800"
        fontFamily="sans-serif"
        letterSpacing={0.5}
      >
        lumbrel
      </Text>
    </Svg>
  );
}
