import { useEffect, useSyncExternalStore } from 'react';
import { Presence } from '@/core/helpers/Presence';

const awaited = new Presence();

/** Until the answer is there, dialogs that come by themselves wait: a refusal would be lost behind them. */
export function useAwaitsAnswer(isAwaited: boolean) {
  useEffect(() => {
    if (!isAwaited) return;
    const end = awaited.enter();
    // In the next task, so that a dialog with the answer itself opens before those that wait.
    return () => void setTimeout(end);
  }, [isAwaited]);
}

export const useIsAnswerAwaited = () => useSyncExternalStore(awaited.subscribe, awaited.isAny, awaited.isAny);
