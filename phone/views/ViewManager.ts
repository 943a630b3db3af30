import type { Device } from '../devices';
import type { AppFunction, Engine } from '../Engine';
import { placeViews } from './placement';
import { type Frame, isWindow, nowhere, type Point, type Props, textOf, type View } from './View';

type Frames = Map<number, Frame>;
type LayOut = (roots: View[]) => Frames;
type LayoutHandler = (before: Frames, after: Frames) => void;
type EventHandler = (handle: unknown, type: string, payload: unknown) => void;
/** Of a view command: `scrollTo`, `focus` and the like. */
// biome-ignore lint/suspicious/noExplicitAny: each command has values of its own.
type CommandHandler = (view: View, ...values: any[]) => void;

const usualPriority = 32;
const layoutTakes = 8;

/** A property that is set back to `null` is the view's usual one again. */
function mixed(props: Props, changes: Props) {
  const all = { ...props, ...changes };
  for (const name in all) if (all[name] == null) delete all[name];
  return all;
}

/** A view and all in it, each with the tag of the window that it is drawn in; the screen itself has 0. */
function* below(view: View, around = 0): Generator<{ view: View; window: number }> {
  const window = isWindow(view) ? view.tag : around;
  yield { view, window };
  for (const child of view.children) yield* below(child, window);
}

/**
 * React Native's renderer as the script sees it, without its C++: React hands over a whole tree of views, which is
 * then laid out.
 */
export class ViewManager {
  /** What is drawn in each of the app's windows, by its root's tag. The one that opened last hides the others. */
  private readonly surfaces = new Map<number, View[]>();
  /** How far scroll views are moved, by tag. */
  readonly scrolled = new Map<number, Point>();
  private readonly latest = new Map<number, View>();
  private readonly animated = new Map<number, Props>();
  private readonly told = new Map<number | string, string>();
  private readonly commandHandlers = new Map<string, CommandHandler>();
  private readonly layoutHandlers: LayoutHandler[] = [];
  private frames: Frames = new Map();
  private shown = this.frames;
  private isStale = false;
  private isUpdateDue = false;
  private handleEvent: EventHandler = () => {};
  private priority = usualPriority;
  /** The view that the app's script has given the finger to, by tag. */
  responder: number | null = null;
  /** When the screen last changed, by layout, scrolling or a native animation. */
  changedAt = Date.now();

  constructor(
    private readonly engine: Engine,
    private readonly device: Device,
    private readonly layOut: LayOut,
  ) {}

  get roots() {
    return [...this.surfaces.values()].at(-1) ?? [];
  }

  /** What happened to a view, told to the app. */
  emit(view: View, type: string, payload: object = {}, priority = usualPriority) {
    const { handle, tag } = this.latest.get(view.tag) ?? view;
    this.priority = priority;
    this.engine.guard(
      () => this.handleEvent(handle, type, this.engine.copy({ target: tag, ...payload })),
      type,
    );
    this.priority = usualPriority;
  }

  /** From the bottom up: over the screen lie the windows, in the order in which they came, which their tags tell. */
  all(isWanted: (view: View) => boolean = () => true) {
    return this.roots
      .flatMap((root) => [...below(root)])
      .sort((a, b) => a.window - b.window)
      .map(({ view }) => view)
      .filter(isWanted);
  }

  /** A view's place within its parent. */
  frameOf({ tag }: Pick<View, 'tag'>) {
    this.update();
    return this.frames.get(tag) ?? nowhere;
  }

  /** A view's styles, with what the native driver does to them. */
  lookOf = (view: View): Props => ({ ...view.props, ...this.animated.get(view.tag) });

  /** Where everything is seen on the window, by tag. */
  seenPlaces() {
    return this.places(this.lookOf);
  }

  /** Hears of every new layout: the frames before and after it, by tag. */
  onLayout(handler: LayoutHandler) {
    this.layoutHandlers.push(handler);
  }

