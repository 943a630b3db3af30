import type { CSSProperties, SyntheticEvent } from 'react';
import { StyleSheet } from 'react-native';
import type { PictureProps } from './PictureProps';

/** In the browser's bundle a picture of ours is a record with its address. */
const addressOf = (source: unknown) => (source as { uri: string } | undefined)?.uri;

/** What every view starts with on a phone, but an `<img>` doesn't. */
const view: CSSProperties = {
  position: 'relative',
  boxSizing: 'border-box',
  flexShrink: 0,
  minWidth: 0,
  minHeight: 0,
  borderStyle: 'solid',
  borderWidth: 0,
};

type Length = string | number | undefined;
const css = (length: string | number) => (typeof length === 'number' ? `${length}px` : length);

/** Held at two sides, a phone's picture stretches between them; an `<img>` would keep its own size. */
const between = (from: Length, to: Length) =>
  from === undefined || to === undefined ? undefined : `calc(100% - ${css(from)} - ${css(to)})`;

function placeOf({ position, left, right, top, bottom }: CSSProperties): CSSProperties {
  return position === 'absolute' ? { width: between(left, right), height: between(top, bottom) } : {};
}

/** A browser would draw its sign for a broken picture. */
const hide = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
  currentTarget.style.visibility = 'hidden';
};

/** One element: lists hold many pictures, and those of `expo-image` take three elements each. */
export function Picture({ uri, source, testID, accessibilityLabel, style, ...look }: PictureProps) {
  const { contentFit = 'cover', contentPosition } = look;
  const own = StyleSheet.flatten(style) as CSSProperties;
  const address = uri ?? addressOf(source);
  return (
    <img
      key={address}
      src={address}
      onError={hide}
      alt=""
      aria-label={accessibilityLabel}
      data-testid={testID}
      draggable={false}
      style={{ ...view, objectFit: contentFit, objectPosition: contentPosition, ...placeOf(own), ...own }}
    />
  );
}
