import { simulatedFacebook } from '@host/auth';
import type { FacebookSdk } from './FacebookSdkTypes';

export const facebookSdk: FacebookSdk = simulatedFacebook;
