import { useEffect } from 'react';
import { FlatList, InteractionManager } from 'react-native';
import type { ListProps } from './ListProps';
import { PullDown } from './PullDown';
import { RowBoundary } from './RowBoundary';

/**
 * Further rows are drawn in slices of so many milliseconds. Without a limit they wait for the browser to be
 * idle, which after a touch takes it two seconds.
 */
const SLICE = 8;

export function List<Item>({ ref, getItemType: _getItemType, renderItem, ...props }: ListProps<Item>) {
  const { onRefresh, refreshing, onScroll, ...others } = props;
  useEffect(() => InteractionManager.setDeadline(SLICE), []);
  const list = (onOffset?: (offset: number) => void) => (
    <FlatList
      {...others}
      ref={ref as never}
      renderItem={({ item, index }) => <RowBoundary item={item} index={index} renderItem={renderItem} />}
      onScroll={(event) => {
        onOffset?.(event.nativeEvent.contentOffset.y);
        onScroll?.(event);
      }}
    />
  );
  if (!onRefresh) return list();
  return (
    <PullDown refreshing={refreshing} onRefresh={onRefresh}>
      {list}
    </PullDown>
  );
}
