import type { ApiAppSettings } from './ApiAppSettings';
import { createApiBase, transportOf } from './ApiBase';
import type { Methods } from './defineOperation';
import { NetworkClient } from './NetworkClient';
import { operationMethods, type Transport } from './operationMethods';
import { baseOperations, nativeOperations } from './operations/all';
import { requestWithGeoValidation } from './requestWithGeoValidation';

type BaseMethods = Methods<typeof baseOperations>;

/** The operations as a phone sends them: the host checks the location first, and shares the feature data. */
export function createApiNative(settings: ApiAppSettings) {
  const client = new NetworkClient(settings);
  const plain = transportOf(client);
  const transport: Transport = (call) =>
    call.originId === undefined
      ? plain(call)
      : requestWithGeoValidation(settings, client, call.path, call.body, call.originId);
  const operations = operationMethods({ ...baseOperations, ...nativeOperations }, transport);

  return {
    ...createApiBase(settings, client),
    ...operations,

    checkDownloadURLHeader: client.headRequest,

    async updateHMSData(...args: Parameters<BaseMethods['updateHMSData']>) {
      const reply = await operations.updateHMSData(...args);
      settings.refreshHMSData?.();
      return reply;
    },

    async setHMSattribute(...args: Parameters<BaseMethods['setHMSattribute']>) {
      const reply = await operations.setHMSattribute(...args);
      settings.refreshHMSData?.();
      return reply;
    },
  };
}

export type ApiNative = ReturnType<typeof createApiNative>;
