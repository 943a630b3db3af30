import type { AppStore } from '@/core/store/appStore';
import { selectUserId } from '@/core/store/selectors/user';
import { watchUser } from '@/core/store/watchUser';
import { whenClear } from '../toast/whenClear';

/**
 * For what its user must learn, such as the end of a payment: the queue drops a dialog that comes while another one is
 * up. Calls `tell` at once when there is none, and never for the next user. `isLate`: it comes up by itself, and the
 * finger may be on its way to something below.
 */
export function whenNoDialogIsUp({ getState, subscribe }: AppStore, tell: (isLate: boolean) => void) {
  // The queue counts, not what is drawn: the splash draws no dialog, while one waits there for its user.
  const isUp = () => getState().appModals.modals.length > 0;
  if (!isUp()) return tell(false);
  const hasLeft = watchUser(getState);
  // Whoever has to log in by hand is nobody until then.
  const isOn = () => isUp() || !selectUserId(getState());
  whenClear(() => hasLeft() || tell(true), 0, { isOn, subscribe });
}
