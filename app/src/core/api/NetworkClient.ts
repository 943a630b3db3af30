/*
 * Turns calls to the service into POST requests whose promise resolves with a value even when the
 * exchange fails. A request picks one of two clients, goes out under a time limit, and has its
 * body checked for a failure code before it is normalised. Where a cache rule matches the path, a
 * valid body is stored and an invalid one is replaced by the stored copy for the same key. Thrown
 * errors go through `handleError`, which reduces them to a code and a text, and may be covered by
 * a stored copy too.
 */
import { type AxiosRequestConfig, type AxiosResponse, isAxiosError, isCancel } from 'axios';
import axiosRetry, { isRetryableError } from 'axios-retry';
import { isRecord } from '@/core/helpers/parseRecord';
import type { ApiAppSettings } from './ApiAppSettings';
import type { ApiConfigObject } from './ApiCacheHelper';
import {
  API_ERROR_TEXTS,
  type ApiError,
  apiError,
  decorateError,
  failureIn,
  isSessionOver,
  LOST_REPLY,
  unreadableReply,
} from './ApiError';
import { createHttpClient, httpClient } from './httpClient';
import { TIME_LIMIT, withinLimit } from './timeLimit';

const MAX_RETRY_COUNT = 3;
const RETRY_INTERVAL_BASE = 300;

type RequestHeaders = Record<string, string>;

/** An empty answer is a success without content. Text is a gateway's page, or a body that was cut short. */
function bodyOf({ data }: AxiosResponse<unknown>): object {
  if (data === '' || data === null || data === undefined) return {};
  return typeof data === 'object' ? data : unreadableReply();
}

/** Posts to the service and turns every outcome into a value: the reply, or an `ApiError`. */
export class NetworkClient {
  private readonly plainClient;
  private readonly retryingClient;

  constructor(private readonly settings: ApiAppSettings) {
    const interval = settings.RETRY_INTERVAL_BASE ?? RETRY_INTERVAL_BASE;
    this.plainClient = createHttpClient(settings.hostName);
    this.retryingClient = createHttpClient(settings.hostName);
    // Interceptors take a moment. Both clients get the same, so that requests leave in the order in which
    // they are made.
    axiosRetry(this.plainClient, { retries: 0 });
    axiosRetry(this.retryingClient, {
      retries: settings.MAX_RETRY_COUNT ?? MAX_RETRY_COUNT,
      // With an interval of 300 the pauses last 300, 600 and 900 milliseconds. They count against
      // the request's time limit, which spans the repeats.
      retryDelay: (retryNumber) => retryNumber * interval,
      // A cancelled request has no response and would otherwise pass as retryable, so one that ran
      // out of time would be sent again.
      retryCondition: (failure) => !isCancel(failure) && isRetryableError(failure),
    });
  }

  /** Given headers replace the computed ones; without `dataOnly` a success comes with status and headers. */
  request = async (
    path: string,
    body?: unknown,
    useRetryClient = false,
    dataOnly = true,
    headers?: RequestHeaders | null | false,
    requestConfig?: AxiosRequestConfig,
  ): Promise<unknown> => {
    const { logger, cacheHelper, getApiHeaders } = this.settings;
    const rule = cacheHelper.getApiConfigObject(path);
    // Taken before sending, so that a late answer reports to the watcher from the moment the
    // request was made.
    const endSession = this.settings.watchSession?.();
    const watch = (failure: Pick<ApiError, 'errorCode'> | undefined) => {
      if (failure && isSessionOver(failure)) endSession?.();
    };
    try {
      logger.trace('::API REQUEST::', path);
      const client = useRetryClient ? this.retryingClient : this.plainClient;
      // `send` passes `timeout` as undefined for operations that set none; the default applies
      // then too.
      const { timeout = TIME_LIMIT, ...config } = requestConfig ?? {};
      const reply = await withinLimit(timeout, (signal) =>
        client.post<unknown>(path, body, {
          ...config,
          signal,
          headers: { ...(headers || getApiHeaders({ apiPath: path })), ...config.headers },
        }),
      );
      // Looks at the raw body before the cache can replace it: a 401 inside a 200 ends the session
      // even when a stored copy is shown.
      watch(failureIn(reply.data, 'errorCode'));
      reply.data = rule ? await this.keepOrReplace(rule, body, bodyOf(reply)) : bodyOf(reply);
      logger.trace('::API RESPONSE::', path);
      return dataOnly ? decorateError(reply.data) : reply;
    } catch (failure) {
      const { errorCode, errorMessage } = this.handleError(failure);
      watch({ errorCode });
      if (!rule) return apiError(errorCode, errorMessage);
      return (await this.cached(rule, body)) ?? { errorCode, errorMessage };
    }
  };

  /** The headers of an absolute address. */
  headRequest = async (url: string): Promise<Record<string, string> | ApiError> => {
    try {
      const { headers } = await withinLimit(TIME_LIMIT, (signal) => httpClient.head(url, { signal }));
      return headers as Record<string, string>;
    } catch (failure) {
      return this.handleError(failure);
    }
  };

  private async keepOrReplace(rule: ApiConfigObject, sent: unknown, received: object): Promise<object> {
    const body = received as Record<string, unknown>;
    if (rule.validate(body)) {
      // Not awaited, so the caller gets the reply without waiting for the store.
      void this.settings.cacheHelper.updateCache(rule.api, rule.getKey(isRecord(sent) ? sent : {}), body);
      return body;
    }
    // A stored copy comes first, then the failure that the body itself reports. A body with
    // neither a code nor valid content counts as unreadable.
    return (await this.cached(rule, sent)) ?? failureIn(body, 'errorCode') ?? unreadableReply();
  }

  /**
   * The key must be built just as in `keepOrReplace`, or stored replies are never found. A body
   * that is no record yields the key of an empty one.
   */
  private cached(rule: ApiConfigObject, sent: unknown) {
    return this.settings.cacheHelper.getDataFromCache(
      rule.api,
      rule.getKey(isRecord(sent) ? sent : {}),
      null,
    );
  }

  private handleError(failure: unknown): ApiError {
    const response = isAxiosError(failure) ? failure.response : undefined;
    this.settings.logger.error('::API ERROR::', failure, response);
    // A body that breaks off can leave a response with status 200 on the error; that is a lost
    // connection, not a refusal.
    const hasRefused = response && response.status >= 300;
    if (hasRefused) return failureIn(response.data, 'ErrorCode') ?? apiError(response.status);
    if (!isAxiosError(failure)) return apiError();
    if (isCancel(failure)) return apiError(LOST_REPLY, API_ERROR_TEXTS.NETOWRK);
    return apiError(undefined, failure.status ? API_ERROR_TEXTS.UNKNOWN : API_ERROR_TEXTS.NETOWRK);
  }
}
