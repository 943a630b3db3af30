/*
 * Answers the script's animation calls with a graph of nodes that is kept by tag and worked out
 * only when it is asked for. Nothing is cached: `current` goes from a node down to its inputs each
 * time, so a changed value shows in whatever depends on it. `show` hands the result of every
 * attached node to the view manager. An animation is just a timer: its node keeps the old value
 * until `end` writes the target, shows it and tells the script, so no values in between appear.
 */
import type { AppFunction, Engine } from '../Engine';
import type { PhoneRecord } from '../PhoneRecord';
import type { Props, View } from '../views/View';
import type { ViewManager } from '../views/ViewManager';

/** What the native driver can move; a style outside this list ends the app with an error. */
const movable = new Set([
  ...['opacity', 'transform', 'zIndex', 'elevation', 'color', 'tintColor', 'backgroundColor', 'filter'],
  ...['shadowOpacity', 'shadowRadius', 'scaleX', 'scaleY', 'translateX', 'translateY'],
  ...['borderColor', 'borderBottomColor', 'borderEndColor', 'borderLeftColor', 'borderRightColor'],
  ...['borderStartColor', 'borderTopColor', 'borderRadius', 'borderBottomEndRadius'],
  ...['borderBottomLeftRadius', 'borderBottomRightRadius', 'borderBottomStartRadius', 'borderTopEndRadius'],
  ...['borderTopLeftRadius', 'borderTopRightRadius', 'borderTopStartRadius'],
]);

/**
 * Milliseconds for one frame at 60 a second: 30 frames take 500 ms.
 */
const frameTakes = 1000 / 60;
/**
 * Milliseconds for every course that isn't given as frames, whatever its own settings say.
 */
const springTakes = 500;

const sums = {
  addition: (a: number, b: number) => a + b,
  subtraction: (a: number, b: number) => a - b,
  multiplication: (a: number, b: number) => a * b,
  division: (a: number, b: number) => a / b,
};

type Interpolation = {
  type: 'interpolation';
  inputRange: number[];
  outputRange: (number | string)[];
  extrapolateLeft?: string;
  extrapolateRight?: string;
};
type Step = { property: string; type: 'animated' | 'static'; nodeTag: number; value: unknown };
/** The nodes of the graph, as the script describes them; others are named by their tags. */
type Node =
  | { type: 'value'; value: number; offset?: number }
  | { type: keyof typeof sums; input: number[] }
  | { type: 'modulus'; input: number; modulus: number }
  | { type: 'style'; style: Record<string, number> }
  | { type: 'transform'; transforms: Step[] }
  | { type: 'props'; props: Record<string, number> }
  | Interpolation;

type Course = { type: string; frames?: number[]; iterations?: number; toValue?: number };
type Running = { tag: number; onEnd: AppFunction; target: number; timer?: NodeJS.Timeout };

/** Numbers between two values, also those within a text such as "12deg" or a colour. */
function between(from: number | string, to: number | string, part: number) {
  if (typeof to === 'number') return Number(from) + part * (to - Number(from));
  // Numbers are paired by their place in the two texts, and the text around them comes from `to`.
  // From "0deg" to "90deg" at 0.5 gives "45deg". A number without a partner in `from` starts at 0.
  const numbers = String(from).match(/-?[\d.]+/g) ?? [];
  let at = 0;
  return to.replace(/-?[\d.]+/g, (number) => {
    const start = Number(numbers[at++] ?? 0);
    return String(start + part * (Number(number) - start));
  });
}

function interpolate(
  { inputRange, outputRange, extrapolateLeft, extrapolateRight }: Interpolation,
  value: number,
) {
  let end = 1;
  // Finds the stretch that holds the value. With the range [0, 1, 3] and the value 2, `end` goes
  // from 1 to 2, so the stretch is 1 to 3 and `part` is 0.5. Values outside the range use the
  // first or the last stretch.
  while (end < inputRange.length - 1 && value > (inputRange[end] ?? 0)) end += 1;
  const [from = 0, to = 0] = inputRange.slice(end - 1);
  // Two equal ends would divide by zero, so such a stretch stays at its start.
  let part = from === to ? 0 : (value - from) / (to - from);
  // Without "clamp", a part below 0 or above 1 is kept, and the line simply goes on past the
  // range.
  if (part < 0 && extrapolateLeft === 'clamp') part = 0;
  if (part > 1 && extrapolateRight === 'clamp') part = 1;
  return between(outputRange[end - 1] ?? 0, outputRange[end] ?? 0, part);
}

