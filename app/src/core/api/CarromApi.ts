import type { ApiAppSettings } from './ApiAppSettings';
import { createApiBase, transportOf } from './ApiBase';
import { NetworkClient } from './NetworkClient';
import { operationMethods } from './operationMethods';
import { carromOperations } from './operations/all';

/** The carrom lobby's operations beside the base ones; `getContests` is its own. */
export function createCarromApi(settings: ApiAppSettings) {
  const client = new NetworkClient(settings);
  return {
    ...createApiBase(settings, client),
    ...operationMethods(carromOperations, transportOf(client)),
  };
}

export type CarromApi = ReturnType<typeof createCarromApi>;
