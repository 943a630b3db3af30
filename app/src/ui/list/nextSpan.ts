import type { RowPlaces, RowSpan, Stretch } from './RowPlaces';

/** How far from the view rows are drawn, and how far they are kept, in points. */
const AHEAD = 2000;
const KEPT = 8000;
/** Rows that are drawn at a time out of sight: few enough to leave room for a tap between two steps. */
const STEP = 2;

const wider = ({ top, bottom }: Stretch, by: number): Stretch => ({ top: top - by, bottom: bottom + by });

/**
 * The rows to draw next, when those of `drawn` are. Whatever is in view comes at once, the rows around it a few
 * at a time, first where fewer are missing. It answers with the same rows when there is nothing to do.
 */
export function nextSpan(drawn: RowSpan, view: Stretch, places: RowPlaces): RowSpan {
  const seen = places.between(view);
  if (drawn.to <= seen.from || drawn.from >= seen.to) return seen;
  const kept = places.between(wider(view, KEPT));
  const from = Math.max(kept.from, Math.min(drawn.from, seen.from));
  const to = Math.min(kept.to, Math.max(drawn.to, seen.to));
  if (from < drawn.from || to > drawn.to) return { from, to };

  const near = places.between(wider(view, AHEAD));
  const above = from - near.from;
  const below = near.to - to;
  if (below > 0 && (above <= 0 || below <= above)) return { from, to: to + Math.min(STEP, below) };
  return { from: from - Math.min(STEP, Math.max(0, above)), to };
}
