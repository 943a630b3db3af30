import { randomUUID } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';

const KEY = 'lumbrel.deviceId';

/** Made once and kept with the phone's credentials, so that it outlives a new installation. */
export function deviceId(): string {
  try {
    const kept = SecureStore.getItem(KEY);
    if (kept) return kept;
    const made = randomUUID();
    SecureStore.setItem(KEY, made);
    return made;
  } catch {
    return '';
  }
}
