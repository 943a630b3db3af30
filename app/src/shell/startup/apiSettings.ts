import { ApiAppSettings } from '@/core/api/ApiAppSettings';
import { platformName } from '@/core/platformName';
import { NativeCommunication, validateGeoLocationJS } from '@/shell/services/native/NativeCommunication';

export const apiSettings = (
  useragent: string,
  hostName: string,
  altHostName: string,
  watchSession: () => () => void,
) =>
  new ApiAppSettings({
    useragent,
    hostName,
    altHostName,
    platform: platformName(),
    geoValidationFn: validateGeoLocationJS,
    refreshHMSData: () => NativeCommunication.refreshHMSData(),
    watchSession,
  });
