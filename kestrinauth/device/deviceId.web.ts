const KEY = 'lumbrel.deviceId';

export function deviceId(): string {
  const kept = window.localStorage.getItem(KEY);
  if (kept) return kept;
  const made = window.crypto.randomUUID?.() ?? `${Date.now()}-${Math.random()}`;
  window.localStorage.setItem(KEY, made);
  return made;
}
