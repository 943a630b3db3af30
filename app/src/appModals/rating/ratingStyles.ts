import { StyleSheet } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';

/** These cards look like the system's own. */
export const ratingStyles = StyleSheet.create({
  card: {
    width: windowSize.width * 0.75,
    alignItems: 'center',
    padding: 20,
    gap: 12,
    borderRadius: 12,
    backgroundColor: colors.bgWhite,
  },
  title: {
    fontFamily: 'Arial',
    fontSize: 18,
    fontWeight: 'bold',
    textAlign: 'center',
    color: colors.textGrayDarker9,
  },
  text: {
    fontFamily: 'Arial',
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: colors.textGrayDarker5,
  },
});
