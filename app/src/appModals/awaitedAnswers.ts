import { useEffect, useSyncExternalStore } from 'react';
import { Presence } from '@/core/helpers/Presence';

const awaited = new Presence();

/** Until the answer is there, dialogs that come by themselves wait: a refusal would be lost behind them. */
export function useAwaitsAnswer(isAwaited: boolean) {
  useEffect(() => {
    if (!isAwaited) return;
    const end = awaited.enter();
    // What it says comes first.
    return () => void setTimeout(end);
  }, [isAwaited]);
}

export const useIsAnswerAwaited = () => useSyncExternalStore(awaited.subscribe, awaited.isAny, awaited.isAny);
