import { keyValueStore } from '@kestrinauth/storage/keyValueStore';
import { secureStore } from '@kestrinauth/storage/secureStore';
import { updateBundleData } from '@/core/actions/bundleActions';
import { resetChallenges } from '@/core/actions/challengerActions';
import { hideCoinsModal } from '@/core/actions/coinsModalActions';
import { clearSelectedFilters } from '@/core/actions/contestFilterActions';
import { hideTooltip } from '@/core/actions/headerTooltipActions';
import { resetJoinFlow } from '@/core/actions/joinFlowActions';
import { removeModalFromQueue } from '@/core/actions/modalQueueActions';
import { hideModal } from '@/core/actions/pexoModalActions';
import { hidePrizeModal } from '@/core/actions/prizeModalActions';
import { clearOutPDOData } from '@/core/actions/productDrivenOverlayActions';
import { resetStore } from '@/core/actions/rootActions';
import { clearInProcessPurchase } from '@/core/actions/ticketStoreActions';
import { AsyncKeys } from '@/core/constants/AsyncKeys';
import type { StoreAccess } from '@/core/store/storeAccess';

type Logout = (isTQLogout?: boolean) => void;

/** What a user has typed or been shown. */
const TRACES = [
  AsyncKeys.ADDRESS_FORM_CACHE_DATA,
  AsyncKeys.PRIVATE_CONTEST_FORM_DATA,
  AsyncKeys.KYC_MODAL_SHOWN,
  AsyncKeys.CHALLENGER_ACCORDIAN_QUE_SHOWN,
];

/** Says whose they are. */
const TRACES_OF = '@Zorvani:tracesOf';

/** What the plain store remembers of a user. Their name stays, to greet them at the login. */
const USER_KEYS = [
  // Belongs to the secure store, but older versions wrote it here.
  AsyncKeys.PASSWORD,
  AsyncKeys.FB_LOGGED_IN,
  AsyncKeys.USER_ID,
  AsyncKeys.LOGGED_IN_TYPE,
  AsyncKeys.COOKIES_LIST,
  AsyncKeys.APPLE_LOGGED_IN,
  TRACES_OF,
  ...TRACES,
];

/** Empty the slices of a user that `RESET_STORE` leaves alone. */
const RESETS = [
  resetJoinFlow,
  clearInProcessPurchase,
  resetChallenges,
  clearSelectedFilters,
  hideModal,
  hideTooltip,
  hideCoinsModal,
  hidePrizeModal,
  clearOutPDOData,
];

let logout: Logout | null = null;

/** The start-up container's logout, as long as a logged-in root is shown. */
export function publishLogout(logoutFn: Logout | null) {
  logout = logoutFn;
}

/** Not everybody comes through a logout: a session may just end, and the sibling app may bring another user. */
export async function forgetTracesOfOthers(userId: number | string) {
  if ((await keyValueStore.getItem(TRACES_OF)) === String(userId)) return;
  await keyValueStore.multiRemove(TRACES);
  await keyValueStore.setItem(TRACES_OF, String(userId));
}

export async function forgetUser() {
  await Promise.all([secureStore.removeItem(AsyncKeys.PASSWORD), keyValueStore.multiRemove(USER_KEYS)]);
}

/** Neither a pending join nor an open dialog may meet the next user. */
export function forgetPendingWork({ dispatch, getState }: StoreAccess) {
  for (const { modalType } of getState().appModals.modals) dispatch(removeModalFromQueue(modalType));
  dispatch(updateBundleData({}));
  for (const reset of RESETS) dispatch(reset());
}

export function emptyStore(store: StoreAccess) {
  store.dispatch(resetStore());
  forgetPendingWork(store);
}

/** Every road out of a session. The credential goes first, so that the login package does not find it. */
export async function endSession(store: StoreAccess) {
  // A second press may get here when the first has already taken the root away.
  const leave = logout;
  await forgetUser();
  emptyStore(store);
  leave?.();
}
