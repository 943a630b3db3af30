/** A browser has no credential store; the page's own storage stands in, under a name of its own. */
const secureKey = (key: string) => `secure:${key}`;

export const secureStore = {
  async getItem(key: string): Promise<string | null> {
    return window.localStorage.getItem(secureKey(key));
  },
  async setItem(key: string, value: string): Promise<boolean> {
    window.localStorage.setItem(secureKey(key), value);
    return true;
  },
  async removeItem(key: string): Promise<boolean> {
    window.localStorage.removeItem(secureKey(key));
    return true;
  },
};
