/*
 * Translates parts of a view's look into CSS: lengths, transforms, borders, shadows and gradients.
 * Helpers may return null or undefined for what does not apply, because styled drops such entries
 * when it joins the styles. The joined text is already escaped for use in a style attribute, so it
 * must not be escaped again.
 */
import type { PlatformName } from '../devices';
import type { Props } from '../views/View';
import { css, escaped } from './colours';

const sides = ['Top', 'Right', 'Bottom', 'Left'];
const corners = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'];

export type Styles = Record<string, unknown>;

/**
 * Bare numbers are layout units and become px; strings such as 50% pass unchanged.
 */
export const long = (value: unknown) => (typeof value === 'number' ? `${value}px` : value);

export const styled = (styles: Styles) =>
  escaped(
    Object.entries(styles)
      .filter(([, value]) => value != null && value !== '')
      .map(([name, value]) => `${name}: ${value}`)
      .join('; '),
  );

export function turned(transform: unknown) {
  if (!Array.isArray(transform)) return null;
  // The order of steps is kept, as it changes the result: translateX 5 then scale 2 becomes
  // translateX(5px) scale(2).
  return transform
    .flatMap((step) => Object.entries<unknown>(step ?? {}))
    .map(([name, value]) => {
      if (name === 'matrix') return `matrix3d(${[...(value as number[])].join(',')})`;
      // Only distances take px. Scales stay bare numbers, and angles come as strings with their
      // own unit.
      const isWay = /^(translate|perspective)/.test(name);
      return `${name}(${isWay ? [value].flat().map(long).join(',') : value})`;
    })
    .join(' ');
}

export function border(look: Props) {
  const styles: Styles = {};
  for (const side of sides) {
    const pair = side === 'Top' || side === 'Bottom' ? 'Vertical' : 'Horizontal';
    // The narrowest setting wins: the side, then its pair, then the whole border. With ??, a side
    // set to 0 stays without a line even when borderWidth is 2.
    const width = look[`border${side}Width`] ?? look[`border${pair}Width`] ?? look.borderWidth;
    const colour = css(look[`border${side}Color`] ?? look.borderColor) ?? 'black';
    if (width) styles[`border-${side.toLowerCase()}`] = `${width}px ${look.borderStyle ?? 'solid'} ${colour}`;
  }
  // A gradient has the radii of its corners in pairs, for each way.
  const pairs = look.borderRadii as number[] | undefined;
  // The corners are listed in the order CSS reads them. Of each pair only the first radius is
  // used, so BottomRight, at 2, reads index 4.
  const radii = corners.map(
    (corner, at) => pairs?.[2 * at] ?? look[`border${corner}Radius`] ?? look.borderRadius ?? 0,
  );
  if (radii.some(Boolean)) styles['border-radius'] = radii.map(long).join(' ');
  return styles;
}

type Shadow = {
  inset?: boolean;
  offsetX: number;
  offsetY: number;
  blurRadius?: number;
  spreadDistance?: number;
  color?: unknown;
};

export function shadow({ boxShadow, elevation, backgroundColor }: Props, platform: PlatformName) {
  if (Array.isArray(boxShadow) && boxShadow.length)
    return (boxShadow as Shadow[])
      .map((one) =>
        [
          one.inset ? 'inset' : '',
          ...[one.offsetX, one.offsetY, one.blurRadius ?? 0, one.spreadDistance ?? 0].map(long),
          css(one.color) ?? 'black',
        ].join(' '),
      )
      .join(', ');
  // Android's own: of what has a ground.
  const isRaised = platform === 'android' && elevation && backgroundColor;
  // An elevation of 4 gives a shadow 2px down with a blur of 4px.
  return isRaised ? `0 ${Number(elevation) / 2}px ${elevation}px #0004` : null;
}

export function gradient(look: Props) {
  const { colors, locations, startPoint, endPoint } = look as Record<string, number[] | undefined>;
  // Without points the gradient runs from the middle of the top edge to the middle of the bottom
  // edge.
  const [[fromX = 0, fromY = 0], [toX = 0, toY = 0]] = [startPoint ?? [0.5, 0], endPoint ?? [0.5, 1]];
  const turn = Math.atan2(toY - fromY, toX - fromX);
  const stops = [...(colors ?? [])].map((colour, at) =>
    locations ? `${css(colour)} ${(locations[at] ?? 0) * 100}%` : css(colour),
  );
  // CSS counts degrees clockwise from upwards, atan2 from the right with y downwards, hence the 90
  // added: the default way down is 90 by atan2 and 180deg in CSS.
  return `linear-gradient(${(turn * 180) / Math.PI + 90}deg, ${stops.join(', ')})`;
}
