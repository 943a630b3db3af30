import type { Piece } from './texts';

export type Point = { x: number; y: number };
export type Size = { width: number; height: number };
export type Frame = Point & Size;

/** What the app gives a view, styles and all in one; native code reads of it what it knows. */
export type Props = Partial<Piece> & {
  testID?: string;
  opacity?: number;
  overflow?: string;
  display?: string;
  pointerEvents?: string;
  zIndex?: number;
  transform?: unknown;
  numberOfLines?: number;
  includeFontPadding?: boolean;
  horizontal?: boolean;
  contentOffset?: Point;
  width?: number | string;
  height?: number | string;
  accessible?: boolean;
  [name: string]: unknown;
};

/** A native view. A changed one is a copy with the same tag. */
export type View = { tag: number; name: string; props: Props; handle?: unknown; children: View[] };

export const nowhere: Frame = { x: 0, y: 0, width: 0, height: 0 };

/** Views that cover the whole window, whatever they lie in. */
export const isWindow = ({ name }: View) => /ModalHostView|FullWindowOverlay/.test(name);
export const isScroller = ({ name }: View) => /ScrollView$/.test(name) && !/Content/.test(name);
export const isText = ({ name }: View) => /^(RCTText|Paragraph|RCTSelectableText)$/.test(name);
export const isInput = ({ name }: View) => /TextInput/.test(name);

export const textOf = (view: View): string =>
  view.name === 'RCTRawText' ? String(view.props.text ?? '') : view.children.map(textOf).join('');

export const middleOf = ({ x, y, width, height }: Frame): Point => ({ x: x + width / 2, y: y + height / 2 });
export const holds = ({ x, y, width, height }: Frame, point: Point) =>
  point.x >= x && point.x <= x + width && point.y >= y && point.y <= y + height;

/** Of screens that lie over each other the last one is seen, and of tabs the one in front. */
export const isBehind = ({ tag, props }: View, parent?: View) =>
  props.activityState === 0 || (parent?.name === 'RNSScreenStack' && parent.children.at(-1)?.tag !== tag);
