import type { ImageStyle, StyleProp } from 'react-native';

/** A picture of the service's; one that the client brings along is an `Image`. */
export type PictureProps = {
  uri: string;
  contentFit?: 'cover' | 'contain';
  testID?: string;
  accessible?: boolean;
  accessibilityLabel?: string;
  style: StyleProp<ImageStyle>;
};
