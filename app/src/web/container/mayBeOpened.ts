/** These run code or read what is the app's own. */
const CLOSED_SCHEMES = ['javascript:', 'data:', 'blob:', 'file:', 'content:', 'intent:'];

/** A link that a page may hand to the system. */
export function mayBeOpened(link: unknown): link is string {
  if (typeof link !== 'string') return false;
  try {
    return !CLOSED_SCHEMES.includes(new URL(link).protocol);
  } catch {
    return false;
  }
}
