/*
 * Builds a thunk that awaits one connection check and then either shows a toast or calls
 * `onConnected`.
 */
import { showGenericError } from '@/core/actions/errorActions';
import { API_ERROR_TEXTS, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import type { AppThunk } from '@/core/store/appStore';

/** Goes on only when the service can be reached; else says so. */
export const checkInternet =
  (onConnected: () => void): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Before there is an API neither way is taken: no toast, and `onConnected` isn't called.
    if (!ApiWrapper.Api) return;
    const reply = await ApiWrapper.Api.checkNetworkConnection();
    if (isApiError(reply)) dispatch(showGenericError(API_ERROR_TEXTS.NETOWRK, LegacyEnums.ERROR_TYPE.TOAST));
    else onConnected();
  };
