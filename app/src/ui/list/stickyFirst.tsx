import type { ReactElement } from 'react';
import type { ListProps } from './ListProps';
import type { LongListProps } from './LongListProps';

const STICKY: unique symbol = Symbol('sticky');
const isPiece = (row: unknown): row is typeof STICKY => row === STICKY;

type Rows<Item> = Omit<LongListProps<Item>, 'ref' | 'rowHeight' | 'onRest' | 'StickyComponent'>;

/** Phones keep rows at the top, not a piece of the header: the piece becomes the first row. */
export function stickyFirst<Item>(rows: Rows<Item>, piece: ReactElement): ListProps<Item | typeof STICKY> {
  const { data, renderItem, keyExtractor, getItemType, ListEmptyComponent, ListFooterComponent } = rows;
  return {
    ...rows,
    data: [STICKY, ...(data ?? [])],
    renderItem: ({ item, index }) => (isPiece(item) ? piece : renderItem({ item, index: index - 1 })),
    keyExtractor: (item, index) => (isPiece(item) ? 'sticky' : keyExtractor(item, index - 1)),
    getItemType: (item, index) => (isPiece(item) ? 'sticky' : getItemType?.(item, index - 1)),
    stickyHeaderIndices: [0],
    // With that row the list is never empty.
    ListEmptyComponent: undefined,
    ListFooterComponent: (
      <>
        {data?.length ? null : ListEmptyComponent}
        {ListFooterComponent}
      </>
    ),
  };
}
