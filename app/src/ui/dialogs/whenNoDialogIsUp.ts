import type { AppStore } from '@/core/store/appStore';
import { watchUser } from '@/core/store/watchUser';
import { whenClear } from '../toast/whenClear';

/**
 * For what its user must learn, such as the end of a payment: the queue drops a dialog that comes while another one is
 * up. Calls `tell` at once when there is none, and never for the next user.
 */
export function whenNoDialogIsUp({ getState, subscribe }: AppStore, tell: () => void) {
  // The queue counts, not what is drawn: the splash draws no dialog, while one waits there for its user.
  const isOn = () => getState().appModals.modals.length > 0;
  if (!isOn()) return tell();
  const hasLeft = watchUser(getState);
  whenClear(() => hasLeft() || tell(), 0, { isOn, subscribe });
}
