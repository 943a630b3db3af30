import { overlays } from './topToasts';

/**
 * One thing after the other: acts once no toast and no dialog has lain over the screens for so many milliseconds.
 * Gives the way to call it off.
 */
export function whenClear(act: () => void, calm = 0): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stop = () => {
    clearTimeout(timer);
    unsubscribe();
  };
  const look = () => {
    clearTimeout(timer);
    if (overlays.isOn()) return;
    timer = setTimeout(() => {
      stop();
      act();
    }, calm);
  };
  const unsubscribe = overlays.subscribe(look);
  look();
  return stop;
}
