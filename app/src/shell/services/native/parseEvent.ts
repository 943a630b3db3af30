export type HostEvent = { key?: unknown; payload?: unknown; [field: string]: unknown };

/** An event is one JSON object as text; what is neither text nor an object is no event. */
export function parseEvent(event: unknown): HostEvent | null {
  try {
    const message: unknown = typeof event === 'string' ? JSON.parse(event) : event;
    return message && typeof message === 'object' && !Array.isArray(message) ? (message as HostEvent) : null;
  } catch {
    return null;
  }
}
