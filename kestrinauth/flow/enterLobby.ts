import type { AuthStackScreenProps } from '../AuthStackScreenProps';
import type { CheckLoginResponse } from '../CheckLoginResponse';

const PATIENCE = 15_000;

/** Hands the user to the host, which then takes the login screens away. Ends only if they are still there. */
export function enterLobby(host: AuthStackScreenProps, session: CheckLoginResponse): Promise<void> {
  host.navigateToLobby(session);
  return new Promise((resolve) => setTimeout(resolve, PATIENCE));
}
