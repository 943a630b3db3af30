import { isAndroid } from '@/core/platformName';
import { hostRequest } from './hostRequest';

/** Android asks the user; an iPhone asks by itself when the device is used. */
export async function isPermitted(permissionType: unknown, originId: unknown): Promise<boolean> {
  return !isAndroid() || (await hostRequest('PERMISSION', { permissionType, originId })).ok;
}
