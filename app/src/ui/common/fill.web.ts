import { StyleSheet } from 'react-native';

/** Over the whole of its place: a drawing would keep its own size without the last two. */
export const fill = { ...StyleSheet.absoluteFill, width: '100%', height: '100%' } as const;
