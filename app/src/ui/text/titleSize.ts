import { StyleSheet } from 'react-native';
import { typography } from '@/ui/theme/DesignTokens';

const { fontSize } = typography;

export const titleSize = StyleSheet.create({
  title10: { fontSize: fontSize.fs10 },
  title11: { fontSize: fontSize.fs11 },
  title12: { fontSize: fontSize.fs12 },
  title14: { fontSize: fontSize.fs14 },
  title16: { fontSize: fontSize.fs16 },
  title18: { fontSize: fontSize.fs18 },
  title20: { fontSize: fontSize.fs20 },
  title24: { fontSize: fontSize.fs24 },
  title30: { fontSize: fontSize.fs30 },
});

export const textStrikeThrough = StyleSheet.create({
  strikeThrough: { textDecorationLine: 'line-through', textDecorationStyle: 'solid' },
});
