import { hostRequest } from './hostRequest';

type PermissionRequest = { permissionType: number; originId: number };

/** Asks the host for a runtime permission; rejects with the host's word when it is refused. */
export async function checkLocationPermission(permission?: PermissionRequest): Promise<unknown> {
  if (!permission) throw new Error('Invalid Permission Enums');
  const answer = await hostRequest('PERMISSION', permission);
  if (!answer.ok) throw answer.error;
  return answer.values[0];
}
