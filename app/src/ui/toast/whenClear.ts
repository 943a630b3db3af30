import { overlays } from './topToasts';

type Cover = { isOn: () => boolean; subscribe: (listener: () => void) => () => void };

/**
 * One thing after the other: acts once nothing has lain over the screens for so many milliseconds, as usual no toast
 * and no dialog. Gives the way to call it off.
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
