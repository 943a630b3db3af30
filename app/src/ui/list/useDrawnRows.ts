import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { afterPaint } from '../common/afterPaint';
import { FIRST, nextSpan, spanOfOthers } from './nextSpan';
import { RowPlaces, type RowSpan, type Stretch } from './RowPlaces';

/** The rows that stand in the document, and the room that the others take before and after them. */
type Drawn = RowSpan & { before: number; after: number };

const lay = ({ from, to }: RowSpan, places: RowPlaces): Drawn => ({
  from,
  to,
  before: places.topOf(from),
  after: places.topOf(places.count) - places.topOf(to),
});

const isSame = (one: Drawn, other: Drawn) =>
  one.from === other.from && one.to === other.to && one.before === other.before && one.after === other.after;

/** Tells `places` how tall each row is that it is given as a ref. */
function watchHeights(places: RowPlaces) {
  const observer = new ResizeObserver((entries) => {
    for (const { target, borderBoxSize } of entries) {
      const [size] = borderBoxSize;
      // Without a width it is hidden with its whole screen.
      if (size?.inlineSize) places.setHeight(Number((target as HTMLElement).dataset.row), size.blockSize);
    }
  });
  return (row: HTMLElement) => {
    observer.observe(row);
    return () => observer.unobserve(row);
  };
}

/** Chooses the rows to draw, by what the view shows of them. */
export function useDrawnRows(keys: readonly string[], rowHeight: number) {
  const scroller = useRef<ScrollView>(null);
  const area = useRef<HTMLDivElement>(null);
  const [places] = useState(() => new RowPlaces(rowHeight, keys));
  const [measure] = useState(() => watchHeights(places));
  const [laid, setDrawn] = useState(() => lay({ from: 0, to: Math.min(FIRST, keys.length) }, places));
  const latest = useRef(laid);
  const span = spanOfOthers(laid, keys, places);
  const drawn = span === laid ? laid : lay(span, places);

  const draw = (wanted: RowSpan, isOther = false) => {
    const next = lay(wanted, places);
    if (!isOther && isSame(next, latest.current)) return;
    latest.current = next;
    setDrawn(next);
  };

  /** What the view shows of the rows: nothing while it is hidden. */
  const view = (): Stretch | null => {
    const node: HTMLElement | undefined = scroller.current?.getScrollableNode();
    if (!node?.clientHeight || !area.current) return null;
    const top = node.getBoundingClientRect().top - area.current.getBoundingClientRect().top;
    return { top, bottom: top + node.clientHeight };
  };

  const drawFor = (stretch: Stretch) => draw(nextSpan(latest.current, stretch, places));
  const look = () => {
    const shown = view();
    if (!shown) return;
    places.inView = places.between(shown);
    drawFor(shown);
  };

  useLayoutEffect(() => {
    places.setKeys(keys);
    const isOther = drawn !== laid;
    const shown = isOther ? drawn : latest.current;
    const from = Math.max(0, Math.min(shown.from, keys.length - FIRST));
    draw({ from, to: Math.min(keys.length, Math.max(shown.to, from + FIRST)) }, isOther);
  }, [keys]);

  // Rows out of sight come one step after the other, each when the one before is on the screen.
  useEffect(() => {
    let isGone = false;
    void afterPaint().then(() => !isGone && look());
    return () => {
      isGone = true;
    };
  }, [drawn, keys]);

  /** False while a newer choice of rows waits to be drawn: the rows have no room yet. */
  const isLaid = () => drawn === latest.current;

  return { scroller, area, places, drawn, measure, look, drawFor, isLaid };
}
