import { useEffect } from 'react';
import { ActivityIndicator, FlatList, InteractionManager, StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';
import type { ListProps } from './ListProps';
import { usePullDown } from './usePullDown';

/**
 * Further rows are drawn in slices of so many milliseconds. Without a limit they wait for the browser to be
 * idle, which after a touch takes it two seconds.
 */
const SLICE = 8;

export function List<Item>({ ref, getItemType: _getItemType, ...props }: ListProps<Item>) {
  const { firstRows, onRefresh, refreshing, onScroll, style, ...others } = props;
  const { pulled, offset, responder } = usePullDown(onRefresh);
  useEffect(() => InteractionManager.setDeadline(SLICE), []);
  const list = (
    <FlatList
      {...others}
      ref={ref as never}
      initialNumToRender={firstRows}
      onScroll={(event) => {
        offset.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
      style={style}
    />
  );
  if (!onRefresh) return list;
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
      {list}
    </View>
  );
}

const ROOM = 40;

const styles = StyleSheet.create({
  area: { flex: 1 },
  indicator: { justifyContent: 'center', overflow: 'hidden' },
});
