/*
 * In browsers the updater is the host module's `simulatedUpdater`, without a condition.
 */
import { simulatedUpdater } from '@host/updater';
import type { SigningUpdateService } from './UpdateService';

export const hostUpdater = (): SigningUpdateService | null => simulatedUpdater;
