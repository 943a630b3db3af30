import { type Ref, useImperativeHandle, useLayoutEffect, useState } from 'react';
import type { LongListHandle } from './LongListProps';
import type { useDrawnRows } from './useDrawnRows';

type Trip = { row?: number; viewPosition?: number; offset?: number; animated?: boolean };

/** Moves the list to far places: first their rows are drawn, then it goes there, so that none are missing. */
export function useTravel(ref: Ref<LongListHandle> | undefined, rows: ReturnType<typeof useDrawnRows>) {
  const { scroller, area, places, drawn, drawFor } = rows;
  const [trip, setTrip] = useState<Trip | null>(null);

  const measure = () => {
    const node = scroller.current?.getScrollableNode() as HTMLElement;
    const rowsBegin = (area.current?.getBoundingClientRect().top ?? 0) - node.getBoundingClientRect().top;
    return { node, height: node.clientHeight, start: node.scrollTop + rowsBegin };
  };

  const travel = (to: Trip) => {
    const { height, start } = measure();
    const top =
      to.row === undefined
        ? (to.offset ?? 0) - start
        : places.topOf(to.row) - height * (to.viewPosition ?? 0);
    const run = to.animated ? height : 0;
    drawFor({ top: top - run, bottom: top + height + run });
    setTrip(to);
  };

  useLayoutEffect(() => {
    if (!trip) return;
    const { node, height, start } = measure();
    let goal = trip.offset ?? 0;
    if (trip.row !== undefined) {
      const row = area.current?.children[trip.row - drawn.from + 1]?.getBoundingClientRect();
      const top = row
        ? row.top - node.getBoundingClientRect().top + node.scrollTop
        : start + places.topOf(trip.row);
      goal = top - (height - (row?.height ?? 0)) * (trip.viewPosition ?? 0);
    }
    // Of a long way only the last screen is shown.
    if (trip.animated) node.scrollTop = Math.max(goal - height, Math.min(node.scrollTop, goal + height));
    node.scroll({ top: goal, behavior: trip.animated ? 'smooth' : 'instant' });
    if (!trip.animated) return;
    // Rows on the way may turn out taller than they were taken for.
    const correct = () => Math.abs(node.scrollTop - goal) < 1 && setTrip({ ...trip, animated: false });
    node.addEventListener('scrollend', correct, { once: true });
    return () => node.removeEventListener('scrollend', correct);
  }, [trip]);

  useImperativeHandle(ref, () => ({
    scrollToIndex: ({ index, ...to }) => travel({ row: Math.min(index, places.count - 1), ...to }),
    scrollToOffset: travel,
  }));
}
