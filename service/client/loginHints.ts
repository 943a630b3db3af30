import { DEVELOPMENT_OTP, DEVELOPMENT_PASSWORD } from '../world/users';
import type { World } from '../world/World';

/** What somebody who opens the client for the first time must know, line by line. */
export function loginHints({ joinings }: World): [about: string, fact: string][] {
  const played: ReturnType<typeof loginHints> = [
    ['With money, teams and contests', '9000000001'],
    ['By email, with a password and a second factor', `TaraGuards, ${DEVELOPMENT_PASSWORD}`],
  ];
  return [
    ['Log in with', 'any mobile number of ten digits'],
    ['The one-time password is', DEVELOPMENT_OTP],
    ...(joinings.length ? played : []),
  ];
}
