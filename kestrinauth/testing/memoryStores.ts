/** The device's two stores, in memory; tests read and fill the maps. */
export const stored = new Map<string, string>();
export const storedSecurely = new Map<string, string>();

const storeOver = (entries: Map<string, string>) => ({
  getItem: async (key: string) => entries.get(key) ?? null,
  setItem: async (key: string, value: string) => {
    entries.set(key, value);
    return true;
  },
  removeItem: async (key: string) => {
    entries.delete(key);
    return true;
  },
  multiRemove: async (keys: readonly string[]) => {
    for (const key of keys) entries.delete(key);
    return true;
  },
});

export const keyValueStore = storeOver(stored);
export const secureStore = storeOver(storedSecurely);
