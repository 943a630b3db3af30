import { type Ref, useImperativeHandle, useLayoutEffect, useState } from 'react';
import type { LongListHandle } from './LongListProps';
import type { useDrawnRows } from './useDrawnRows';

/** To a row, or to a distance from the list's start. */
type Trip = { index?: number; viewPosition?: number; offset?: number; animated?: boolean };

/** Of what is left of the way, the part that each frame covers; the last points are covered at once. */
const PART = 0.25;
const LAST = 4;

/** Moves the list to far places: first their rows are drawn, then it goes there, so that none are missing. */
export function useTravel(ref: Ref<LongListHandle> | undefined, rows: ReturnType<typeof useDrawnRows>) {
  const { scroller, area, places, drawFor } = rows;
  const [trip, setTrip] = useState<Trip | null>(null);

  /** How far the list is from there, by where the row stands now: others on the way may turn out taller. */
  const wayTo = (node: HTMLElement, { index, viewPosition = 0, offset = 0 }: Trip) => {
    if (index === undefined) return offset - node.scrollTop;
    const row = area.current?.querySelector(`[data-row="${index}"]`)?.getBoundingClientRect();
    const top = row?.top ?? (area.current?.getBoundingClientRect().top ?? 0) + places.topOf(index);
    return top - node.getBoundingClientRect().top - (node.clientHeight - (row?.height ?? 0)) * viewPosition;
  };

  const travel = (to: Trip) => {
    const node: HTMLElement | undefined = scroller.current?.getScrollableNode();
    if (!node || !area.current) return;
    const shown = node.getBoundingClientRect().top - area.current.getBoundingClientRect().top;
    const top = shown + wayTo(node, to);
    const run = to.animated ? node.clientHeight : 0;
    drawFor({ top: top - run, bottom: top + node.clientHeight + run });
    setTrip(to);
  };

  useLayoutEffect(() => {
    const node: HTMLElement | undefined = scroller.current?.getScrollableNode();
    if (!trip || !node) return;
    const way = wayTo(node, trip);
    // Of a long way only the last screen is shown.
    const shown = trip.animated ? Math.max(-node.clientHeight, Math.min(way, node.clientHeight)) : 0;
    node.scrollTop += way - shown;
    if (!shown) return;
    const glide = () => {
      const left = wayTo(node, trip);
      const before = node.scrollTop;
      node.scrollTop += Math.abs(left) < LAST ? left : left * PART;
      if (node.scrollTop !== before) frame = requestAnimationFrame(glide);
    };
    let frame = requestAnimationFrame(glide);
    const stop = () => cancelAnimationFrame(frame);
    // The finger and the wheel go first.
    node.addEventListener('pointerdown', stop);
    node.addEventListener('wheel', stop, { passive: true });
    return () => {
      stop();
      node.removeEventListener('pointerdown', stop);
      node.removeEventListener('wheel', stop);
    };
  }, [trip]);

  useImperativeHandle(ref, () => ({
    scrollToIndex: ({ index, ...to }) => travel({ index: Math.min(index, places.count - 1), ...to }),
    scrollToOffset: travel,
  }));
}
