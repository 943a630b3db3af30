export type JsonRecord = Record<string, unknown>;

/** Anything that came from outside, read as a record; what is none reads as an empty one. */
export function asRecord(value: unknown): JsonRecord {
  return typeof value === 'object' && value !== null && !Array.isArray(value) ? (value as JsonRecord) : {};
}

/** A text or a number as text; anything else reads as ''. */
export function asText(value: unknown): string {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}

export function parseRecord(text: unknown): JsonRecord {
  try {
    return asRecord(typeof text === 'string' ? JSON.parse(text) : text);
  } catch {
    return {};
  }
}
