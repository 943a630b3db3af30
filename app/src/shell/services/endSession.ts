import { keyValueStore } from '@kestrinauth/storage/keyValueStore';
import { secureStore } from '@kestrinauth/storage/secureStore';
import { ActionTypes } from '@/core/actions/ActionTypes';
import { updateBundleData } from '@/core/actions/bundleActions';
import { hideCoinsModal } from '@/core/actions/coinsModalActions';
import { clearSelectedFilters } from '@/core/actions/contestFilterActions';
import { hideTooltip } from '@/core/actions/headerTooltipActions';
import { removeModalFromQueue } from '@/core/actions/modalQueueActions';
import { hideModal } from '@/core/actions/pexoModalActions';
import { hidePrizeModal } from '@/core/actions/prizeModalActions';
import { clearOutPDOData } from '@/core/actions/productDrivenOverlayActions';
import { AsyncKeys } from '@/core/constants/AsyncKeys';
import type { StoreAccess } from '@/core/store/storeAccess';

type Logout = (isTQLogout?: boolean) => void;

/** What the phone remembers of a user, besides the credential. Their name stays, to greet them at the login. */
const USER_KEYS = [
  AsyncKeys.FB_LOGGED_IN,
  AsyncKeys.USER_ID,
  AsyncKeys.LOGGED_IN_TYPE,
  AsyncKeys.COOKIES_LIST,
  AsyncKeys.APPLE_LOGGED_IN,
  AsyncKeys.ADDRESS_FORM_CACHE_DATA,
  AsyncKeys.PRIVATE_CONTEST_FORM_DATA,
  AsyncKeys.KYC_MODAL_SHOWN,
  AsyncKeys.CHALLENGER_ACCORDIAN_QUE_SHOWN,
];

let logout: Logout | null = null;

/** The start-up container's logout, as long as a logged-in root is shown. */
export function publishLogout(logoutFn: Logout | null) {
  logout = logoutFn;
}

export async function forgetUser() {
  await Promise.all([secureStore.removeItem(AsyncKeys.PASSWORD), keyValueStore.multiRemove(USER_KEYS)]);
}

/**
 * Empties the slices of a user that `RESET_STORE` leaves alone: neither a pending join nor an open dialog may
 * meet the next user.
 */
export function forgetPendingWork({ dispatch, getState }: StoreAccess) {
  dispatch({ type: ActionTypes.RESET_JOIN_FLOW });
  dispatch({ type: ActionTypes.RESET_PASS_PURCHASE_IN_PROGRESS });
  dispatch(updateBundleData({}));
  dispatch({ type: ActionTypes.RESET_CHALLENGER_STATE });
  dispatch(clearSelectedFilters());
  for (const { modalType } of getState().appModals.modals) dispatch(removeModalFromQueue(modalType));
  for (const hide of [hideModal, hideTooltip, hideCoinsModal, hidePrizeModal, clearOutPDOData])
    dispatch(hide());
}

/** Every road out of a session. The credential goes first, so that the login package does not find it. */
export async function endSession(store: StoreAccess) {
  // A second press may get here when the first has already taken the root away.
  const leave = logout;
  await forgetUser();
  store.dispatch({ type: ActionTypes.RESET_STORE });
  forgetPendingWork(store);
  leave?.();
}
