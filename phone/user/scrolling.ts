import { pause } from '../pause';
import { isScroller, nowhere, type View } from '../views/View';
import type { ViewManager } from '../views/ViewManager';

/** How long a phone takes to scroll back to the top by itself. */
const GLIDE = 300;

const within = (least: number, value: number, most: number) => Math.max(least, Math.min(value, most));
export const contentOf = (scroller: View) =>
  scroller.children.find(({ name }) => !/RefreshControl/.test(name)) ?? scroller;

export type Scrolling = ReturnType<typeof createScrolling>;

/** Scroll views: how far they are moved, by the app, by a finger, or to hold their content in its place. */
export function createScrolling(views: ViewManager) {
  const offsetOf = (scroller: View) =>
    views.scrolled.get(scroller.tag) ?? scroller.props.contentOffset ?? nowhere;

  /** How far a scroll view can be moved at most. */
  function farthestOf(scroller: View) {
    const [size, content] = [views.frameOf(scroller), views.frameOf(contentOf(scroller))];
    return {
      x: Math.max(0, content.width - size.width),
      y: Math.max(0, content.height - size.height),
    };
  }

  /** An iPhone isn't told which way a view scrolls: where its content is wider, that is sideways. */
  const isSideways = (scroller: View) => !!scroller.props.horizontal || farthestOf(scroller).x > 0;

  /** Moves the content, as far as it goes, and tells the app. Gives the event when there was anything to move. */
  async function move(scroller: View, x: number, y: number, isDragged = false) {
    const [size, content, farthest] = [
      views.frameOf(scroller),
      views.frameOf(contentOf(scroller)),
      farthestOf(scroller),
    ];
    const offset = { x: within(0, x, farthest.x), y: within(0, y, farthest.y) };
    const current = offsetOf(scroller);
    if (offset.x === current.x && offset.y === current.y) return null;
    views.scroll(scroller, offset);
    const event = {
      contentOffset: offset,
      contentSize: { width: content.width, height: content.height },
      layoutMeasurement: { width: size.width, height: size.height },
      contentInset: { top: 0, left: 0, right: 0, bottom: 0 },
      velocity: { x: 0, y: 0 },
      zoomScale: 1,
      responderIgnoreScroll: true,
    };
    await pause(1);
    if (isDragged) views.emit(scroller, 'topScrollBeginDrag', { ...event, contentOffset: current });
    views.emit(scroller, 'topScroll', event);
    if (isDragged) views.emit(scroller, 'topScrollEndDrag', event);
    return event;
  }

  /**
   * Scrolls as a finger does or a command of the app's; gives whether there was anything to move. It ends some time
   * after the app has heard of it: a press close behind would be taken for one that stops it.
   */
  async function scrollTo(scroller: View, x: number, y: number, by: 'finger' | 'app') {
    const event = await move(scroller, x, y, by === 'finger');
    if (!event) return false;
    views.emit(scroller, 'topMomentumScrollEnd', event);
    await pause(50);
    return true;
  }

  views.onCommand('scrollTo', (scroller, x, y) => scrollTo(scroller, x, y, 'app'));
  views.onCommand('scrollToEnd', (scroller) =>
    scrollTo(scroller, Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY, 'app'),
  );

  // `maintainVisibleContentPosition`: when the first child that is seen has moved, the scroll view goes with it.
  // Long lists rely on it while they find out how high their rows are.
  views.onLayout((before, after) => {
    for (const scroller of views.all(isScroller)) {
      const held = scroller.props.maintainVisibleContentPosition as
        | { minIndexForVisible?: number; autoscrollToTopThreshold?: number }
        | undefined;
      if (held?.minIndexForVisible == null) continue;
      const { x, y } = offsetOf(scroller);
      const isAhead = ({ tag }: View) => {
        const frame = before.get(tag);
        return frame && (isSideways(scroller) ? frame.x + frame.width > x : frame.y + frame.height > y);
      };
      const seen = contentOf(scroller).children.slice(held.minIndexForVisible).find(isAhead);
      const [from, to] = [seen && before.get(seen.tag), seen && after.get(seen.tag)];
      if (!from || !to || (from.x === to.x && from.y === to.y)) continue;
      void move(scroller, x + to.x - from.x, y + to.y - from.y);
      if (y <= (held.autoscrollToTopThreshold ?? -1))
        void pause(GLIDE).then(() => scrollTo(scroller, x, 0, 'app'));
    }
  });

  return { scrollTo, offsetOf, farthestOf, isSideways };
}
