import { Image } from 'expo-image';
import type { PictureProps } from './PictureProps';

/** Kept on the device for as long as there is room. The browser has a twin with the same properties. */
export function Picture({ uri, source, ...props }: PictureProps) {
  return <Image {...props} source={source ?? { uri }} recyclingKey={uri} cachePolicy="memory-disk" />;
}
