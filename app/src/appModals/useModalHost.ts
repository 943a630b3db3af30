import { useLayoutEffect, useRef, useState } from 'react';
import { removeModalFromQueue } from '@/core/actions/modalQueueActions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { chooseShown, type Shown } from './shownEntry';

/** The dialog at the head of the queue, and the two ways in which its view closes it. */
export function useModalHost() {
  const modals = useAppSelector((state) => state.appModals.modals);
  const dispatch = useAppDispatch();
  const [last, setLast] = useState<Shown>({ entry: undefined, showing: 0 });
  const shown = chooseShown(last, modals);
  if (shown !== last) setLast(shown);

  // Only the view that is up may close, and only once: a second tap would call its owner again.
  const open = useRef(0);
  useLayoutEffect(() => {
    open.current = shown.entry ? shown.showing : 0;
  }, [shown]);

  const closing = (way: 'onClose' | 'onSuccess') => (result?: unknown) => {
    const { entry, showing } = shown;
    if (!entry || open.current !== showing) return;
    open.current = 0;
    setLast({ entry: undefined, showing });
    dispatch(removeModalFromQueue(entry.modalType));
    entry[way]?.(result);
  };

  return { ...shown, onClose: closing('onClose'), onSuccess: closing('onSuccess') };
}
