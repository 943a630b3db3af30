/*
 * Asks the host for the location permission and turns its two callbacks into one promise. A
 * refusal is a normal result here, not a rejection, so callers test the value instead of catching.
 */
import { API_ERROR_TEXTS } from '@/core/api/ApiError';
import { RuntimePermissionEnum } from '@/core/constants/RuntimePermissionEnum';
import { CarromNativeCommunication } from '@/shell/services/native/NativeCommunication';
import { parseEvent } from '@/shell/services/native/parseEvent';

const { ORIGIN_IDS, PEMISSION_TYPE } = RuntimePermissionEnum;

export type Refusal = { errorCode: number | string; errorMessage: string };

const refusalOf = (error: unknown): Refusal => {
  const { errorCode, errorMessage } = parseEvent(error) ?? {};
  // The host's error may lack either field or not parse at all. Each field gets its own fallback,
  // so a Refusal always has a text to show.
  return {
    errorCode: errorCode === undefined ? '' : (errorCode as number | string),
    errorMessage: typeof errorMessage === 'string' ? errorMessage : API_ERROR_TEXTS.UNKNOWN,
  };
};

/** Whether the user may play for money where they are: null, or the host's reason why not. */
export const whyNotHere = (origin: keyof typeof ORIGIN_IDS) =>
  new Promise<Refusal | null>((resolve) => {
    const request = { permissionType: PEMISSION_TYPE.LOCATION, originId: ORIGIN_IDS[origin] };
    CarromNativeCommunication.communicate(
      'PERMISSION',
      JSON.stringify(request),
      () => resolve(null),
      (error) => resolve(refusalOf(error)),
    );
  });
