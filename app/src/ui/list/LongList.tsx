import { List } from './List';
import type { LongListProps } from './LongListProps';

/** For many rows that change while the user scrolls. Its twin for the browser draws them by itself. */
export function LongList<Item>({ rowHeight: _rowHeight, ...props }: LongListProps<Item>) {
  return <List {...props} showsVerticalScrollIndicator={false} />;
}
