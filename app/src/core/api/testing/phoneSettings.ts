/*
 * Builds app settings for tests, with one server behind both host names; given options override
 * the defaults.
 */
import { ApiAppSettings } from '../ApiAppSettings';

type Options = Partial<ConstructorParameters<typeof ApiAppSettings>[0]>;

export const phoneSettings = (hostName: string, options: Options = {}) =>
  new ApiAppSettings({
    useragent: 'phone',
    hostName,
    altHostName: hostName,
    platform: 'android',
    RETRY_INTERVAL_BASE: 1,
    ...options,
  });
