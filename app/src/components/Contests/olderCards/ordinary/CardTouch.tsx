import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';

export type CardTouchProps = {
  id: string;
  /** Without an answer to a touch the card stands still. */
  onPress?: () => void;
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A card that as a whole leads somewhere. A disabled touchable would count as disabled with all that is on it. */
export function CardTouch({ id, onPress, activeOpacity = 0.7, style, children }: CardTouchProps) {
  const marks = { ...setTestIdPlatform(id, id), accessible: false, style };
  if (!onPress) return <View {...marks}>{children}</View>;
  return (
    <TouchableOpacity {...marks} activeOpacity={activeOpacity} onPress={onPress}>
      {children}
    </TouchableOpacity>
  );
}
