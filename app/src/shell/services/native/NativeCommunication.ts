import { isIOS } from '@/core/platformName';
import { hostModules } from './hostModules';
import type { Reply } from './modules';

/** The three modules of the host app. */
export const NativeCommunication = hostModules.NativeCommunication;
export const ZudNativeCommunication = hostModules.ZudNativeCommunication;
export const CarromNativeCommunication = hostModules.CarromReactNativeBridge;

/** Asks the host whether the user may play for money where they are; iOS takes no permission request. */
export function validateGeoLocationJS(permissionJson: string, onOk: Reply, onFail: Reply) {
  if (isIOS()) NativeCommunication.validateGeoLocation(onOk, onFail);
  else NativeCommunication.validateGeoLocation(permissionJson, onOk, onFail);
}
