const KEY = 'lumbrel.deviceId';

let id: string | undefined;

/** Where the browser refuses its storage, or has no room left, it lasts as long as the page. */
export function deviceId(): string {
  if (id) return id;
  const made = window.crypto.randomUUID?.() ?? `${Date.now()}-${Math.random()}`;
  try {
    id = window.localStorage.getItem(KEY) ?? made;
    window.localStorage.setItem(KEY, id);
  } catch {
    id ??= made;
  }
  return id;
}
