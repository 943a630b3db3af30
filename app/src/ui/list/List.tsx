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
      // It holds the rows in their place when others come above. Whoever is at the top is to see those.
      maintainVisibleContentPosition={{ autoscrollToTopThreshold: 0 }}
      // It fills rows that have left the view with other items. Their state must not go to those: a button that
      // waits for its answer would wait on a neighbour.
      renderItem={({ item, index }) => (
        <RowBoundary key={keyExtractor(item, index)} item={item} index={index} renderItem={renderItem} />
      )}
    />
  );
}