  /** Does what the app commands a view to do. */
  onCommand(name: string, handler: CommandHandler) {
    this.commandHandlers.set(name, handler);
  }

  /** What the native driver gives a view beside its own properties. */
  animate(tag: number, props: Props) {
    this.animated.set(tag, props);
    this.changedAt = Date.now();
  }

  scroll(view: View, offset: Point) {
    this.scrolled.set(view.tag, offset);
    this.changedAt = Date.now();
  }

  private places(lookOf: (view: View) => Props) {
    this.update();
    return placeViews(this.roots, this.frames, this.scrolled, lookOf);
  }

  private update() {
    if (!this.isStale) return;
    this.isStale = false;
    this.frames = this.layOut(this.roots);
  }

  private changed() {
    this.isStale = true;
    this.changedAt = Date.now();
    if (this.isUpdateDue) return;
    this.isUpdateDue = true;
    setTimeout(() => {
      this.isUpdateDue = false;
      this.update();
      for (const handle of this.layoutHandlers) handle(this.shown, this.frames);
      this.shown = this.frames;
      for (const root of this.roots) this.tellLayout(root);
    }, layoutTakes);
  }

  /** Every picture is there at once; the app shows something else in its place until it hears of that. */
  private tellLoaded(view: View) {
    const url = ([view.props.source].flat()[0] as { uri?: string } | undefined)?.uri;
    const name = `${view.tag} ${url}`;
    if (!url || this.told.has(name)) return;
    this.told.set(name, '');
    this.emit(view, 'topLoad', {
      cacheType: 'none',
      source: { url, width: 100, height: 100, mediaType: null },
    });
    this.emit(view, 'topDisplay');
  }

  private tellLayout(view: View) {
    const frame = this.frames.get(view.tag);
    const text = JSON.stringify(frame);
    if (view.props.onLayout && frame && this.told.get(view.tag) !== text) {
      this.told.set(view.tag, text);
      this.emit(view, 'topLayout', { layout: frame });
    }
    if (/SafeAreaProvider/.test(view.name) && !this.told.has(`insets ${view.tag}`)) {
      this.told.set(`insets ${view.tag}`, '');
      const { insets, window } = this.device;
      this.emit(view, 'topInsetsChange', { insets, frame: { ...nowhere, ...window } });
    }
    if (/ExpoImage/.test(view.name)) this.tellLoaded(view);
    // An iPhone keeps a dialog that has been closed until it hears that its window has gone.
    if (/ModalHostView/.test(view.name) && view.props.visible === false) this.emit(view, 'topDismiss');
    for (const child of view.children) this.tellLayout(child);
  }

  private keep(view: View) {
    this.latest.set(view.tag, view);
    return view;
  }

  /** As the layout has it: what a running animation does isn't known to the script. */
  private placeOf(view: View) {
    if (this.surfaces.has(view.tag)) return { ...nowhere, ...this.device.window };
    return this.places(({ props }) => props).get(view.tag) ?? nowhere;
  }

  /** What only moves the picture, transforms and scrolling, doesn't count here. */
  private laidOutWithin = (view: View, other: View) => {
    const { width, height } = this.frameOf(view);
    if (view.tag === other.tag) return { left: 0, top: 0, width, height };
    const laidOut = placeViews(this.roots, this.frames, null, () => ({}));
    const [place, from] = [laidOut.get(view.tag) ?? nowhere, laidOut.get(other.tag) ?? nowhere];
    return { left: place.x - from.x, top: place.y - from.y, width, height };
  };

  private array = (...values: unknown[]) => this.engine.world.Array.of(...values);

