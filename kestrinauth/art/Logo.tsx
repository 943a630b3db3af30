import Svg, { Circle, Path, Text } from 'react-native-svg';

type Props = { width: number; height: number };

/** The product's mark and name, for as long as no other logo has been configured. */
export function Logo({ width, height }: Props) {
  return (
    <Svg width={width} height={height} viewBox="0 0 168 44">
      <Path d="M20 1L37 6.5V20C37 31 30 37.5 20 41.5C10 37.5 3 31 3 20V6.5Z" fill="#fff" />
      <Path d="M20 1L37 6.5V20C37 31 30 37.5 20 41.5Z" fill="#ffe1dc" />
      <Path d="M14 10.5V29.5H27" fill="none" stroke="#d8190d" strokeWidth={4.8} />
      <Circle cx={25} cy={15.5} r={3.8} fill="#f7b500" />
      <Text
        x={47}
        y={31}
        fill="#fff"
        fontSize={27}
        fontWeight="800"
        fontFamily="sans-serif"
        letterSpacing={-0.8}
      >
        Lumbrel
      </Text>
    </Svg>
  );
}
