/*
 * Builds the phone's operations over the browser's set, with one network client for both. Calls
 * that carry an `originId` take the way through the location check, the others go straight out.
 */
import type { ApiAppSettings } from './ApiAppSettings';
import { createApiBase, transportOf } from './ApiBase';
import { NetworkClient } from './NetworkClient';
import { operationMethods, type Transport } from './operationMethods';
import { baseOperations, nativeOperations } from './operations/all';
import { requestWithGeoValidation } from './requestWithGeoValidation';

/** The operations as a phone sends them: the host checks the location first, and shares the feature data. */
export function createApiNative(settings: ApiAppSettings) {
  const client = new NetworkClient(settings);
  const plain = transportOf(client);
  // 0 is a valid origin, hence the comparison with undefined: a test for truth would let such a
  // request skip the check.
  const transport: Transport = ({ originId, ...call }) =>
    originId === undefined ? plain(call) : requestWithGeoValidation(settings, plain, { ...call, originId });
  const operations = operationMethods({ ...baseOperations, ...nativeOperations }, transport);

  // Waits for the reply, then tells the host, even if the reply is a failure. An exception of the
  // host is logged and the reply still returned.
  const thenRefreshHost =
    <Args extends unknown[], Reply>(change: (...args: Args) => Promise<Reply>) =>
    async (...args: Args) => {
      const reply = await change(...args);
      try {
        settings.refreshHMSData?.();
      } catch (failure) {
        settings.logger.error('refreshHMSData', failure);
      }
      return reply;
    };

  // The order counts: `operations` has to replace the base methods of the same name, which don't
  // check the location, and the wrapped pair has to replace both.
  return {
    ...createApiBase(settings, client),
    ...operations,

    checkDownloadURLHeader: client.headRequest,
    updateHMSData: thenRefreshHost(operations.updateHMSData),
    setHMSattribute: thenRefreshHost(operations.setHMSattribute),
  };
}

export type ApiNative = ReturnType<typeof createApiNative>;
