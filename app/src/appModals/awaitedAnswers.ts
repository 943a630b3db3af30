import { useEffect, useSyncExternalStore } from 'react';
import { Presence } from '@/core/helpers/Presence';

const awaited = new Presence();
/** Milliseconds within which a dialog with the answer itself is up: it goes before those that wait. */
const OPENS = 300;

/** Until the answer is there, dialogs that come by themselves wait: a refusal would be lost behind them. */
export function useAwaitsAnswer(isAwaited: boolean) {
  useEffect(() => {
    if (!isAwaited) return;
    const end = awaited.enter();
    return () => void setTimeout(end, OPENS);
  }, [isAwaited]);
}

export const useIsAnswerAwaited = () => useSyncExternalStore(awaited.subscribe, awaited.isAny, awaited.isAny);
