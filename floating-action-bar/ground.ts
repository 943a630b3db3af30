import type { ViewStyle } from 'react-native';

/** A phone has no blur of its own over what lies behind; the browser's twin has. */
export const ground: ViewStyle = { backgroundColor: 'rgba(20, 20, 34, 0.72)' };
