import { type ReactNode, useRef } from 'react';
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import type { Anchor } from '@/core/store/slices/headerTooltip';
import { Picture } from '@/ui/common/Picture';
import { widthToDp } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';

type HeaderIconProps = Omit<TouchableOpacityProps, 'style' | 'children'> & {
  /** The address of a picture. */
  icon?: string;
  /** Drawn where there is no picture. */
  children?: ReactNode;
  /** Gets the view, so that a tooltip can point at it. */
  setRef?: (view: Anchor) => void;
  notificationDot?: boolean;
};

export function HeaderIcon({ icon, children, setRef, notificationDot, ...others }: HeaderIconProps) {
  const view = useRef<View>(null);
  return (
    <TouchableOpacity
      role="button"
      hitSlop={8}
      activeOpacity={0.7}
      {...others}
      ref={view}
      onLayout={() => view.current && setRef?.(view.current)}
      style={styles.icon}
    >
      {icon ? <Picture uri={icon} contentFit="contain" style={styles.picture} /> : children}
      {notificationDot ? <View style={styles.dot} /> : null}
    </TouchableOpacity>
  );
}

const dot = widthToDp(2.22);
/** On most phones the icons move together, or they would leave no room for the title. */
const gap = windowSize.width < 400 ? 8 : 16;

const styles = StyleSheet.create({
  icon: { width: 28, height: 28, marginRight: gap, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 28, height: 28 },
  dot: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: dot,
    height: dot,
    borderRadius: dot / 2,
    backgroundColor: colors.bgYellow,
  },
});
