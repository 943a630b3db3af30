import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';
import type { PictureProps } from './PictureProps';

/** One element: lists hold many pictures, and those of `expo-image` take three elements each. */
export function Picture({ uri, contentFit = 'cover', testID, accessibilityLabel, style }: PictureProps) {
  return (
    <img
      src={uri}
      alt=""
      aria-label={accessibilityLabel}
      data-testid={testID}
      draggable={false}
      style={{ flexShrink: 0, objectFit: contentFit, ...(StyleSheet.flatten(style) as CSSProperties) }}
    />
  );
}
