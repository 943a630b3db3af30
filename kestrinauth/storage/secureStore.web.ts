/** A browser has no credential store; the page's own storage stands in, under a name of its own. */
const secureKey = (key: string) => `secure:${key}`;

/** A browser may refuse its storage, or have no room left. */
function succeeds(write: () => void) {
  try {
    write();
    return true;
  } catch {
    return false;
  }
}

export const secureStore = {
  async getItem(key: string): Promise<string | null> {
    try {
      return window.localStorage.getItem(secureKey(key));
    } catch {
      return null;
    }
  },
  async setItem(key: string, value: string): Promise<boolean> {
    return succeeds(() => window.localStorage.setItem(secureKey(key), value));
  },
  async removeItem(key: string): Promise<boolean> {
    return succeeds(() => window.localStorage.removeItem(secureKey(key)));
  },
};
