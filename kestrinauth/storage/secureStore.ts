import * as SecureStore from 'expo-secure-store';

/** Keys of the device's secure store hold letters, digits and ".-_" only. */
const secureKey = (key: string) => key.replace(/[^\w.-]/g, '_');

/** Where the login credential lives. Never rejects: an unreadable entry counts as absent. */
export const secureStore = {
  async getItem(key: string): Promise<string | null> {
    try {
      return await SecureStore.getItemAsync(secureKey(key));
    } catch {
      return null;
    }
  },
  async setItem(key: string, value: string): Promise<boolean> {
    try {
      await SecureStore.setItemAsync(secureKey(key), value);
      return true;
    } catch {
      return false;
    }
  },
  async removeItem(key: string): Promise<boolean> {
    try {
      await SecureStore.deleteItemAsync(secureKey(key));
      return true;
    } catch {
      return false;
    }
  },
};
