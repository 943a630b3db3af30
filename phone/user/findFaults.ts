import type { Device } from '../devices';
import { movement } from '../views/placement';
import { measureText } from '../views/texts';
import {
  type Frame,
  isBehind,
  isInput,
  isScroller,
  isText,
  isWindow,
  nowhere,
  textOf,
  type View,
} from '../views/View';
import type { ViewManager } from '../views/ViewManager';
import type { Scrolling } from './scrolling';
import type { Search } from './search';

/** How far something can still be brought along each way, by scrolling or by what the app moves itself. */
type Reach = { left: number; right: number; up: number; down: number };
const still: Reach = { left: 0, right: 0, up: 0, down: 0 };
const anywhere = Number.POSITIVE_INFINITY;

/** Layout rounds to pixels, and letters have air around them. */
const tolerance = 2;

const isButton = ({ props }: View) => props.accessible === true;
const overlap = (start: number, end: number, from: number, to: number) =>
  Math.max(0, Math.min(end, to) - Math.max(start, from));

type Parts = { device: Device; views: ViewManager; search: Search; scrolling: Scrolling };

/**
 * What a user can't read or press on the screen in front, though it is meant to be there: texts and buttons that take
 * no room, that lie beside the window, or under a bar of the system. What scrolls may lie further down, as long as it
 * can be brought out from under the bars.
 */
export function findFaults({ device, views, search, scrolling }: Parts) {
  const { platform, window, insets } = device;
  const free = {
    left: insets.left,
    right: window.width - insets.right,
    top: insets.top,
    bottom: window.height - insets.bottom,
  };
  const places = views.seenPlaces();
  const faults: string[] = [];
  const complain = (view: View, fault: string) => {
    const { x, y, width, height } = places.get(view.tag) ?? nowhere;
    const where = [x, y, width, height].map(Math.round).join(', ');
    faults.push(`${search.nameOf(view)} ${fault} (${where})`);
  };

  function takesNoRoom(view: View, { width, height }: Frame) {
    if (!isText(view)) return width < 1 || height < 1;
    const needed = measureText(view, platform);
    const letter = (view.props.fontSize ?? 14) / 2;
    return width < Math.min(needed.width, letter) - 1 || height < needed.height / 2;
  }

  /** How much of a stretch can be seen between two borders, once it is brought there as far as that goes. */
  function seen(start: number, size: number, [from, to]: [number, number], back: number, forth: number) {
    const past = Math.min(Math.max(0, start + size - to), back);
    const before = Math.min(Math.max(0, from - start), forth);
    const moved = start + (start < from ? before : -past);
    return overlap(moved, moved + size, from, to);
  }

  function examine(view: View, reach: Reach) {
    const place = places.get(view.tag) ?? nowhere;
    if (takesNoRoom(view, place)) return complain(view, 'takes no room');
    // A button's ground may go on under a bar, as long as half of it is free; a text has to be free as a whole.
    const part = isText(view) ? 1 : 0.5;
    const width = Math.min(place.width, window.width) * part - tolerance;
    const height = Math.min(place.height, free.bottom - free.top) * part - tolerance;
    if (seen(place.x, place.width, [0, window.width], reach.right, reach.left) < width)
      return complain(view, 'lies beside the screen');
    if (seen(place.y, place.height, [0, window.height], reach.down, reach.up) < height)
      return complain(view, 'lies outside the screen');
    if (seen(place.y, place.height, [free.top, free.bottom], reach.down, reach.up) < height)
      complain(view, `lies under the system's ${place.y < free.top ? 'status bar' : 'lower bar'}`);
  }

  function reachWithin(view: View, around: Reach): Reach {
    const reach = { ...around };
    if (isScroller(view)) {
      const [offset, farthest] = [scrolling.offsetOf(view), scrolling.farthestOf(view)];
      reach.left += offset.x;
      reach.right += farthest.x - offset.x;
      reach.up += offset.y;
      reach.down += farthest.y - offset.y;
    }
    // Pages that a finger drags lie side by side; what has been moved up or down is on its way or put away.
    const { transform } = views.lookOf(view);
    const isDragged = JSON.stringify(transform ?? '').includes('translateX');
    if (isDragged) reach.left = reach.right = anywhere;
    if (Math.abs(movement(transform, views.frameOf(view)).y) > 1) reach.up = reach.down = anywhere;
    return reach;
  }

  function walk(view: View, around: Reach) {
    const look = views.lookOf(view);
    if (look.display === 'none' || look.opacity === 0) return;
    const reach = reachWithin(view, isWindow(view) ? still : around);
    const isNamed = isText(view) ? textOf(view).trim() !== '' : isButton(view) || isInput(view);
    if (isNamed) examine(view, reach);
    const { width, height } = places.get(view.tag) ?? nowhere;
    const isFoldedUp = look.overflow === 'hidden' && (width < 1 || height < 1);
    if (isText(view) || isFoldedUp) return;
    for (const child of view.children) if (!isBehind(child, view)) walk(child, reach);
  }

  for (const root of views.roots) walk(root, still);
  return faults;
}
