import { FlashList } from '@shopify/flash-list';
import type { ListProps } from './ListProps';
import { RowBoundary } from './RowBoundary';

/** The list of every screen. The browser has a twin with the same properties. */
export function List<Item>({ ref, renderItem, keyExtractor, ...props }: ListProps<Item>) {
  return (
    <FlashList
      {...props}
      ref={ref as never}
      keyExtractor={keyExtractor}
      // The list keeps the rows in place when others come above them. A user at the very top should see the
      // new ones.
      maintainVisibleContentPosition={{ autoscrollToTopThreshold: 0 }}
      // The list reuses rows that have left the view for other items. Their state must not go along: a button
      // that waits for its answer would wait on a neighbour.
      renderItem={({ item, index }) => (
        <RowBoundary key={keyExtractor(item, index)} item={item} index={index} renderItem={renderItem} />
      )}
    />
  );
}
