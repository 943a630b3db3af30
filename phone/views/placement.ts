import { type Frame, isWindow, type Point, type Props, type Size, type View } from './View';

const ofOwnSize = (value: unknown, size: number) =>
  typeof value === 'string' && value.endsWith('%') ? (Number.parseFloat(value) / 100) * size : Number(value);

/** What a style's `transform` does to a view, without its turns: stretched about the middle, then moved. */
export function movement(transform: unknown, { width, height }: Size) {
  const moved = { scaleX: 1, scaleY: 1, x: 0, y: 0 };
  if (!Array.isArray(transform)) return moved;
  for (const [name, value] of transform.flatMap((step) => Object.entries<unknown>(step ?? {}))) {
    const [x, y = 0] = name === 'translate' ? (value as unknown[]) : [value, value];
    if (name === 'translateX' || name === 'translate') moved.x += moved.scaleX * ofOwnSize(x, width);
    if (name === 'translateY' || name === 'translate') moved.y += moved.scaleY * ofOwnSize(y, height);
    if (name === 'scale' || name === 'scaleX') moved.scaleX *= Number(value);
    if (name === 'scale' || name === 'scaleY') moved.scaleY *= Number(value);
  }
  return moved;
}

const origin = { x: 0, y: 0, scaleX: 1, scaleY: 1 };

/**
 * Where views lie on the window, by tag. `lookOf` gives a view's styles, with or without running animations; without
 * `scrolled`, everything is where it is in its scroll view's content.
 */
export function placeViews(
  roots: View[],
  frames: Map<number, Frame>,
  scrolled: Map<number, Point> | null,
  lookOf: (view: View) => Props,
) {
  const places = new Map<number, Frame>();
  function place(view: View, around: typeof origin) {
    const frame = frames.get(view.tag);
    if (!frame) return;
    const parent = isWindow(view) ? origin : around;
    const { x, y } = isWindow(view) ? origin : frame;
    const own = movement(lookOf(view).transform, frame);
    const left = x + own.x + (frame.width * (1 - own.scaleX)) / 2;
    const top = y + own.y + (frame.height * (1 - own.scaleY)) / 2;
    const inner = {
      x: parent.x + left * parent.scaleX,
      y: parent.y + top * parent.scaleY,
      scaleX: parent.scaleX * own.scaleX,
      scaleY: parent.scaleY * own.scaleY,
    };
    const [width, height] = [frame.width * inner.scaleX, frame.height * inner.scaleY];
    // What is mirrored goes back from its corner.
    places.set(view.tag, {
      x: inner.x + Math.min(0, width),
      y: inner.y + Math.min(0, height),
      width: Math.abs(width),
      height: Math.abs(height),
    });
    const offset = (scrolled && (scrolled.get(view.tag) ?? view.props.contentOffset)) || origin;
    const content = {
      ...inner,
      x: inner.x - offset.x * inner.scaleX,
      y: inner.y - offset.y * inner.scaleY,
    };
    for (const child of view.children) place(child, content);
  }
  for (const root of roots) place(root, origin);
  return places;
}
