/*
 * Asks the host whether the user's location permits a step, and turns its callback into a promise
 * with one result object.
 */
import type { AuthStackScreenProps } from '../AuthStackScreenProps';
import type { LocationSwitchType } from '../constants/enums';
import { hostAnswer } from './hostAnswer';

/** The user may be reading the phone's permission question. */
const PATIENCE = 60_000;
/**
 * Also fills in for an empty message when the location is valid, so callers must go by `valid` and
 * not by the presence of a text.
 */
const UNEXPLAINED = 'Something went wrong';

type LocationResult = { valid: boolean; message: string; geoLocState: string };

export async function checkLocation(
  host: AuthStackScreenProps,
  type: LocationSwitchType,
): Promise<LocationResult> {
  const answer = await hostAnswer<LocationResult>(
    (reply) =>
      host.isLocationValid(type, (valid, message, geoLocState) => reply({ valid, message, geoLocState })),
    PATIENCE,
  );
  // No answer counts as a no: the step must not go ahead unchecked.
  if (answer === 'silence') return { valid: false, message: UNEXPLAINED, geoLocState: '' };
  return { ...answer, message: answer.message || UNEXPLAINED };
}
