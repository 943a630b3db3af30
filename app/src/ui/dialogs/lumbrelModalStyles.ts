import { StyleSheet } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';

/** What the older dialogs share inside their card. */
export const lumbrelModalStyles = StyleSheet.create({
  header: { backgroundColor: colors.bgGrayLighter5, paddingVertical: 12, paddingHorizontal: 36 },
  title: { color: colors.fontModalQT, fontSize: 15, fontWeight: 'bold', textAlign: 'center' },
  scroll: { flexGrow: 0, flexShrink: 1 },
  body: { paddingVertical: 22, paddingHorizontal: 16 },
  footer: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    alignItems: 'center',
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: colors.borderGrayLighter8,
  },
  cell: { width: '45%', flexShrink: 1, marginHorizontal: 10 },
  button: {
    minHeight: 40,
    padding: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
  },
  filledText: { color: colors.textWhite, fontSize: 14, fontWeight: 'bold', textAlign: 'center' },
  plainText: { color: colors.textBlue, fontSize: 14, fontWeight: 'bold', textAlign: 'center' },
});
