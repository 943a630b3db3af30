import AsyncStorage from '@react-native-async-storage/async-storage';

/** The device's plain key-value store. A store that cannot be read answers null; it never rejects. */
export const keyValueStore = {
  async getItem(key: string): Promise<string | null> {
    try {
      return await AsyncStorage.getItem(key);
    } catch {
      return null;
    }
  },
  async setItem(key: string, value: string): Promise<boolean> {
    return succeeds(() => AsyncStorage.setItem(key, value));
  },
  async removeItem(key: string): Promise<boolean> {
    return succeeds(() => AsyncStorage.removeItem(key));
  },
  async multiRemove(keys: readonly string[]): Promise<boolean> {
    return succeeds(() => AsyncStorage.multiRemove([...keys]));
  },
};

async function succeeds(write: () => Promise<void>) {
  try {
    await write();
    return true;
  } catch {
    return false;
  }
}
