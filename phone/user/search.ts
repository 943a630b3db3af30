import type { Device } from '../devices';
import {
  holds,
  isBehind,
  isScroller,
  isText,
  isWindow,
  middleOf,
  nowhere,
  type Point,
  textOf,
  type View,
} from '../views/View';
import type { ViewManager } from '../views/ViewManager';

/** A view: its test id or its text, whole or as a pattern, or the view itself as it was found. */
export type Wanted = string | RegExp | View;

const isView = (wanted: Wanted): wanted is View => typeof wanted === 'object' && 'tag' in wanted;

export type Search = ReturnType<typeof createSearch>;

/** What a user sees: views by their names, and what lies at a place of the screen. */
export function createSearch({ platform, window }: Device, views: ViewManager) {
  const screen = { ...nowhere, ...window };

  const isNamed = (wanted: string | RegExp) => (view: View) =>
    [view.props.testID, isText(view) ? textOf(view) : null].some(
      (name) => name && (wanted instanceof RegExp ? wanted.test(name) : name === wanted),
    );
  const findAll = (wanted: Wanted) =>
    isView(wanted) ? [wanted] : views.all(isNamed(wanted)).filter(isShown);
  function isOnScreen(view: View, places = views.seenPlaces()) {
    const place = places.get(view.tag);
    return place !== undefined && holds(screen, middleOf(place));
  }

  /** The last one drawn, since what lies on top comes last; before those that lie beside the window. */
  function find(wanted: Wanted) {
    const found = findAll(wanted);
    const places = views.seenPlaces();
    return found.findLast((view) => isOnScreen(view, places)) ?? found.at(-1);
  }
  /** The first one on the screen. */
  function findSeen(wanted: Wanted) {
    const places = views.seenPlaces();
    const seen = findAll(wanted).find((view) => isOnScreen(view, places));
    if (!seen) throw new Error(`There is no ${wanted} on the screen`);
    return seen;
  }
  function mustFind(wanted: Wanted) {
    const view = find(wanted);
    if (!view) throw new Error(`There is no ${wanted} to be seen`);
    return view;
  }

  /** A view and all that it lies in, from outside. */
  function pathTo(view: View): View[] {
    const search = (from: View): View[] | null => {
      if (from.tag === view.tag) return [from];
      for (const child of from.children) {
        const path = search(child);
        if (path) return [from, ...path];
      }
      return null;
    };
    for (const root of views.roots) {
      const path = search(root);
      if (path) return path;
    }
    return [];
  }

  /** `pathTo` within the view's own window: what lies around a dialog can neither hide nor clip what is in it. */
  function pathInWindow(view: View) {
    const path = pathTo(view);
    return path.slice(path.findLastIndex(isWindow) + 1);
  }

  /** Neither lies behind another screen nor is made invisible. */
  const isShown = (view: View) =>
    pathInWindow(view).every((around, at, path) => {
      const { opacity, display } = views.lookOf(around);
      return opacity !== 0 && display !== 'none' && !isBehind(around, path[at - 1]);
    });

  const isClipping = (view: View) => isScroller(view) || views.lookOf(view).overflow === 'hidden';

  /** The scrolling or clipping view that leaves a point of what lies in it unseen. */
  function clippedBy(view: View, point: Point) {
    const places = views.seenPlaces();
    return pathInWindow(view).find(
      (around) => isClipping(around) && !holds(places.get(around.tag) ?? nowhere, point),
    );
  }

  /** The view that a finger would meet at a point, as the platform looks for it. */
  function viewAt(point: Point) {
    const places = views.seenPlaces();
    function meet(view: View): View | null {
      const look = views.lookOf(view);
      const place = places.get(view.tag);
      if (!place || look.display === 'none' || look.pointerEvents === 'none') return null;
      if (platform === 'ios' && (look.opacity ?? 1) < 0.01) return null;
      const isInside = holds(place, point);
      if (!isInside && isClipping(view)) return null;
      if (look.pointerEvents !== 'box-only') {
        const order = (child: View) => views.lookOf(child).zIndex ?? 0;
        const topmostFirst = [...view.children].sort((a, b) => order(a) - order(b)).reverse();
        for (const child of topmostFirst) {
          const met = isWindow(child) ? null : meet(child);
          if (met) return met;
        }
      }
      return isInside && look.pointerEvents !== 'box-none' && !isWindow(view) ? view : null;
    }
    for (const layer of [...views.all(isWindow).reverse(), ...[...views.roots].reverse()]) {
      const met = meet(layer);
      if (met) return met;
    }
    return null;
  }

  /** Whether a finger in the middle of a view meets it, or something in it. */
  function isMet(view: View) {
    const met = viewAt(middleOf(views.seenPlaces().get(view.tag) ?? nowhere));
    return !!met && pathTo(met).some(({ tag }) => tag === view.tag);
  }

  /** A view's name for people: its test id, or where it is. */
  function nameOf(view: View) {
    const named = pathTo(view).findLast(({ props }) => props.testID);
    if (named?.tag === view.tag) return String(named.props.testID);
    const what = isText(view) ? `"${textOf(view)}"` : `a ${view.name}`;
    return `${what} in ${named?.props.testID ?? 'the screen'}`;
  }

  return { findAll, find, findSeen, mustFind, pathTo, clippedBy, viewAt, isMet, nameOf };
}
