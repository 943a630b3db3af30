export type { CheckLoginResponse } from '@kestrinauth/CheckLoginResponse';
