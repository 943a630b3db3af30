/*
 * Turns a tree of native SVG views into SVG markup. The outer element comes from drawing, and part
 * then walks down the children, handing gradients to one helper and the paint of shapes to
 * another. Native props carry numbers where SVG has words, so small tables translate them. An
 * attribute whose value is null or undefined is left out, which lets the browser inherit it or use
 * its default.
 */
import type { View } from '../views/View';
import { css, escaped } from './colours';

/**
 * The native number is the position in the list: a strokeLinecap of 1 is round.
 */
const caps = ['butt', 'round', 'square'];
const joins = ['miter', 'round', 'bevel'];
const brushKinds = { reference: 1, current: 2 };

/** The elements of a drawing, and the properties that a browser calls the same. */
const shapes: Record<string, [tag: string, ...own: string[]]> = {
  RNSVGGroup: ['g'],
  RNSVGPath: ['path', 'd'],
  RNSVGRect: ['rect', 'x', 'y', 'width', 'height', 'rx', 'ry'],
  RNSVGCircle: ['circle', 'cx', 'cy', 'r'],
  RNSVGEllipse: ['ellipse', 'cx', 'cy', 'rx', 'ry'],
  RNSVGLine: ['line', 'x1', 'y1', 'x2', 'y2'],
  RNSVGDefs: ['defs'],
};
const gradients: Record<string, string> = {
  RNSVGLinearGradient: 'linearGradient',
  RNSVGRadialGradient: 'radialGradient',
};

type Brush = { type: number; brushRef?: string; payload?: unknown };
type DrawingProps = {
  name?: string;
  propList?: string[];
  strokeLinecap?: number;
  strokeLinejoin?: number;
  strokeDasharray?: unknown[];
  matrix?: number[];
  gradient?: number[];
  [name: string]: unknown;
};

function brush(value: unknown) {
  // Plain colours need no unpacking. Null ends as undefined here, which painted turns into none.
  if (value == null || typeof value !== 'object') return css(value);
  const { type, brushRef, payload } = value as Brush;
  if (type === brushKinds.reference) return `url(#${brushRef})`;
  return type === brushKinds.current ? 'currentColor' : css(payload);
}

const attributes = (values: Record<string, unknown>) =>
  Object.entries(values)
    .filter(([, value]) => value != null)
    .map(([name, value]) => `${name}="${escaped(value)}"`)
    .join(' ');

function painted(props: DrawingProps) {
  // The propList names what an element sets itself. Without that test a shape would write
  // fill="none" and hide the fill it should inherit from its group.
  const owns = (name: string) => props.propList?.includes(name);
  return {
    fill: owns('fill') ? (brush(props.fill) ?? 'none') : null,
    stroke: owns('stroke') ? (brush(props.stroke) ?? 'none') : null,
    'stroke-width': owns('strokeWidth') ? props.strokeWidth : null,
    'stroke-linecap': caps[props.strokeLinecap ?? -1],
    'stroke-linejoin': joins[props.strokeLinejoin ?? -1],
    'stroke-dasharray': props.strokeDasharray?.join(' '),
    'fill-opacity': props.fillOpacity,
    'stroke-opacity': props.strokeOpacity,
    'fill-rule': props.fillRule === 0 ? 'evenodd' : null,
    'clip-path': props.clipPath && `url(#${props.clipPath})`,
    transform: props.matrix && `matrix(${[...props.matrix].join(' ')})`,
    opacity: props.opacity,
  };
}

function gradient(tag: string, props: DrawingProps) {
  const stops: string[] = [];
  // Offsets and colours alternate in one flat list, hence the step of two: [0, red, 1, blue] gives
  // a stop at 0 and a stop at 1.
  for (let at = 0; at < (props.gradient?.length ?? 0); at += 2)
    stops.push(`<stop offset="${props.gradient?.[at]}" stop-color="${css(props.gradient?.[at + 1])}"/>`);
  // SVG's radial gradient has a single radius r, which rx supplies here.
  const { x1, y1, x2, y2, cx, cy, rx: r } = props;
  // Without this attribute a browser measures the gradient against the bounding box of the shape.
  const gradientUnits = props.gradientUnits === 1 ? 'userSpaceOnUse' : null;
  const about = attributes({ id: props.name, x1, y1, x2, y2, cx, cy, r, gradientUnits });
  return `<${tag} ${about}>${stops.join('')}</${tag}>`;
}

function part(view: View): string {
  const props = view.props as DrawingProps;
  // Children are written first, since a clip path, a shape and an unlisted view all wrap or pass
  // on the same markup.
  const inner = view.children.map(part).join('');
  if (view.name === 'RNSVGClipPath') return `<clipPath id="${props.name}">${inner}</clipPath>`;
  const kind = gradients[view.name];
  if (kind) return gradient(kind, props);
  const [tag, ...own] = shapes[view.name] ?? [];
  // A view that is not in the table adds no element, but its children still appear.
  if (!tag) return inner;
  const placed = Object.fromEntries(own.map((key) => [key, props[key]]));
  return `<${tag} ${attributes({ ...placed, ...painted(props) })}>${inner}</${tag}>`;
}

/** A drawing of `react-native-svg` as a browser's. */
export function drawing({ props, children }: View) {
  const { vbWidth, vbHeight, minX = 0, minY = 0, align = 'xMidYMid', meetOrSlice } = props;
  // The number 2 stretches the drawing, 1 fills and crops, and anything else fits it whole, so
  // with nothing set the result is xMidYMid meet.
  const fit = meetOrSlice === 2 ? 'none' : `${align} ${meetOrSlice === 1 ? 'slice' : 'meet'}`;
  const about = attributes({
    viewBox: vbWidth ? [minX, minY, vbWidth, vbHeight].join(' ') : null,
    preserveAspectRatio: fit,
    style: `position: absolute; width: 100%; height: 100%; color: ${css(props.color) ?? 'black'}`,
  });
  return `<svg ${about}>${children.map(part).join('')}</svg>`;
}
