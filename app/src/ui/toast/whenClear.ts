import { overlays } from './topToasts';

type Cover = { isOn: () => boolean; subscribe: (listener: () => void) => () => void };

/**
 * Calls `act` once nothing has covered the screens for `calm` milliseconds: no toast and no dialog, unless
 * `cover` says otherwise. Returns the way to cancel it.
 */
export function whenClear(act: () => void, calm = 0, cover: Cover = overlays): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stop = () => {
    clearTimeout(timer);
    unsubscribe();
  };
  const look = () => {
    clearTimeout(timer);
    if (cover.isOn()) return;
    timer = setTimeout(() => {
      stop();
      act();
    }, calm);
  };
  const unsubscribe = cover.subscribe(look);
  look();
  return stop;
}
