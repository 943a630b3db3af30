/*
 * Turns an add-cash attempt that didn't go through into what the user sees. `showFailure` handles
 * a request that failed and sorts by error code: silence, a generic error or the location error.
 * `showRefusal` handles an authorization code from the service and leads to a message, the address
 * form or a queued modal. Both act through the `dispatch` they are given, except for the address
 * event and the analytics report.
 */
import { AddCashRefusalBodies as bodies } from '@/appModals/addCash/AddCashRefusalBodies';
import { showGenericError, showLocationError } from '@/core/actions/errorActions';
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import type { ApiError } from '@/core/api/ApiError';
import { ApiErrors } from '@/core/constants/ApiErrors';
import { Error as ErrorConstants } from '@/core/constants/Error';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import { isIOS } from '@/core/platformName';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import type { StoreAccess } from '@/core/store/storeAccess';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';

type Dispatch = StoreAccess['dispatch'];

const { DEVICE_LOCATION_ERROR, APP_LOCATION_ERROR } = ApiErrors.ADD_CASH;
/**
 * Typed as `unknown[]` so that `includes` accepts an error code of any type.
 */
const LOCATION_ERRORS: unknown[] = [DEVICE_LOCATION_ERROR, APP_LOCATION_ERROR];

const MESSAGE = 2;
const ADDRESS_MISSING = 4;

/** By authorization code. */
const refusals = new Map([
  [1, { header: 'Sorry!', children: bodies.showAccBlockedModal }],
  [3, { header: 'Sorry!', children: bodies.illegimatePlayerModal }],
  [5, { header: 'Invalid Jurisdiction!', children: bodies.ipBlockedModal }],
  [10, { header: 'Sorry!', children: bodies.emailUnverifiedModal }],
]);

/** The request itself failed. */
export function showFailure({ ErrorCode: errorCode, ErrorMessage }: ApiError, dispatch: Dispatch) {
  // This code ends here without any message, so the check has to stand before the generic error,
  // which would otherwise show it.
  if (errorCode === ErrorConstants.PERMISSION_ERROR.PERMISSION_DONT_DO_ERROR_CODE) return;
  if (!LOCATION_ERRORS.includes(errorCode)) {
    dispatch(showGenericError(ErrorMessage));
    return;
  }
  // On other platforms a location error shows and reports nothing from here.
  if (!isIOS()) return;
  dispatch(showLocationError(ErrorMessage, errorCode));
  const report = { journeyInitiator: 'ADD_CASH', errorCode };
  Taxonomy.queue(TaxonomyEvents.LOCATION_ERROR.T_LOAD_LOCATION_ACCESS_POP_UP, report);
}

/** The service takes no money from this user, and says why. */
export function showRefusal(code: number, message: string | undefined, dispatch: Dispatch) {
  if (code === MESSAGE) dispatch(showGenericError(message));
  if (code === ADDRESS_MISSING) Events.emit(EventNames.GO_TO_ADDRESS_FORM);
  // Codes 2 and 4 have no entry in the map, so they end here after their own step, as does any
  // unlisted code.
  const refusal = refusals.get(code);
  if (!refusal) return;
  const { header, children } = refusal;
  dispatch(
    showModalWithQueue({
      modalType: ModalTypes.UIModal,
      priority: ModalPriority.HIGH,
      viewProps: { modalData: { header }, cancelButton: false, closeIcon: true, children },
    }),
  );
}
