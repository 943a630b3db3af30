import { useEffect, useRef, useSyncExternalStore } from 'react';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { dialogs } from '@/ui/toast/topToasts';
import { useIsAnswerAwaited } from './awaitedAnswers';

/**
 * Opens a dialog once for each wish, as soon as no other one is up: the queue would drop it for good, and a join would
 * lie under it. It also waits while the user waits for an answer. Another value counts as another wish.
 */
export function useWaitingDialog(wish: unknown, show: () => void) {
  const { getState } = useAppStore();
  const isQueueEmpty = useAppSelector(({ appModals }) => appModals.modals.length === 0);
  const hasDialog = useSyncExternalStore(dialogs.subscribe, dialogs.isOn, dialogs.isOn);
  const isAnswerAwaited = useIsAnswerAwaited();
  const shown = useRef<unknown>(null);
  useEffect(() => {
    if (!wish) shown.current = null;
    // Another dialog that waited too may have been quicker.
    const isInTheWay = isAnswerAwaited || dialogs.isOn() || getState().appModals.modals.length > 0;
    if (!wish || shown.current === wish || isInTheWay) return;
    shown.current = wish;
    show();
  }, [wish, isQueueEmpty, hasDialog, isAnswerAwaited]);
}
