import Ionicons from '@expo/vector-icons/Ionicons';
import { useSyncExternalStore } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { colors } from '@/ui/theme/LegacyTheme';
import { topToasts } from './topToasts';

const glyphs = { warning: 'warning', alert: 'alert-circle', check: 'checkmark-circle' } as const;

/** Mounted once, over everything else that the client draws. */
export function TopToastHost() {
  const toast = useSyncExternalStore(topToasts.subscribe, topToasts.current, topToasts.current);
  if (!toast) return null;
  const { id, text, icon, iconColor, backgroundColor = colors.toastBg } = toast;
  return (
    <View style={styles.layer}>
      <Animated.View
        key={id}
        entering={FadeInUp.duration(180)}
        exiting={FadeOutUp.duration(140)}
        role="alert"
        style={[styles.toast, { backgroundColor }]}
      >
        {icon ? (
          <Ionicons name={glyphs[icon]} size={20} color={iconColor ?? colors.toastRed} style={styles.icon} />
        ) : null}
        <Text {...setTestIdPlatform('top-toast', text)} style={styles.text}>
          {text}
        </Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 117, left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  toast: {
    width: '94%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 8,
    elevation: 8,
    shadowColor: colors.shadowBlack,
    shadowOffset: { width: 0, height: 3 },
    shadowOpacity: 0.25,
    shadowRadius: 6,
  },
  icon: { marginRight: 10 },
  text: { flex: 1, color: colors.textWhite, fontSize: 12, lineHeight: 17 },
});
