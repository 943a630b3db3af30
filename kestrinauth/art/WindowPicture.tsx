import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Svg from 'react-native-svg';

/** A picture on a field of 390 by 844 that fills the window, whatever its shape. */
export const WindowPicture = ({ children }: { children: ReactNode }) => (
  <Svg
    style={StyleSheet.absoluteFill}
    width="100%"
    height="100%"
    viewBox="0 0 390 844"
    preserveAspectRatio="xMidYMid slice"
    aria-hidden
  >
    {children}
  </Svg>
);