  private readonly measuring = {
    measure: (view: View, callback: AppFunction) => {
      const { x, y, width, height } = this.placeOf(view);
      const frame = this.frameOf(view);
      callback(frame.x, frame.y, width, height, x, y);
    },
    measureInWindow: (view: View, callback: AppFunction) => {
      const { x, y, width, height } = this.placeOf(view);
      callback(x, y, width, height);
    },
    measureLayout: (view: View, other: View, _onFailure: AppFunction, onSuccess: AppFunction) => {
      const { left, top, width, height } = this.laidOutWithin(view, other);
      onSuccess(left, top, width, height);
    },
    getBoundingClientRect: (view: View) => {
      const { x, y, width, height } = this.placeOf(view);
      return this.array(x, y, width, height);
    },
    setNativeProps: (view: View, props: Props) => {
      // The one on the screen, and the one that React has prepared to take its place.
      const copies = this.all(({ tag }) => tag === view.tag).concat(this.latest.get(view.tag) ?? []);
      for (const one of new Set(copies)) one.props = mixed(one.props, props);
      this.changed();
    },
    compareDocumentPosition: () => 0,
  };

  /** `nativeFabricUIManager`. */
  readonly uiManager = {
    ...this.measuring,
    createNode: (tag: number, name: string, _root: number, props: Props, handle: unknown) =>
      this.keep({ tag, name, props: mixed({}, props), handle, children: [] }),
    cloneNode: (view: View) => this.keep({ ...view, children: [...view.children] }),
    cloneNodeWithNewChildren: (view: View, children: View[] = []) =>
      this.keep({ ...view, children: [...children] }),
    cloneNodeWithNewProps: (view: View, props: Props) =>
      this.keep({ ...view, props: mixed(view.props, props), children: [...view.children] }),
    cloneNodeWithNewChildrenAndProps: (view: View, ...values: [Props] | [View[], Props]) => {
      const [children, props] = values.length > 1 ? (values as [View[], Props]) : [[], values[0] as Props];
      return this.keep({ ...view, props: mixed(view.props, props), children: [...children] });
    },
    createChildSet: (): View[] => [],
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    appendChild: (parent: View, child: View) => {
      parent.children.push(child);
      return parent;
    },
    completeRoot: (root: number, set: View[]) => {
      this.surfaces.set(root, [...set]);
      this.changed();
    },
    registerEventHandler: (handler: EventHandler) => {
      this.handleEvent = handler;
    },
    dispatchCommand: (view: View, name: string, values: unknown[]) =>
      this.commandHandlers.get(name)?.(this.latest.get(view.tag) ?? view, ...values),
    findShadowNodeByTag_DEPRECATED: (tag: number) => this.latest.get(tag) ?? null,
    findNodeAtPoint: (_view: View, _x: number, _y: number, callback: AppFunction) => callback(null),
    getRelativeLayoutMetrics: this.laidOutWithin,
    configureNextLayoutAnimation: (_animation: unknown, onEnd?: AppFunction) => onEnd?.(),
    sendAccessibilityEvent() {},
    setIsJSResponder: ({ tag }: View, isResponder: boolean) => {
      if (isResponder) this.responder = tag;
      else if (this.responder === tag) this.responder = null;
    },
    unstable_DefaultEventPriority: usualPriority,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => this.priority,
  };

  /** `NativeDOMCxx`: the same views, asked as a browser's elements are. */
  readonly dom = {
    ...this.measuring,
    getOffset: () => this.array(null, 0, 0),
    getScrollPosition: (view: View) => {
      const { x, y } = this.scrolled.get(view.tag) ?? nowhere;
      return this.array(x, y);
    },
    getScrollSize: (view: View) => this.array(this.frameOf(view).width, this.frameOf(view).height),
    getInnerSize: (view: View) => this.array(this.frameOf(view).width, this.frameOf(view).height),
    getBorderWidth: () => this.array(0, 0, 0, 0),
    getTagName: ({ name }: View) => `RN:${name}`,
    getTextContent: textOf,
    getParentNode: () => null,
    getChildNodes: () => this.array(),
    getElementById: () => null,
    isConnected: () => true,
    linkRootNode: (tag: number, handle: unknown): View => ({
      tag,
      name: 'Root',
      props: {},
      children: [],
      handle,
    }),
    hasPointerCapture: () => false,
    setPointerCapture() {},
    releasePointerCapture() {},
  };
}
