/*
 * Puts a location check by the host in front of a request. The host answers through one of two
 * callbacks, which become a verdict: a yes brings the state for the headers and lets the request
 * go to the given transport, a no ends in an API error. A failure while asking or sending is
 * logged and returned as an API error, not thrown.
 */
import { isRecord } from '@/core/helpers/parseRecord';
import { RuntimePermissionEnum } from '../constants/RuntimePermissionEnum';
import type { ApiAppSettings } from './ApiAppSettings';
import { apiError, decorateError, isApiError } from './ApiError';
import type { Call, Transport } from './operationMethods';

type Verdict = { isAllowed: boolean; reply: unknown };

const { LOCATION } = RuntimePermissionEnum.PEMISSION_TYPE;

/** Only the host's first answer counts: a second one must not send a paid request again. */
const askHost = ({ geoValidationFn }: ApiAppSettings, originId: number) =>
  new Promise<Verdict>((resolve) => {
    // A throw in here rejects the promise, so the caller's catch turns it into an API error.
    if (!geoValidationFn) throw new Error('No location check was given');
    geoValidationFn(
      JSON.stringify({ permissionType: LOCATION, originId }),
      (reply) => resolve({ isAllowed: true, reply }),
      (reply) => resolve({ isAllowed: false, reply }),
    );
  });

function parse(reply: unknown, { logger }: ApiAppSettings): Record<string, unknown> {
  try {
    const parsed: unknown = typeof reply === 'string' ? JSON.parse(reply) : reply;
    // Valid JSON that is no record, such as a bare number, also gives an empty record, and the
    // state then becomes ''.
    return isRecord(parsed) ? parsed : {};
  } catch {
    logger.log('requestWithGeoValidation::JSONPARSE::');
    return {};
  }
}

/** Sends the request only when the host allows play at the user's place, and tells the service the state. */
export async function requestWithGeoValidation(
  settings: ApiAppSettings,
  send: Transport,
  call: Call & { originId: number },
): Promise<unknown> {
  const { path, requestConfig, departure } = call;
  if (departure && !departure.isWanted) return departure.calledOff;
  try {
    const asking = askHost(settings, call.originId);
    // Calling off ends the wait for the host; an answer that comes later changes nothing.
    const verdict = await (departure ? Promise.race([asking, departure.calledOff]) : asking);
    if (!('isAllowed' in verdict)) return verdict;
    const answer = parse(verdict.reply, settings);
    if (!verdict.isAllowed) return isApiError(answer) ? decorateError(answer) : apiError();
    const state = typeof answer.state === 'string' ? answer.state : '';
    const headers = { ...settings.getApiHeaders({ apiPath: path, state }), ...requestConfig.headers };
    // Without this await a rejected send would slip past the catch below.
    return await send({ ...call, requestConfig: { ...requestConfig, headers } });
  } catch (failure) {
    settings.logger.error('requestWithGeoValidation', failure);
    return apiError();
  }
}