/** The native driver of `Animated`: a graph of values. An animation jumps to its end when its time is over. */
export function createAnimations(engine: Engine, record: PhoneRecord, views: ViewManager) {
  const nodes = new Map<number, Node>();
  // From a child to its parents, in the order they were connected. Only interpolations read it;
  // the other nodes carry the tags of their inputs themselves.
  const inputs = new Map<number, Set<number>>();
  // From a node's tag to its view's tag. A node has one view at a time: connecting it again
  // replaces the former one.
  const targets = new Map<number, number>();
  const running = new Map<number, Running>();

  const each = (values: Record<string, number>) =>
    Object.fromEntries(Object.entries(values).map(([key, tag]) => [key, current(tag)]));
  const numberOf = (tag?: number) => (tag === undefined ? 0 : Number(current(tag)));

  function current(tag: number): unknown {
    const node = nodes.get(tag);
    switch (node?.type) {
      case 'value':
        return node.value + (node.offset ?? 0);
      case 'interpolation':
        // The first parent still connected is the input; without one, `numberOf` gives 0.
        return interpolate(node, numberOf([...(inputs.get(tag) ?? [])][0]));
      case 'addition':
      case 'subtraction':
      case 'multiplication':
      case 'division':
        // Works from left to right: a subtraction of 10, 2 and 3 gives 5. There is no starting
        // value, so an empty `input` throws.
        return node.input.map(numberOf).reduce(sums[node.type]);
      case 'modulus':
        return numberOf(node.input) % node.modulus;
      case 'style':
        return each(node.style);
      case 'transform':
        return node.transforms.map(({ property, type, nodeTag, value }) => ({
          [property]: type === 'animated' ? current(nodeTag) : value,
        }));
      case 'props': {
        // The style's entries are laid flat among the properties and win over a property of the
        // same name.
        const { style, ...props } = each(node.props);
        return { ...props, ...(style as object) };
      }
      default:
        // A tag that isn't known, or was dropped, counts as 0, so a graph that is only half built
        // can be shown.
        return 0;
    }
  }

  function show() {
    for (const [tag, view] of targets) views.animate(view, current(tag) as Props);
  }

  function end(id: number, finished: boolean) {
    const animation = running.get(id);
    if (!animation) return;
    // Taken out before anything else happens, so a second end of the same id, by timer or by
    // `stopAnimation`, does nothing and `onEnd` is called once.
    running.delete(id);
    clearTimeout(animation.timer);
    const node = nodes.get(animation.tag);
    // If the node is gone or isn't a plain value, a spare object takes its place, so that the
    // script still hears of the end.
    const moved = node?.type === 'value' ? node : { value: 0, offset: 0 };
    // An animation that was stopped leaves the value as it is. The offset isn't part of the
    // target: with target 10 and offset 5 the node shows 15.
    if (finished) moved.value = animation.target;
    show();
    const { value, offset = 0 } = moved;
    engine.guard(() => animation.onEnd({ finished, value, offset }), 'animation');
  }

  const nothing = () => {};
  return {
    startOperationBatch: nothing,
    finishOperationBatch: show,
    createAnimatedNode(tag: number, node: Node) {
      // Stored as a copy, because `end` and the setters write into the node and mustn't change the
      // script's own object.
      nodes.set(tag, JSON.parse(JSON.stringify(node)));
      if (node.type !== 'style') return;
      for (const name of Object.keys(node.style))
        if (!movable.has(name)) record.errors.push(`The native driver can't move the style "${name}"`);
    },
    updateAnimatedNodeConfig: (tag: number, node: Node) =>
      void nodes.set(tag, JSON.parse(JSON.stringify(node))),
    connectAnimatedNodes: (parent: number, child: number) =>
      void inputs.set(child, (inputs.get(child) ?? new Set()).add(parent)),
    disconnectAnimatedNodes: (parent: number, child: number) => void inputs.get(child)?.delete(parent),
    connectAnimatedNodeToView(tag: number, view: number) {
      targets.set(tag, view);
      show();
    },
    // Unlike the connection above, this shows nothing by itself; the view gets its value at the
    // next `show`, such as the end of the batch.
    connectAnimatedNodeToShadowNodeFamily: (tag: number, view: View) => void targets.set(tag, view.tag),
    disconnectAnimatedNodeFromView: (tag: number) => void targets.delete(tag),
    restoreDefaultValues: nothing,
    // An animation still running on the node goes on, and its end reports the value 0.
    dropAnimatedNode(tag: number) {
      nodes.delete(tag);
      targets.delete(tag);
    },
    startAnimatingNode(id: number, tag: number, course: Course, onEnd: AppFunction) {
      const { type, frames = [], iterations = 1, toValue = 0 } = course;
      // 30 frames played twice take 1000 ms.
      const takes = (type === 'frames' ? frames.length * frameTakes : springTakes) * iterations;
      // What goes on for ever never ends by itself.
      const timer = iterations < 0 ? undefined : setTimeout(() => end(id, true), takes);
      running.set(id, { tag, onEnd, target: toValue, timer });
    },
    stopAnimation: (id: number) => end(id, false),
    getValue: (tag: number, callback: AppFunction) => callback(current(tag)),
    setAnimatedNodeValue(tag: number, value: number) {
      const node = nodes.get(tag);
      if (node?.type === 'value') node.value = value;
      show();
    },
    setAnimatedNodeOffset(tag: number, offset: number) {
      const node = nodes.get(tag);
      if (node?.type === 'value') node.offset = offset;
    },
    flattenAnimatedNodeOffset: nothing,
    extractAnimatedNodeOffset: nothing,
    startListeningToAnimatedNodeValue: nothing,
    stopListeningToAnimatedNodeValue: nothing,
    addAnimatedEventToView: nothing,
    removeAnimatedEventFromView: nothing,
    addListener: nothing,
    removeListeners: nothing,
  };
}
