import type { ImageStyle, StyleProp } from 'react-native';

/** One of the service's by its address, or one that the client brings along. */
type Origin = { uri: string; source?: undefined } | { uri?: undefined; source: number };

export type PictureProps = Origin & {
  contentFit?: 'cover' | 'contain' | 'fill';
  /** The side that stays when the picture is cut. */
  contentPosition?: 'left' | 'top';
  testID?: string;
  accessible?: boolean;
  accessibilityLabel?: string;
  style: StyleProp<ImageStyle>;
};
