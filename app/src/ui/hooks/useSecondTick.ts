import { useSyncExternalStore } from 'react';
import { secondTicker } from './secondTicker';

/** Redraws once a second and gives the time of the tick, in milliseconds since the epoch. */
export const useSecondTick = (): number =>
  useSyncExternalStore(secondTicker.subscribe, secondTicker.now, secondTicker.now);
