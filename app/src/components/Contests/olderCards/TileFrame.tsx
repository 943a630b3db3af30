import { StyleSheet } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';
import { CardTouch, type CardTouchProps } from './ordinary/CardTouch';

/** A white card. Nothing is cut off at its edge: tags hang over it. */
export const TileFrame = ({ style, ...card }: CardTouchProps) => (
  <CardTouch {...card} style={[styles.card, style]} />
);

const styles = StyleSheet.create({
  card: {
    borderRadius: 8,
    boxShadow: '0 1px 3px rgba(16, 32, 56, 0.16)',
    backgroundColor: colors.bgWhite,
  },
});
