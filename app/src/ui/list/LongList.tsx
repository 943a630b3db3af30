/*
 * Draws a long list on phones by handing its rows to `List`, adding a handle, a report when
 * scrolling rests and, if asked, a piece that stays at the top as a row of its own.
 */
import { useImperativeHandle, useRef } from 'react';
import { List } from './List';
import type { ListHandle } from './ListProps';
import type { LongListProps } from './LongListProps';
import { stickyFirst } from './stickyFirst';
import { useRest } from './useRest';

/** Its twin for the browser draws the rows by itself. */
export function LongList<Item>({ ref, rowHeight: _rowHeight, onRest, ...props }: LongListProps<Item>) {
  const list = useRef<ListHandle>(null);
  const onScroll = useRest(onRest);
  const { StickyComponent, ...rows } = props;
  // The sticky piece takes place 0 in the list, so the caller's row 5 is row 6 there.
  const before = StickyComponent ? 1 : 0;
  useImperativeHandle(ref, () => ({
    scrollToIndex: ({ index, animated = false, ...to }) =>
      list.current?.scrollToIndex({ index: index + before, animated, ...to }),
    scrollToOffset: ({ animated = false, ...to }) => list.current?.scrollToOffset({ animated, ...to }),
  }));
  const scrolling = {
    ref: list,
    onScroll: onRest ? onScroll : undefined,
    scrollEventThrottle: 16,
    showsVerticalScrollIndicator: false,
    // Android leaves the scrolling to a page around the list otherwise.
    nestedScrollEnabled: true,
  };
  // `scrolling` is spread last, so its values win over those among the rows.
  return StickyComponent ? (
    <List {...stickyFirst(rows, StickyComponent)} {...scrolling} />
  ) : (
    <List {...rows} {...scrolling} />
  );
}
