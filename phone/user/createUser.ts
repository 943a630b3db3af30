import type { Device } from '../devices';
import type { Engine } from '../Engine';
import type { PhoneRecord } from '../PhoneRecord';
import { pause } from '../pause';
import { holds, isScroller, isText, middleOf, nowhere, type Point, textOf, type View } from '../views/View';
import type { ViewManager } from '../views/ViewManager';
import type { Scrolling } from './scrolling';
import type { Search, Wanted } from './search';

/** React's priority of what a user does: nothing waits for it. */
const immediately = 2;
const pressTakes = 140;
const frameTakes = 1000 / 60;
const swipeFrames = 20;
const sameSpot = 30;
const lookTakes = 500;
const movesTake = 5000;
const usualPatience = 30_000;

type Parts = {
  device: Device;
  engine: Engine;
  views: ViewManager;
  record: PhoneRecord;
  search: Search;
  scrolling: Scrolling;
};

/** A user's finger. Views are named as for `search`. */
export function createUser({ device, engine, views, record, search, scrolling }: Parts) {
  const screen = { ...nowhere, ...device.window };
  const { find, findAll, mustFind, pathTo, clippedBy, viewAt, isMet, nameOf } = search;
  const { scrollTo, offsetOf, isSideways } = scrolling;
  const typed = new Map<number, number>();
  let lastPress: { point: Point; at: number } | null = null;

  /** Fingers that lie on the glass while another one taps. */
  const resting: object[] = [];

  /** What a view hears of a finger on its way. */
  function tell(target: View, type: string, at: Point, identifier = 0) {
    const { x, y } = views.seenPlaces().get(target.tag) ?? nowhere;
    const finger = {
      target: target.tag,
      identifier,
      pageX: at.x,
      pageY: at.y,
      locationX: at.x - x,
      locationY: at.y - y,
      timestamp: performance.now(),
      force: 1,
    };
    const down = type === 'topTouchStart' || type === 'topTouchMove' ? [finger] : [];
    const touches = [...resting, ...down];
    const event = { ...finger, changedTouches: [finger], touches, targetTouches: down };
    views.emit(target, type, event, immediately);
    return finger;
  }

  /** A finger that comes down on a view and goes up again, `way` further on. */
  async function touch(point: Point, target: View, way = { x: 0, y: 0 }) {
    const along = (part: number) => ({ x: point.x + way.x * part, y: point.y + way.y * part });
    tell(target, 'topTouchStart', point);
    if (way.x || way.y)
      for (let step = 1; step <= swipeFrames; step += 1) {
        await pause(frameTakes);
        tell(target, 'topTouchMove', along(step / swipeFrames));
      }
    else await pause(pressTakes);
    tell(target, 'topTouchEnd', along(1));
    await pause(60);
  }

  /** An iPhone scrolls nothing inside a view that the app has given the finger to. */
  const isHeld = (scroller: View) =>
    device.platform === 'ios' &&
    pathTo(scroller).some(
      ({ tag, props }) => tag === views.responder && tag !== scroller.tag && props.display !== 'contents',
    );

  /**
   * A finger that scrolls is taken from the app as soon as the native view knows what it wants. It comes down where it
   * has just pressed something, if that lies there.
   */
  async function drag(scroller: View, x: number, y: number) {
    const place = views.seenPlaces().get(scroller.tag) ?? nowhere;
    const point = lastPress && holds(place, lastPress.point) ? lastPress.point : middleOf(place);
    const target = viewAt(point) ?? scroller;
    tell(target, 'topTouchStart', point);
    const isFree = !isHeld(scroller);
    tell(target, 'topTouchCancel', point);
    lastPress = null;
    return isFree && scrollTo(scroller, x, y, 'finger');
  }

  /** Scrolls whatever a view lies in until it can be seen; gives whether anything had to move. */
  async function reveal(view: View) {
    let hasMoved = false;
    for (const around of pathTo(view).filter(isScroller).reverse()) {
      const places = views.seenPlaces();
      const [place, frame] = [places.get(view.tag), places.get(around.tag)];
      if (!place || !frame || holds(frame, middleOf(place))) continue;
      const { x, y } = offsetOf(around);
      const [from, to] = [middleOf(frame), middleOf(place)];
      if (await drag(around, x + to.x - from.x, y + to.y - from.y)) hasMoved = true;
    }
    return hasMoved;
  }

  /** A long list gives its rows to others while it scrolls, so what was looked for may be another view then. */
  async function bringIntoView(wanted: Wanted) {
    for (let attempt = 0; attempt < 5; attempt += 1) if (!(await reveal(await waitFor(wanted)))) break;
    return waitFor(wanted);
  }

  /** Waits for a view, or until something holds, and gives it. */
  async function waitFor<Found = View>(
    wanted: Wanted | (() => Found | false | undefined),
    patience = usualPatience,
  ) {
    const look = typeof wanted === 'function' ? wanted : () => find(wanted) as Found | undefined;
    const end = Date.now() + patience;
    for (;;) {
      const found = look();
      if (found) return found;
      if (Date.now() > end) throw new Error(`Waited in vain for ${wanted}`);
      await pause(50);
    }
  }

  /**
   * The app ignores a tap at the spot of the last one when what stands there now can't have been read yet. A
   * press that is meant waits first.
   */
  async function beginAnew(point: Point) {
    const isAtSpot =
      lastPress && Math.hypot(point.x - lastPress.point.x, point.y - lastPress.point.y) < sameSpot;
    if (!isAtSpot || !lastPress) return false;
    // Some things never stand still.
    const changedAt = Math.min(views.changedAt, lastPress.at + movesTake);
    const wait = Math.max(lastPress.at, changedAt) + lookTakes - Date.now();
    if (wait > 0) await pause(wait);
    return wait > 0;
  }

  /** Where a finger would press a view and what it would meet there; fails when that is something else. */
  async function aimAt(wanted: Wanted) {
    const view = await bringIntoView(wanted);
    const name = nameOf(view);
    const place = views.seenPlaces().get(view.tag);
    if (!place?.width || !place.height) throw new Error(`${name} has no size`);
    const point = middleOf(place);
    if (!holds(screen, point)) throw new Error(`${name} lies outside the window, at ${point.x},${point.y}`);
    const clipping = clippedBy(view, point);
    if (clipping) {
      const { width, height } = views.frameOf(clipping);
      throw new Error(`${name} is cut off by ${nameOf(clipping)}, which is ${width} by ${height}`);
    }
    const met = viewAt(point);
    if (!met || !pathTo(met).some(({ tag }) => tag === view.tag))
      throw new Error(`${name} is covered by ${met ? nameOf(met) : 'nothing that takes a touch'}`);
    return { point, met };
  }

  /** Presses a view, which is scrolled to first. What opens or goes away is given time for it. */
  async function press(wanted: Wanted) {
    const end = Date.now() + movesTake;
    for (;;) {
      try {
        const { point, met } = await aimAt(wanted);
        if (await beginAnew(point)) continue;
        await touch(point, met);
        lastPress = { point, at: Date.now() };
        return;
      } catch (error) {
        if (Date.now() > end) throw error;
        await pause(100);
      }
    }
  }

  /**
   * Scrolls by some points, as a finger would: the view named, or the tallest list that a finger meets. Gives whether
   * there was anything to move.
   */
  async function scroll(by: number, wanted?: Wanted) {
    const places = views.seenPlaces();
    const heightOf = (view: View) => places.get(view.tag)?.height ?? 0;
    const isSeen = (view: View) =>
      isScroller(view) &&
      !isSideways(view) &&
      holds(screen, middleOf(places.get(view.tag) ?? nowhere)) &&
      isMet(view);
    const [tallest] = views
      .all(isSeen)
      .reverse()
      .sort((a, b) => heightOf(b) - heightOf(a));
    const view = wanted ? mustFind(wanted) : tallest;
    if (!view) throw new Error('Nothing here scrolls');
    const hasMoved = await drag(view, offsetOf(view).x, offsetOf(view).y + by);
    await pause(300);
    return hasMoved;
  }

  return {
    ...search,
    press,
    waitFor,
    pause,
    async type(wanted: Wanted, text: string) {
      const view = await waitFor(wanted);
      const eventCount = (typed.get(view.tag) ?? 0) + 1;
      typed.set(view.tag, eventCount);
      views.emit(view, 'topFocus', {}, immediately);
      views.emit(view, 'topChange', { text, eventCount }, immediately);
      await pause(40);
    },
    /** A quick finger: it goes on tapping at its spot, whatever lies there by now. */
    async tap(point: Point) {
      const target = viewAt(point);
      if (target) await touch(point, target);
    },
    /** Another finger comes down there, and stays. */
    rest(point: Point) {
      const target = viewAt(point);
      if (target) resting.push(tell(target, 'topTouchStart', point, resting.length + 1));
    },
    /** Draws a finger from the middle of a view; scroll views, which are native, don't hear of it: see `scroll`. */
    async swipe(wanted: Wanted, x: number, y = 0) {
      const point = middleOf(views.seenPlaces().get(mustFind(wanted).tag) ?? nowhere);
      const target = viewAt(point);
      if (!target) throw new Error(`${wanted} is covered by nothing that takes a touch`);
      await touch(point, target, { x, y });
    },
    /** Android's back key, of which the app itself hears only while no dialog is open. */
    async back() {
      const dialog = views.all(({ name }) => /ModalHostView/.test(name)).at(-1);
      if (dialog) views.emit(dialog, 'topRequestClose', {}, immediately);
      else engine.tellApp('hardwareBackPress');
      await pause(300);
    },
    scroll,
    placeOf: (wanted: Wanted) => views.seenPlaces().get(mustFind(wanted).tag) ?? nowhere,
    texts: () => findAll(/./).filter(isText).map(textOf),
    errors: () => [...new Set(record.errors)],
  };
}
