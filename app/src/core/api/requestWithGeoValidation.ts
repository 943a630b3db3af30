import { isRecord } from '@/core/helpers/parseRecord';
import { RuntimePermissionEnum } from '../constants/RuntimePermissionEnum';
import type { ApiAppSettings } from './ApiAppSettings';
import { apiError, decorateError, isApiError } from './ApiError';
import type { NetworkClient } from './NetworkClient';

type Verdict = { isAllowed: boolean; reply: unknown };

const { LOCATION } = RuntimePermissionEnum.PEMISSION_TYPE;

/** The first word of the host counts: a second one must not send a paid request again. */
const askHost = ({ geoValidationFn }: ApiAppSettings, originId: number) =>
  new Promise<Verdict>((resolve) => {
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
    return isRecord(parsed) ? parsed : {};
  } catch {
    logger.log('requestWithGeoValidation::JSONPARSE::');
    return {};
  }
}

/** Sends the request only when the host allows play at the user's place, and tells the service the state. */
export async function requestWithGeoValidation(
  settings: ApiAppSettings,
  { request }: NetworkClient,
  path: string,
  body: unknown,
  originId: number,
): Promise<unknown> {
  try {
    const { isAllowed, reply } = await askHost(settings, originId);
    const answer = parse(reply, settings);
    if (!isAllowed) return isApiError(answer) ? decorateError(answer) : apiError();
    const state = typeof answer.state === 'string' ? answer.state : '';
    return await request(path, body, false, true, settings.getApiHeaders({ apiPath: path, state }));
  } catch (failure) {
    settings.logger.error('requestWithGeoValidation', failure);
    return apiError();
  }
}
