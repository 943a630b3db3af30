import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { ListPlace } from './LongListProps';

/** So long without movement is rest, in ms. Phones tell only of flings that end, browsers not even of those. */
const REST = 100;

export function useRest(onRest: ((place: ListPlace) => void) | undefined) {
  const latest = useRef(onRest);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    latest.current = onRest;
  }, [onRest]);
  useEffect(() => () => clearTimeout(timer.current), []);

  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = { offset: nativeEvent.contentOffset.y, height: nativeEvent.layoutMeasurement.height };
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current?.(place), REST);
  };
}
