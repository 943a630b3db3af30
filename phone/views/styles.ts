/*
 * Hands a view's styles to a Yoga node by way of two tables: `words` for styles whose value is one
 * of a few words, and `lengths` for numbers, percentages and `auto`. `applyStyles` walks the
 * tables rather than the properties, so a property that stands in neither is passed over without a
 * complaint. A listed style with a value that doesn't fit goes to `refuse`, and the node keeps
 * what it had. The loop over `edges` completes `lengths` as the module loads, before a node can be
 * styled.
 */
import {
  Align,
  BoxSizing,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load';
import type { YogaNode } from './layout';
import type { Props } from './View';

/**
 * Shared by `alignItems`, `alignSelf` and `alignContent`, so a word added here is accepted for all
 * three.
 */
const alignments = {
  auto: Align.Auto,
  'flex-start': Align.FlexStart,
  center: Align.Center,
  'flex-end': Align.FlexEnd,
  stretch: Align.Stretch,
  baseline: Align.Baseline,
  'space-between': Align.SpaceBetween,
  'space-around': Align.SpaceAround,
  'space-evenly': Align.SpaceEvenly,
};
/**
 * Narrower than the alignments: `stretch` and `baseline` are missing, so `justifyContent` with
 * either is refused.
 */
const justifications = {
  'flex-start': Justify.FlexStart,
  center: Justify.Center,
  'flex-end': Justify.FlexEnd,
  'space-between': Justify.SpaceBetween,
  'space-around': Justify.SpaceAround,
  'space-evenly': Justify.SpaceEvenly,
};
const directions = {
  row: FlexDirection.Row,
  column: FlexDirection.Column,
  'row-reverse': FlexDirection.RowReverse,
  'column-reverse': FlexDirection.ColumnReverse,
};
const wraps = { wrap: Wrap.Wrap, nowrap: Wrap.NoWrap, 'wrap-reverse': Wrap.WrapReverse };
const displays = { none: Display.None, flex: Display.Flex, contents: Display.Contents };
const positions = {
  absolute: PositionType.Absolute,
  relative: PositionType.Relative,
  static: PositionType.Static,
};
const overflows = { visible: Overflow.Visible, hidden: Overflow.Hidden, scroll: Overflow.Scroll };
const boxes = { 'border-box': BoxSizing.BorderBox, 'content-box': BoxSizing.ContentBox };

/**
 * What `isLength` lets through; a percentage stays a string, which Yoga's setters read themselves.
 */
type Length = number | 'auto' | `${number}%`;
type Give<Value> = (node: YogaNode, value: Value) => void;

/** Styles with a word for a value: the words that a phone knows, and what Yoga does with their meaning. */
const wordStyle = <Meaning>(known: Record<string, Meaning>, give: Give<Meaning>) => ({
  known,
  // The cast holds only for a word in `known`, which `applyStyles` checks before it calls this.
  give: (node: YogaNode, word: string) => give(node, known[word] as Meaning),
});
/**
 * Each entry ties a table to one setter. Another style of this kind needs an entry here and no
 * change to `applyStyles`.
 */
const words = {
  alignItems: wordStyle(alignments, (node, value) => node.setAlignItems(value)),
  alignSelf: wordStyle(alignments, (node, value) => node.setAlignSelf(value)),
  alignContent: wordStyle(alignments, (node, value) => node.setAlignContent(value)),
  justifyContent: wordStyle(justifications, (node, value) => node.setJustifyContent(value)),
  flexDirection: wordStyle(directions, (node, value) => node.setFlexDirection(value)),
  flexWrap: wordStyle(wraps, (node, value) => node.setFlexWrap(value)),
  display: wordStyle(displays, (node, value) => node.setDisplay(value)),
  position: wordStyle(positions, (node, value) => node.setPositionType(value)),
  overflow: wordStyle(overflows, (node, value) => node.setOverflow(value)),
  boxSizing: wordStyle(boxes, (node, value) => node.setBoxSizing(value)),
};

/** Yoga's own methods are stricter about "auto" than its engine, which passes over it. */
const lengths: Record<string, Give<never>> = {
  width: (node, value) => node.setWidth(value),
  height: (node, value) => node.setHeight(value),
  minWidth: (node, value) => node.setMinWidth(value),
  minHeight: (node, value) => node.setMinHeight(value),
  maxWidth: (node, value) => node.setMaxWidth(value),
  maxHeight: (node, value) => node.setMaxHeight(value),
  flexBasis: (node, value) => node.setFlexBasis(value),
  flex: (node, value) => node.setFlex(value),
  flexGrow: (node, value) => node.setFlexGrow(value),
  flexShrink: (node, value) => node.setFlexShrink(value),
  // Yoga prefers the gap of a row or column to the one for all gutters, whichever is set first, so
  // the order of these three doesn't matter.
  gap: (node, value) => node.setGap(Gutter.All, value),
  rowGap: (node, value) => node.setGap(Gutter.Row, value),
  columnGap: (node, value) => node.setGap(Gutter.Column, value),
};

/**
 * The keys are the parts that vary in the names of styles: `Top` leads to `marginTop`,
 * `paddingTop`, `borderTopWidth` and `top`.
 */
const edges = {
  '': Edge.All,
  Horizontal: Edge.Horizontal,
  Vertical: Edge.Vertical,
  Start: Edge.Start,
  End: Edge.End,
  Left: Edge.Left,
  Top: Edge.Top,
  Right: Edge.Right,
  Bottom: Edge.Bottom,
};
// The order of the sides is free, since Yoga itself lets a narrower edge win: with `padding: 10`
// and `paddingTop: 4`, the top gets 4 and the other sides 10.
for (const [side, edge] of Object.entries(edges)) {
  lengths[`margin${side}`] = (node, value) => node.setMargin(edge, value);
  lengths[`padding${side}`] = (node, value) => node.setPadding(edge, value);
  lengths[`border${side}Width`] = (node, value) => node.setBorder(edge, value);
  const place = side ? side[0]?.toLowerCase() + side.slice(1) : 'inset';
  // A pair has no bare name as `top` or `left` has, so `Horizontal` becomes `insetHorizontal`.
  const isPair = side === 'Horizontal' || side === 'Vertical';
  lengths[isPair ? `inset${side}` : place] = (node, value: Length) => {
    // `auto` passes as a length, so it isn't refused, but the edge is left unset.
    if (value !== 'auto') node.setPosition(edge, value);
  };
}

/**
 * Takes 12, `auto`, `50%` and `-12.5%`; strings such as `12` or `12px` fail and are refused.
 */
const isLength = (value: unknown): value is Length =>
  typeof value === 'number' || value === 'auto' || /^-?[\d.]+%$/.test(String(value));

/**
 * A number stays as it is, `16/9` gives about 1.78, and `2` gives 2, because a missing height
 * counts as 1.
 */
function ratioOf(value: unknown) {
  if (typeof value === 'number') return value;
  const [width = 1, height = 1] = String(value).split('/').map(Number);
  return width / height;
}

/** Gives one Yoga node the styles of a view; `refuse` hears of those that a phone doesn't know. */
export function applyStyles(node: YogaNode, props: Props, refuse: (name: string, value: unknown) => void) {
  for (const [name, { known, give }] of Object.entries(words)) {
    const value = props[name];
    // Null and undefined mean that the style isn't set, which is no reason to complain.
    if (value == null) continue;
    if (String(value) in known) give(node, String(value));
    else refuse(name, value);
  }
  for (const [name, give] of Object.entries(lengths)) {
    const value = props[name];
    if (value == null) continue;
    // The setters take different types, which the table can only hold as `Give<never>`; hence the
    // cast, with `isLength` as the check at run time.
    if (isLength(value)) give(node, value as never);
    else refuse(name, value);
  }
  // Kept out of `lengths`, whose check would refuse a ratio written as `16/9`.
  if (props.aspectRatio != null) node.setAspectRatio(ratioOf(props.aspectRatio));
}
