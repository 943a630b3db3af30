import { NativeModules } from 'react-native';
import type { SigningUpdateService } from './UpdateService';

/** The host app's updater, where it has one that checks signatures. Without it there are no updates. */
export function hostUpdater(): SigningUpdateService | null {
  const updater = NativeModules.OtaUpdater as Partial<SigningUpdateService> | undefined;
  return updater?.verifiesSignature ? (updater as SigningUpdateService) : null;
}
