import { Path } from 'react-native-svg';

/** The flame of the logo, for use inside a picture; 18 wide, 25 high. */
export const ProductMark = ({ color }: { color: string }) => (
  <>
    <Path
      d="M9.6 3c1.2 4.9 7.4 7.4 7.4 14.3a7.8 7.8 0 0 1-15.6 0c0-4.2 2.8-6.3 3.8-9.4 1.5 1.2 2.2 2.6 2.3 4.2C9.6 9.7 10.2 6.3 9.6 3Z"
      fill={color}
    />
    <Path d="M9.5 14.5c.6 2.3 3.1 3.3 3.1 6a3.4 3.4 0 0 1-6.8 0c0-2.6 2.9-3.6 3.7-6Z" fill="#ffc600" />
  </>
);
