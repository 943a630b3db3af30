import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/**
 * Tells how far pages have been turned sideways. A browser reports the last movement 100 ms late. If the user
 * has left the screen by then, the pages are hidden and report 0, which would be the first one.
 */
export const whenScrolled =
  (follow: (x: number) => void) =>
  ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (nativeEvent.layoutMeasurement.width) follow(nativeEvent.contentOffset.x);
  };
