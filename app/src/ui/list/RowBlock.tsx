import { type ReactElement, type RefObject, useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

/** How near to the view rows are drawn. */
const AHEAD = '2000px';
/** How far a row's shadow reaches. */
const SHADOW = 10;

type RowBlockProps = {
  rows: ReactElement[];
  rowHeight: number;
  isFirst: boolean;
  scroller: RefObject<ScrollView | null>;
};

/**
 * Keeps the place of its rows until they come near the view. Then they stay, and the browser skips them while
 * they are out of sight.
 */
export function RowBlock({ rows, rowHeight, isFirst, scroller }: RowBlockProps) {
  const [isDrawn, setDrawn] = useState(isFirst);
  const place = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (isDrawn || !place.current) return;
    const observer = new IntersectionObserver(
      (entries) => setDrawn(entries.some(({ isIntersecting }) => isIntersecting)),
      { root: scroller.current?.getScrollableNode(), rootMargin: AHEAD },
    );
    observer.observe(place.current);
    return () => observer.disconnect();
  }, [isDrawn, scroller]);
  const height = rows.length * rowHeight;
  const whenSkipped = { containIntrinsicSize: `auto ${height}px`, overflowClipMargin: SHADOW };
  return (
    <div ref={place} style={isDrawn ? { contentVisibility: 'auto', ...whenSkipped } : { height }}>
      {isDrawn ? rows : null}
    </div>
  );
}
