import { useRef } from 'react';

/** Tells once that the end is near, until there are more rows or the end is left again. */
export function useListEnd(count: number, onEndReached: (() => void) | undefined, threshold = 0.5) {
  const toldAt = useRef(0);
  return (scroller: HTMLElement) => {
    const { scrollHeight, scrollTop, clientHeight } = scroller;
    const isNear = scrollHeight - scrollTop - clientHeight <= threshold * clientHeight;
    if (!isNear) toldAt.current = 0;
    else if (clientHeight && toldAt.current !== count) {
      toldAt.current = count;
      onEndReached?.();
    }
  };
}
