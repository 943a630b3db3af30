import { API_ERROR_TEXTS, type ApiError, apiError, LOST_REPLY } from './ApiError';

const TIME_LIMIT = 30_000;

export { LOST_REPLY };

/** A request that never answers must not hold its screen for ever: after a while its reply counts as lost. */
export function inTime<Reply>(request: Promise<Reply>, limit = TIME_LIMIT): Promise<Reply | ApiError> {
  return new Promise((resolve) => {
    const timer = setTimeout(() => resolve(apiError(LOST_REPLY, API_ERROR_TEXTS.NETOWRK)), limit);
    void request.then((reply) => {
      clearTimeout(timer);
      resolve(reply);
    });
  });
}
