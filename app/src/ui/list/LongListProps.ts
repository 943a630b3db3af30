import type { ReactElement } from 'react';
import type { ListProps } from './ListProps';

export type LongListProps<Item> = Pick<
  ListProps<Item>,
  'data' | 'renderItem' | 'keyExtractor' | 'getItemType' | 'contentContainerStyle' | 'style'
> & {
  /** Most rows are this tall, with the gap below them. */
  rowHeight: number;
  ListEmptyComponent: ReactElement;
  refreshing?: boolean;
  /** Without it the list can't be pulled down. */
  onRefresh?: () => void;
};
