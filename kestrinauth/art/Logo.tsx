import Svg, { Path } from 'react-native-svg';
import { logoShapes, SPARK_COLOR } from './logoShapes';

type Props = { width: number; height: number; color?: string };

/** The product's mark and name, for as long as no other logo has been configured. */
export function Logo({ width, height, color = '#ffffff' }: Props) {
  return (
    <Svg width={width} height={height} viewBox="0 0 122 30" style={{ position: 'relative' }}>
      <Path d={logoShapes.flame} fill={color} />
      <Path d={logoShapes.spark} fill={SPARK_COLOR} />
      <Path transform="translate(20.5 23.5) scale(0.99)" d={logoShapes.lettering} fill={color} />
    </Svg>
  );
}
