import type { AuthStackScreenProps } from '../AuthStackScreenProps';
import type { LocationSwitchType } from '../constants/enums';
import { hostAnswer } from './hostAnswer';

/** The user may be reading the phone's permission question. */
const PATIENCE = 60_000;

export type LocationResult = { valid: boolean; message: string; geoLocState: string };

export async function checkLocation(
  host: AuthStackScreenProps,
  type: LocationSwitchType,
): Promise<LocationResult> {
  const answer = await hostAnswer<LocationResult>(
    (reply) =>
      host.isLocationValid(type, (valid, message, geoLocState) => reply({ valid, message, geoLocState })),
    PATIENCE,
  );
  return answer === 'silence' ? { valid: false, message: 'Something went wrong', geoLocState: '' } : answer;
}
