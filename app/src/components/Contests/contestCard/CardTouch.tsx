import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';

export type CardTouchProps = {
  id: string;
  /** Without an answer to a touch the card stands still. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A card that as a whole leads somewhere. A disabled touchable would count as disabled with all that is on it. */
export function CardTouch({ id, onPress, style, children }: CardTouchProps) {
  const marks = { ...setTestIdPlatform(id, id), accessible: false, style };
  if (!onPress) return <View {...marks}>{children}</View>;
  return (
    <TouchableOpacity {...marks} activeOpacity={0.7} onPress={onPress}>
      {children}
    </TouchableOpacity>
  );
}
