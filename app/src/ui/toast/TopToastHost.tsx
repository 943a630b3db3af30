/*
 * Draws the current toast near the top of its window and lets it slide and fade in. Each mounted
 * host registers a layer with the toast store, which hands the toast only to the layer that came
 * last; the other hosts draw nothing. The store also keeps the time, so nothing here closes a
 * toast or calls its `onClose`.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { motion } from '@/ui/common/motion';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { colors } from '@/ui/theme/LegacyTheme';
import { type TopToast, toastLayer } from './topToasts';

const glyphs = { warning: 'warning', alert: 'alert-circle', check: 'checkmark-circle' } as const;

function Toast({ text, icon, iconColor = colors.toastRed, backgroundColor = colors.toastBg }: TopToast) {
  // Made once for the life of the toast: a new value at each render would start again from 0.
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(shown, {
      toValue: 1,
      duration: 180,
      ...motion,
    }).start();
  }, [shown]);
  // One value drives both movements: at 0.5 the toast is half opaque and 12 above its final place.
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [-24, 0] });

  return (
    <Animated.View
      role="alert"
      style={[styles.toast, { backgroundColor, opacity: shown, transform: [{ translateY }] }]}
    >
      {icon ? <Icon name={glyphs[icon]} size={20} color={iconColor} style={styles.icon} /> : null}
      <Text {...setTestIdPlatform('top-toast', text)} style={styles.text}>
        {text}
      </Text>
    </Animated.View>
  );
}

/** Mounted over everything else that a window draws. */
export function TopToastHost() {
  // Passed uncalled, so that React calls it for the first render and keeps the layer; a new layer
  // each time would mean a new `subscribe`, and so a new subscription at every render.
  const [layer] = useState(toastLayer);
  // React compares what `current` returns by identity. That works because the store makes one
  // object for each toast and returns that same one until the toast goes.
  const toast = useSyncExternalStore(layer.subscribe, layer.current, layer.current);
  // The id as key mounts a new `Toast` for each one shown, so the entrance plays again even when
  // the text is the same.
  return toast ? (
    <View style={styles.layer}>
      <Toast key={toast.id} {...toast} />
    </View>
  ) : null;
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
