import { ActionTypes } from '@/core/actions/ActionTypes';
import { removeModalFromQueue } from '@/core/actions/modalQueueActions';
import type { CheckLoginResponse } from '@/core/records/login';
import { ModalTypes } from '@/core/store/modalTypes';
import type { StoreAccess } from '@/core/store/storeAccess';
import { closeDialogs } from '@/shell/services/deeplinks/closeDialogs';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { renewSocket } from '@/shell/services/sockets/openMainSocket';
import { goHome } from '@/ui/web/goHome';

/**
 * A user is back with a new session: their screens go on with it, and nothing lies over them any more. `isStuck`: the
 * one in front can't go on, and gives way to the lobby.
 */
export function returnToScreens(
  store: StoreAccess,
  { ssid }: CheckLoginResponse,
  deeplinkData: Record<string, unknown> | null,
  isStuck: boolean,
) {
  closeDialogs(store);
  // `closeDialogs` leaves the question that has led here, because the user can't close it.
  store.dispatch(removeModalFromQueue(ModalTypes.LogInAgain));
  store.dispatch({ type: ActionTypes.SET_CONFIG_DATA, payload: { ssid } });
  renewSocket(ssid);
  if (isStuck) goHome();
  DeepLinkManager.goOn(deeplinkData);
}
