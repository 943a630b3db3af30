import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/**
 * Tells how far pages have been turned sideways. A browser reports the last movement 100 ms late: when the screen has
 * been left by then, hidden pages seem to stand at the first one.
 */
export const whenScrolled =
  (follow: (x: number) => void) =>
  ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (nativeEvent.layoutMeasurement.width) follow(nativeEvent.contentOffset.x);
  };
