/*
 * Builds small shared style rules once, when the module loads, with the shadow picked for the
 * platform at that moment.
 */
import { StyleSheet } from 'react-native';
import { isIOS } from '@/core/platformName';
import { colors } from './colors';

/**
 * The plain shadow properties draw on iOS, whereas Android makes its shadow from `elevation`, so
 * each branch holds only its own.
 */
const boxShadow = isIOS()
  ? { shadowColor: colors.borderBlack, shadowOffset: { width: 0, height: 0 }, shadowOpacity: 0.3 }
  : { elevation: 10 };

export const Utilities = StyleSheet.create({
  alignItemsCenter: { alignItems: 'center' },
  alignItemsEnd: { alignItems: 'flex-end' },
  alignItemsStart: { alignItems: 'flex-start' },
  boxShadow,
  flex: { flex: 1 },
  flexDirectionColumn: { flexDirection: 'column' },
  flexDirectionRow: { flexDirection: 'row' },
  fontWeightBold: { fontWeight: 'bold' },
  justifyContentBetween: { justifyContent: 'space-between' },
  justifyContentCenter: { justifyContent: 'center' },
  justifyContentEnd: { justifyContent: 'flex-end' },
  mb1: { marginBottom: 20 },
  mt1: { marginTop: 10 },
  ph: { paddingHorizontal: 20 },
});
