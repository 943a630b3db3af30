/** An Android phone that takes every request of the package and answers nothing of interest. */
export const RNKestrinAuth = { isFileExist: async () => false, communicate() {} };

let onPicked = (_eventText: string) => {};
/** The user picks one of the phone's own accounts. */
export const pickOnPhone = (key: string, payload: string) => onPicked(JSON.stringify({ key, payload }));
export function onPreLoginEvent(handler: typeof onPicked) {
  onPicked = handler;
  return () => {};
}

export const isIOS = () => false;
export const cachedFileUri = (fileName: string) => fileName;
export const userAgentHeader = (userAgent: string) => ({ 'User-Agent': userAgent });
export const cookiesSetBy = (headers: Record<string, unknown>) => headers['set-cookie'];
export const focusedField = () => null;
export const holdBackKey = () => () => {};

export const appVersion = () => '1.0.0';
export const deviceFacts = () => ({ deviceId: 'device-1', deviceName: 'Phone' });
