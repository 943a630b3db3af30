import { FlashList } from '@shopify/flash-list';
import { Fragment } from 'react';
import type { ListProps } from './ListProps';

/** The list of every screen. The browser has a twin with the same properties. */
export function List<Item>({ ref, renderItem, keyExtractor, ...props }: ListProps<Item>) {
  return (
    <FlashList
      {...props}
      ref={ref as never}
      keyExtractor={keyExtractor}
      // It fills rows that have left the view with other items. Their state must not go to those: a button that
      // waits for its answer would wait on a neighbour.
      renderItem={({ item, index }) => (
        <Fragment key={keyExtractor(item, index)}>{renderItem({ item, index })}</Fragment>
      )}
    />
  );
}
