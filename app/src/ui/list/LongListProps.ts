import type { ReactElement, Ref } from 'react';
import type { ListProps } from './ListProps';

export type LongListHandle = {
  /**
   * Brings a row to the top of the view; with `viewPosition` 0.5 to its middle, with 1 to its foot. However far
   * away the row is, it stands there when the list arrives.
   */
  scrollToIndex(to: { index: number; animated?: boolean; viewPosition?: number }): void;
  /** In points from the start of the list, its header included. */
  scrollToOffset(to: { offset: number; animated?: boolean }): void;
};

/** What the view shows of a list, in points; `offset` counts from the list's start, its header included. */
export type ListPlace = { offset: number; height: number };

/**
 * A list of thousands of rows that change while the user scrolls. It draws the rows in view and a few screens
 * around them. Give it ids rather than records, and let each row read its own record from the store: then a push
 * redraws the rows that it changes, and the list only when rows come, go or move.
 */
export type LongListProps<Item> = {
  ref?: Ref<LongListHandle>;
  data: readonly Item[] | null | undefined;
  /** Called again for a row when its item changes, and for all drawn rows when this function does. */
  renderItem: ListProps<Item>['renderItem'];
  /**
   * Names the item, not its place. Under its key a row keeps its state while others move around it, and never
   * passes it on. What must outlast a long way through the list belongs into the store: rows far out of sight
   * go away.
   */
  keyExtractor: ListProps<Item>['keyExtractor'];
  /** The kind of a row, where kinds differ in height. */
  getItemType?: ListProps<Item>['getItemType'];
  /** Most rows are this tall, with the gap below them. Others may be taller or lower, and change. */
  rowHeight: number;
  /** Scroll with the rows, above and below them. */
  ListHeaderComponent?: ReactElement | null;
  ListFooterComponent?: ReactElement | null;
  /** Between the header and the rows. It stays at the top once it has come there, and the rows go on under it. */
  StickyComponent?: ReactElement | null;
  /** Stands in the rows' place when there are none. */
  ListEmptyComponent?: ReactElement | null;
  /**
   * The end has come near: time to ask for the next page. Called once until rows are added or the end is left
   * again, also for rows that don't fill the view.
   */
  onEndReached?: () => void;
  /** How near, in heights of the view; 0.5 without it. */
  onEndReachedThreshold?: number;
  /** A finger has taken hold of the list. Phones tell it nothing more of the touch from then on. */
  onScrollBeginDrag?: ListProps<Item>['onScrollBeginDrag'];
  /** Scrolling has come to rest, whether a fling, a slow drag, a wheel or a call of the handle moved the list. */
  onRest?: (place: ListPlace) => void;
  refreshing?: boolean;
  /** The list was pulled down. Without it there is nothing to pull. */
  onRefresh?: () => void;
  contentContainerStyle?: ListProps<Item>['contentContainerStyle'];
  style?: ListProps<Item>['style'];
};
