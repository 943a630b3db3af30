import { StyleSheet } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';

/** What the sections of the bonus cash pages have in common. */
export const commonStyles = StyleSheet.create({
  section: { paddingHorizontal: 16, paddingVertical: 18, backgroundColor: colors.bgWhite, marginBottom: 8 },
  titleArea: { marginBottom: 12 },
  buttonArea: { alignItems: 'flex-end', marginTop: 14 },
  coinIcon: { width: 14, height: 14 },
  coinIconLarge: { width: 18, height: 18 },
  positionLabel: { height: 18, marginBottom: 4 },
});
