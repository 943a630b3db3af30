import { type ApiError, apiError, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { sendOnce } from '@/core/api/sendOnce';
import type { PanDetails } from '@/core/records/joins';

const ON_FILE = 2;
const NOT_SAVED = 1;
const REFUSED = 'Something Went Wrong. Please Try after Sometime.';
const UNCLEAR =
  'Your connection broke off before we heard whether your PAN is saved. Please submit it again.';

/** Whether the service has the PAN that a payout needs. */
export async function loadHasPan(): Promise<boolean | ApiError> {
  const reply = await ApiWrapper.Api.getPanInfo();
  return isApiError(reply) ? reply : reply.userPanInfo === ON_FILE;
}

/** When the answer is lost, the service is asked whether it has a PAN now: before, it had none. */
export const savePan = (details: PanDetails) =>
  sendOnce<object>({
    async send() {
      const reply = await ApiWrapper.Api.savePanDetails(details);
      if (isApiError(reply)) return apiError(reply.errorCode, REFUSED);
      return reply.success === true ? {} : apiError(NOT_SAVED, REFUSED);
    },
    async find() {
      const hasPan = await loadHasPan();
      return isApiError(hasPan) ? hasPan : hasPan ? {} : null;
    },
    unclear: UNCLEAR,
  });
