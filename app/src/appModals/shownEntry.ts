import { deepEqual } from '@/core/helpers/deepEqual';
import type { ModalQueueEntry } from '@/core/store/modalTypes';

/** `showing` counts the views that were created: each entry gets one of its own. */
export type Shown = { entry: ModalQueueEntry | undefined; showing: number };

/** The queue's first entry. One that equals what is up leaves the view alone. */
export function chooseShown(shown: Shown, modals: readonly ModalQueueEntry[]): Shown {
  const [head] = modals;
  if (!head) return shown.entry ? { ...shown, entry: undefined } : shown;
  if (shown.entry && deepEqual(shown.entry, head)) return shown;
  return { entry: head, showing: shown.showing + 1 };
}
