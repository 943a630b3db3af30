import { StyleSheet } from 'react-native';

/** Covers the whole parent. Without width and height a drawing would keep its own size. */
export const fill = { ...StyleSheet.absoluteFill, width: '100%', height: '100%' } as const;
