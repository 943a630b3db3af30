import { useEffect, useRef } from 'react';
import { useAppSelector, useAppStore } from '@/core/store/hooks';

/**
 * Shows a dialog once for each wish, as soon as no other is in its way: the queue would drop it, and nobody
 * would ever see it.
 */
export function useWaitingDialog(isWanted: boolean, show: () => void) {
  const { getState } = useAppStore();
  const isQueueEmpty = useAppSelector(({ appModals }) => appModals.modals.length === 0);
  const isShown = useRef(false);
  useEffect(() => {
    if (!isWanted) isShown.current = false;
    // Another dialog that waited too may have been quicker.
    const isInTheWay = getState().appModals.modals.length > 0;
    if (!isWanted || isShown.current || isInTheWay) return;
    isShown.current = true;
    show();
  }, [isWanted, isQueueEmpty]);
}
