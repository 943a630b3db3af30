/*
 * Turns the error of a refused contest into the next step for the host: the address form, a word
 * about location, silence or a general message. It is a thunk, so the caller dispatches it;
 * `again` is handed on in the address case alone.
 */
import { showGenericError, showLocationError } from '@/core/actions/errorActions';
import type { ApiError } from '@/core/api/ApiError';
import { ApiErrors } from '@/core/constants/ApiErrors';
import { Error as ErrorConstants } from '@/core/constants/Error';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import { isIOS } from '@/core/platformName';
import type { AppThunk } from '@/core/store/appStore';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { hostExplainsLocation } from '../../JoinContest/hostExplainsLocation';

const { INVALID_ADDRESS, DEVICE_LOCATION_ERROR, APP_LOCATION_ERROR } = ApiErrors.CONTEST_JOIN;

/** Leads to what mends a refused contest; `again` opens the same one. */
export const answerRefusedContest =
  ({ errorCode, errorMessage }: ApiError, again: () => void): AppThunk =>
  (dispatch) => {
    // A code may also be a word such as `ERR_NETWORK`, which becomes NaN, matches no case and ends
    // in the general message.
    switch (Number(errorCode)) {
      case INVALID_ADDRESS:
        Events.emit(EventNames.GO_TO_ADDRESS_FORM, { onAddressFormSubmitSuccess: again });
        return;
      case DEVICE_LOCATION_ERROR:
      case APP_LOCATION_ERROR:
        // Off iOS the message is left out where `hostExplainsLocation` is set.
        if (isIOS()) {
          dispatch(showLocationError(errorMessage, errorCode));
          Taxonomy.queue(TaxonomyEvents.LOCATION_ERROR.T_LOAD_LOCATION_ACCESS_POP_UP, {
            journeyInitiator: 'JOINCTA',
          });
        } else if (!hostExplainsLocation) dispatch(showGenericError(errorMessage));
        return;
      case ErrorConstants.PERMISSION_ERROR.PERMISSION_DONT_DO_ERROR_CODE:
        return;
      default:
        dispatch(showGenericError(errorMessage));
    }
  };
