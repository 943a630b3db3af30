/*
 * Gives the browser a simulated host behind the same `HostModules` interface.
 */
import { simulatedModules } from '@host/modules';
import type { HostModules } from './modules';

export const hostModules: HostModules = simulatedModules;
