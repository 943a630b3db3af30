import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';
import { usePullDown } from './usePullDown';

type PullDownProps = {
  refreshing?: boolean;
  onRefresh?: () => void;
  /** The list; it reports how far it has been scrolled. */
  children: (onOffset: (offset: number) => void) => ReactNode;
};

/** The browser's lists refresh themselves as those of a phone do, when they are pulled down at the top. */
export function PullDown({ refreshing, onRefresh, children }: PullDownProps) {
  const { pulled, offset, responder } = usePullDown(onRefresh);
  const room = refreshing ? ROOM : pulled;
  return (
    <View {...responder} style={styles.area}>
      <View style={[styles.indicator, { height: room }]}>
        {room ? (
          <ActivityIndicator
            animating={refreshing}
            hidesWhenStopped={false}
            color={colors.ActivityIndicatorcolor}
          />
        ) : null}
      </View>
      {children((reached) => {
        offset.current = reached;
      })}
    </View>
  );
}

const ROOM = 40;

const styles = StyleSheet.create({
  area: { flex: 1 },
  indicator: { justifyContent: 'center', overflow: 'hidden' },
});
