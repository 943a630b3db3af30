import { useSyncExternalStore } from 'react';
import { secondTicker } from './secondTicker';

/** Redraws once a second and gives the service's time at the tick, in milliseconds. */
export const useSecondTick = (): number =>
  useSyncExternalStore(secondTicker.subscribe, secondTicker.now, secondTicker.now);

const dontListen = () => () => {};

/** Asks a question of the time once a second while `isOpen`, and redraws only when the answer changes. */
export const useAnswerInTime = <Answer extends string | number | boolean>(
  isOpen: boolean,
  answer: (now: number) => Answer,
): Answer => {
  const ask = () => answer(secondTicker.now());
  return useSyncExternalStore(isOpen ? secondTicker.subscribe : dontListen, ask, ask);
};
