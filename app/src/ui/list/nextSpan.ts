import type { RowPlaces, RowSpan, Stretch } from './RowPlaces';

/** How far from the view rows are drawn, in points. */
const AHEAD = 2000;
/** How far they are kept, for a user who goes back over what he has just read. */
const KEPT = 15_000;
/** Rows come and go in such blocks: each costs a painting, and leaves room for a tap before the next. */
const BLOCK = 5;

/** These fill most of a screen, and are painted before any other. */
export const FIRST = 5;

/** The blocks with rows in a stretch of the list, or nearer to it than `margin`. */
function blocksIn(places: RowPlaces, { top, bottom }: Stretch, margin = 0): RowSpan {
  const { from, to } = places.between({ top: top - margin, bottom: bottom + margin });
  return {
    from: Math.floor(from / BLOCK) * BLOCK,
    to: Math.min(places.count, Math.ceil(to / BLOCK) * BLOCK),
  };
}

/**
 * The rows to draw next, when those of `drawn` are. Whatever is in view comes at once, the rows around it block
 * by block, first where fewer are missing. It answers with the same rows when there is nothing to do.
 */
export function nextSpan(drawn: RowSpan, view: Stretch, places: RowPlaces): RowSpan {
  const seen = blocksIn(places, view);
  if (drawn.to <= seen.from || drawn.from >= seen.to) return seen;
  const kept = blocksIn(places, view, KEPT);
  const from = Math.max(kept.from, Math.min(drawn.from, seen.from));
  const to = Math.min(kept.to, Math.max(drawn.to, seen.to));
  if (from < drawn.from || to > drawn.to) return { from, to };

  const near = blocksIn(places, view, AHEAD);
  const above = from - near.from;
  const below = near.to - to;
  if (below > 0 && (above <= 0 || below <= above)) return { from, to: Math.min(places.count, to + BLOCK) };
  return { from: above > 0 ? Math.max(0, from - BLOCK) : from, to };
}

/**
 * The rows to draw at once when the list has got other `keys`. If only a few have come or gone, these stay
 * the same; if the whole list has changed, only what is in view is drawn now.
 */
export function spanOfOthers(drawn: RowSpan, keys: readonly string[], places: RowPlaces): RowSpan {
  const known = new Set(places.keys.slice(drawn.from, drawn.to));
  const others = keys.slice(drawn.from, drawn.to).filter((key) => !known.has(key));
  if (others.length <= FIRST) return drawn;
  const from = Math.max(0, Math.min(places.inView.from, keys.length - FIRST));
  return { from, to: Math.min(keys.length, Math.max(places.inView.to, from + FIRST)) };
}
