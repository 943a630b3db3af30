import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { colors } from '@/ui/theme/LegacyTheme';

type TileFrameProps = {
  id: string;
  /** Without an answer to a touch the card stands still. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A white card that as a whole leads somewhere. Nothing is cut off at its edge: tags hang over it. */
export const TileFrame = ({ id, onPress, style, children }: TileFrameProps) => (
  <TouchableOpacity
    {...setTestIdPlatform(id, id)}
    accessible={false}
    disabled={!onPress}
    activeOpacity={0.7}
    onPress={onPress}
    style={[styles.card, style]}
  >
    {children}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: {
    borderRadius: 8,
    boxShadow: '0 1px 3px rgba(16, 32, 56, 0.16)',
    backgroundColor: colors.bgWhite,
  },
});
