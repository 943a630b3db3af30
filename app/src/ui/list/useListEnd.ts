import { type RefObject, useRef } from 'react';
import type { ScrollView } from 'react-native';
import type { LongListProps } from './LongListProps';

type EndProps = Pick<LongListProps<never>, 'onEndReached' | 'onEndReachedThreshold'>;

/**
 * Returns a check to run while the list scrolls. It reports the end once, until there are more rows or the
 * user has left the end again.
 */
export function useListEnd(
  scroller: RefObject<ScrollView | null>,
  count: number,
  { onEndReached, onEndReachedThreshold = 0.5 }: EndProps,
) {
  const toldAt = useRef(0);
  return () => {
    const node: HTMLElement | undefined = scroller.current?.getScrollableNode();
    if (!onEndReached || !node?.clientHeight) return;
    const left = node.scrollHeight - node.scrollTop - node.clientHeight;
    if (left > onEndReachedThreshold * node.clientHeight) toldAt.current = 0;
    else if (toldAt.current !== count) {
      toldAt.current = count;
      onEndReached();
    }
  };
}
