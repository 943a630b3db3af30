import type { ViewStyle } from 'react-native';

export const ground = {
  backgroundColor: 'rgba(255, 255, 255, 0.25)',
  backdropFilter: 'blur(5px)',
} as ViewStyle;
