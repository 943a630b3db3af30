/*
 * Turns tables of operations into an object of callable methods, which share one transport and one
 * `NetworkClient`.
 */
import type { ApiAppSettings } from './ApiAppSettings';
import { NetworkClient } from './NetworkClient';
import { operationMethods, type Transport } from './operationMethods';
import { baseOperations } from './operations/all';
import { outsideOperations } from './outsideOperations';

/**
 * `leave()` is asked right before sending. If it refuses, `calledOff` becomes the reply and
 * nothing reaches the network.
 */
export const transportOf =
  ({ request }: NetworkClient): Transport =>
  async ({ path, body, retries, dataOnly, requestConfig, departure }) =>
    departure && !departure.leave()
      ? departure.calledOff
      : request(path, body, retries, dataOnly, null, requestConfig);

/** The service's operations as a browser sends them: without asking where the user is. */
export function createApiBase(settings: ApiAppSettings, client = new NetworkClient(settings)) {
  // Later entries win: an outside operation would replace a table operation of the same name.
  return {
    ...operationMethods(baseOperations, transportOf(client)),
    ...outsideOperations(settings, client),
    hostname: settings.hostName,
    altHostName: settings.altHostName,
    platform: settings.platform,
    request: client.request,
  };
}

export type ApiBase = ReturnType<typeof createApiBase>;
