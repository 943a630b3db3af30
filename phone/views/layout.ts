/*
 * Turns trees of views into frames by way of Yoga. `createLayout` waits once for Yoga to load and
 * gives back a plain synchronous function, which can be called for each new tree. Within a call,
 * `build` makes a node per view and hangs it under a node for the screen, Yoga calculates, `read`
 * copies the results out by tag, and the nodes are freed. The configuration and the set of
 * complaints outlive the calls, whereas nodes never do.
 */
import { Direction, Display, Edge, Errata, loadYoga, MeasureMode, PositionType } from 'yoga-layout/load';
import type { Device } from '../devices';
import type { PhoneRecord } from '../PhoneRecord';
import { applyStyles } from './styles';
import { measureText } from './texts';
import { type Frame, isInput, isText, isWindow, type View } from './View';

type Yoga = Awaited<ReturnType<typeof loadYoga>>;
export type YogaNode = ReturnType<Yoga['Node']['create']>;
type Built = { view: View; node: YogaNode; children: Built[] };

/**
 * The lookahead leaves out `RNSVGSvgView`, the drawing as a whole, which is laid out like other
 * views; a shape such as `RNSVGPath` matches.
 */
const isDrawing = ({ name }: View) => /^RNSVG(?!SvgView)/.test(name);
const isSafeArea = ({ name }: View) => /^RN[CS]+SafeAreaView$/.test(name);

/**
 * Without `edges`, both sides count. A list counts the sides that it names, so an empty one counts
 * none; an object such as `{ top: 'off', bottom: 'additive' }` counts the bottom alone.
 */
function keepsFree({ props }: View, side: 'top' | 'bottom') {
  const edges = props.edges as Record<string, unknown> | string[] | undefined;
  if (!edges) return true;
  return Array.isArray(edges)
    ? edges.includes(side)
    : ![undefined, false, 'off'].includes(edges[side] as never);
}

/** A safe area's own, which comes on top of the system's bar. */
const paddingOf = ({ props }: View, side: 'Top' | 'Bottom') =>
  Number(props[`padding${side}`] ?? props.paddingVertical ?? props.padding ?? 0);

/** Lays trees of views out; gives each one's frame within its parent, by tag. */
export async function createLayout({ platform, window, insets, scale }: Device, record: PhoneRecord) {
  const yoga = await loadYoga();
  const likeReactNative = yoga.Config.create();
  likeReactNative.setErrata(Errata.All);
  likeReactNative.setPointScaleFactor(scale);

  // Kept across layouts, as the same tree is built again and again and would otherwise repeat its
  // complaints each time.
  const reported = new Set<string>();
  function report(complaint: string) {
    if (!reported.has(complaint)) record.errors.push(complaint);
    reported.add(complaint);
  }

  // In the mode `Undefined` the width holds no usable number, so it must not reach `measureText`.
  // An input of the usual font size is ceil(14 × 1.3) = 19 high.
  const measureLeaf = (view: View) => (width: number, mode: MeasureMode) => {
    const isFree = mode === MeasureMode.Undefined;
    if (isText(view)) return measureText(view, platform, isFree ? undefined : width);
    return { width: isFree ? 60 : width, height: Math.ceil((view.props.fontSize ?? 14) * 1.3) };
  };

  function build(view: View): Built {
    const { name, props } = view;
    const node = yoga.Node.create(likeReactNative);
    const about = `${name} ${props.testID ?? ''}`;
    if (isDrawing(view)) {
      node.setDisplay(Display.None);
      return { view, node, children: [] };
    }
    applyStyles(node, props, (style, value) => report(`${about}: no phone knows ${style}: ${value}`));
    if (isSafeArea(view)) {
      // This has to follow `applyStyles`, which may set the same edge: the later call replaces the
      // padding. An inset of 47 and a padding of 10 give 57.
      if (keepsFree(view, 'top')) node.setPadding(Edge.Top, insets.top + paddingOf(view, 'Top'));
      if (keepsFree(view, 'bottom')) node.setPadding(Edge.Bottom, insets.bottom + paddingOf(view, 'Bottom'));
    }
    if (isWindow(view)) {
      node.setPositionType(PositionType.Absolute);
      node.setWidth(window.width);
      node.setHeight(window.height);
    }
    if (isText(view) || isInput(view)) {
      // Yoga allows no children in a node that measures itself, so the views inside a text get no
      // frames of their own.
      node.setMeasureFunc(measureLeaf(view));
      return { view, node, children: [] };
    }
    const loose = view.children.find((child) => child.name === 'RCTRawText');
    if (loose) report(`${about}: "${loose.props.text}" stands outside a Text, which ends the app`);
    const children = view.children.filter((child) => child.name !== 'RCTRawText').map(build);
    for (const [at, child] of children.entries()) node.insertChild(child.node, at);
    return { view, node, children };
  }

  function read({ view, node, children }: Built, frames: Map<number, Frame>) {
    const { left, top, width, height } = node.getComputedLayout();
    frames.set(view.tag, { x: left, y: top, width, height });
    for (const child of children) read(child, frames);
  }

  return (roots: View[]) => {
    const frames = new Map<number, Frame>();
    // Stands above the roots to give them a definite size; it has no tag and so no frame.
    const screen = yoga.Node.create(likeReactNative);
    screen.setWidth(window.width);
    screen.setHeight(window.height);
    const built = roots.map(build);
    for (const [at, child] of built.entries()) screen.insertChild(child.node, at);
    screen.calculateLayout(window.width, window.height, Direction.LTR);
    for (const child of built) read(child, frames);
    // Nodes lie in WebAssembly's memory, which the garbage collector doesn't clear. The frames are
    // plain copies by now and outlast them.
    screen.freeRecursive();
    return frames;
  };
}
