/*
 * Builds the operations that choose their own host or take their path from the caller. Some call
 * `httpClient` directly inside `withinLimit`, which hands them a signal to pass on; the others go
 * through the `request` of the network client. The direct calls treat failure differently: the
 * configuration request rejects, the rating event is logged and forgotten, and `getNativeAB`
 * returns an `apiError()` value.
 */
import type { AxiosRequestConfig, AxiosResponse } from 'axios';
import { Api as ApiConstants } from '../constants/Api';
import { HUB_DOMAIN_LABEL, PRODUCT_DOMAIN_LABEL } from '../constants/buildSettings';
import type { ZkConfig } from '../records/configuration';
import type { ApiAppSettings } from './ApiAppSettings';
import { apiError } from './ApiError';
import { httpClient } from './httpClient';
import type { NetworkClient } from './NetworkClient';
import { TIME_LIMIT, withinLimit } from './timeLimit';

type AppRating = { rating: 1 | 2 | 3; userId: number | string; eventType: string; appVersion: string };
type TimedRequest = { apiPath: string; data?: object; requestConfig?: AxiosRequestConfig };

const { USER_AGENT } = ApiConstants.API_HEADERS;
/** The client shows its splash meanwhile, and then a way to try again. */
const CONFIGURATION_TIMEOUT = 15_000;
const JSON_CONTENT = { 'Content-Type': 'application/json' };

/** Requests that leave the API host, or whose path only the caller knows. */
export function outsideOperations(settings: ApiAppSettings, { request }: NetworkClient) {
  // Read once, when the operations are built: a host name changed in the settings afterwards
  // doesn't reach them.
  const { hostName, altHostName, platform, logger } = settings;
  // A host name in which the product label doesn't occur stays as it is.
  const hvHostName = hostName.replace(PRODUCT_DOMAIN_LABEL, HUB_DOMAIN_LABEL);
  const configURL = () => (platform === 'ios' ? 'mobileapp/iosconfig.json' : 'mobileapp/config.json');

  return {
    hvHostName,
    configURL,

    /** The only operation that rejects: without its configuration the client cannot start. */
    getZKConfig: (version: string, _os?: string): Promise<AxiosResponse<ZkConfig>> =>
      withinLimit(CONFIGURATION_TIMEOUT, (signal) =>
        httpClient.get(altHostName + configURL(), {
          params: { cache: Math.random(), verserion_no: version },
          signal,
        }),
      ),

    // Resolves with nothing whether the event arrived or not, so a caller can't tell the two apart
    // and needs no `catch`.
    async sendAppRateEventToEds(event: AppRating): Promise<void> {
      try {
        const reply = await withinLimit(TIME_LIMIT, (signal) =>
          httpClient.post(`${altHostName.replace(/\/?$/, '/')}misc/EDSPost`, event, { signal }),
        );
        logger.log('Response from sendAppRateEventToEds: ', reply);
      } catch (failure) {
        logger.log('API Error: ', failure);
      }
    },

    // The default applies when `data` is left out or `undefined`; an explicit `null` is passed on
    // as `null`.
    getHMSDataWithTimeout: ({ apiPath, data = { featureList: ['lobby'] }, requestConfig }: TimedRequest) =>
      request(apiPath, data, false, true, null, requestConfig),

    getOnlineUserCount: (details: object) => request(`${altHostName}/player/getOnlineUsers`, details),

    async getNativeAB(params: object, body: object, userAgent: string): Promise<unknown> {
      const headers = { ...JSON_CONTENT, [USER_AGENT]: userAgent };
      try {
        // The `await` matters: if the promise were returned as it is, a later rejection would
        // bypass the `catch` below and reach the caller.
        return await withinLimit(TIME_LIMIT, (signal) =>
          httpClient.post(`${altHostName}getNativeAB.html`, body, { params, headers, signal }),
        );
      } catch (failure) {
        logger.error('API Error: ', failure);
        // The failure arrives as an ordinary result, so callers have to look at what they get.
        return apiError();
      }
    },

    /** Asks the hub product's host, which knows none of our headers. */
    getNotificationCounterData: ({ userAgent }: { userAgent: string }) => {
      // Leaves exactly one slash where there was one or none: `host` and `host/` both become
      // `host/`, ready for the path.
      const host = hvHostName.replace(/\/?$/, '/');
      const headers = { ...JSON_CONTENT, [USER_AGENT]: userAgent };
      return request(`${host}api/morvesh/v1/notificationcenter/getCounter`, {}, false, true, headers);
    },
  };
}
