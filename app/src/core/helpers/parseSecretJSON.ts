import { track } from '@/core/ports';

/** For texts that hold a session id or a phone number: a damaged one is reported without its content. */
export function parseSecretJSON<Value = unknown>(text: unknown): Value | null {
  if (typeof text !== 'string' || !text) return null;
  try {
    return JSON.parse(text);
  } catch {
    track('GENERIC', 'JSON_PARSE_ERROR');
    return null;
  }
}
