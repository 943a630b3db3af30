import { logoShapes, SPARK_COLOR } from '@kestrinauth/art/logoShapes';
import { Path } from 'react-native-svg';

/** The flame of the logo, for use inside a picture; 18 wide, 25 high. */
export const ProductMark = ({ color }: { color: string }) => (
  <>
    <Path d={logoShapes.flame} fill={color} />
    <Path d={logoShapes.spark} fill={SPARK_COLOR} />
  </>
);
