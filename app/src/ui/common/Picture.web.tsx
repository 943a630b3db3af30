import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';
import type { PictureProps } from './PictureProps';

/** What the browser's bundle has for a file of ours. */
const addressOf = (source: unknown) => (source as { uri: string } | undefined)?.uri;

/** One element: lists hold many pictures, and those of `expo-image` take three elements each. */
export function Picture({ uri, source, testID, accessibilityLabel, style, ...look }: PictureProps) {
  const { contentFit = 'cover', contentPosition } = look;
  const place = { flexShrink: 0, objectFit: contentFit, objectPosition: contentPosition };
  return (
    <img
      src={uri ?? addressOf(source)}
      alt=""
      aria-label={accessibilityLabel}
      data-testid={testID}
      draggable={false}
      style={{ ...place, ...(StyleSheet.flatten(style) as CSSProperties) }}
    />
  );
}
