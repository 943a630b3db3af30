import { serviceNow } from '@/core/helpers/serviceClock';

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;
let now = 0;

function tick() {
  now = serviceNow();
  for (const listener of [...listeners]) listener();
}

/** The client's one timer a second. It runs while somebody listens. */
export const secondTicker = {
  subscribe(listener: () => void) {
    listeners.add(listener);
    // Otherwise a time from before the pause would be given until the first tick.
    secondTicker.now();
    timer ??= setInterval(tick, 1000);
    return () => {
      listeners.delete(listener);
      if (listeners.size) return;
      clearInterval(timer);
      timer = undefined;
    };
  },
  /** The service's time at the last tick, in milliseconds; while nothing ticks, the current second. */
  now() {
    if (!timer) now = Math.floor(serviceNow() / 1000) * 1000;
    return now;
  },
};
