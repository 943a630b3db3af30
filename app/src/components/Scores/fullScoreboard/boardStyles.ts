import { StyleSheet } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';

/** What the tables of all three sports have in common. */
export const boardStyles = StyleSheet.create({
  table: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.borderGrayLighter7,
    backgroundColor: colors.bgWhite,
  },
  head: {
    minHeight: 30,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    backgroundColor: colors.bgBlueLighter4,
  },
  row: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderTopWidth: 1,
    borderTopColor: colors.bgGrayLighter7,
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  first: { flex: 1, paddingRight: 6 },
});
