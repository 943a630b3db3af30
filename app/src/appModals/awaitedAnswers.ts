import { useEffect, useSyncExternalStore } from 'react';

const awaited = new Set<object>();
const listeners = new Set<() => void>();

function tell() {
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Until the answer is there, dialogs that come by themselves wait: a refusal would be lost behind them. */
export function useAwaitsAnswer(isAwaited: boolean) {
  useEffect(() => {
    if (!isAwaited) return;
    const answer = {};
    awaited.add(answer);
    tell();
    return () =>
      // What it says comes first.
      void setTimeout(() => {
        awaited.delete(answer);
        tell();
      });
  }, [isAwaited]);
}

const isAnyAwaited = () => awaited.size > 0;
export const useIsAnswerAwaited = () => useSyncExternalStore(subscribe, isAnyAwaited, isAnyAwaited);
