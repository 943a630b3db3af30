/*
 * Lays out the strip above a team: the caller's content takes the free width, optional extra
 * buttons follow, and a close button ends the row. Each press goes straight to a callback from the
 * caller, so nothing here keeps state. The icon button is exported too, which gives an extra
 * button the same size and press area as the closing one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { colors } from '@/ui/theme/LegacyTheme';

type HeaderIconProps = { testID: string; label: string; icon: IconName; onPress: () => void };

/**
 * The icon carries no text, so `label` is what a screen reader has to go by.
 */
export function HeaderIcon({ testID, label, icon, onPress }: HeaderIconProps) {
  return (
    <TouchableOpacity
      {...setTestIdPlatform(testID)}
      aria-label={label}
      role="button"
      hitSlop={6}
      onPress={onPress}
      style={styles.icon}
    >
      <Icon name={icon} size={20} color={colors.textWhite} />
    </TouchableOpacity>
  );
}

type HeaderBarProps = { children: ReactNode; buttons?: ReactNode; close: () => void };

/** Over a team on its field: what it is, and the way out. */
export function HeaderBar({ children, buttons, close }: HeaderBarProps) {
  return (
    <View style={styles.bar}>
      <View style={styles.content}>{children}</View>
      {buttons}
      <HeaderIcon testID="close" label="Close" icon="close" onPress={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 46,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 14,
    paddingRight: 6,
    backgroundColor: colors.backgroungGrayLighter9,
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 36, height: 40, alignItems: 'center', justifyContent: 'center' },
});
