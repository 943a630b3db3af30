import { simulatedLoginHost } from '@host/auth';
import type { LoginHostModule } from './LoginHostModule';

export const RNKestrinAuth: LoginHostModule = simulatedLoginHost;
