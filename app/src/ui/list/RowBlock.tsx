import { type ReactElement, type RefObject, useEffect, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';

/** How near to the view rows are drawn. */
const AHEAD = '2000px';

type RowBlockProps = {
  rows: ReactElement[];
  rowHeight: number;
  isFirst: boolean;
  scroller: RefObject<ScrollView | null>;
};

/** Keeps the place of its rows until they come near the view. Then they stay: browsers are good at long pages. */
export function RowBlock({ rows, rowHeight, isFirst, scroller }: RowBlockProps) {
  const [isDrawn, setDrawn] = useState(isFirst);
  const place = useRef<View>(null);
  useEffect(() => {
    if (isDrawn) return;
    const observer = new IntersectionObserver(
      (entries) => setDrawn(entries.some(({ isIntersecting }) => isIntersecting)),
      { root: scroller.current?.getScrollableNode(), rootMargin: AHEAD },
    );
    // In the browser a view's ref is its element.
    observer.observe(place.current as unknown as Element);
    return () => observer.disconnect();
  }, [isDrawn, scroller]);
  return isDrawn ? rows : <View ref={place} style={{ height: rows.length * rowHeight }} />;
}
