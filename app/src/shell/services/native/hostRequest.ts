import { NativeCommunication } from './NativeCommunication';

export type HostAnswer = { ok: true; values: unknown[] } | { ok: false; error: unknown };

type Payload = object | string | null;

/** An object travels as JSON text. */
const asText = (payload: Payload) =>
  typeof payload === 'object' && payload !== null ? JSON.stringify(payload) : payload;

/** One named request to the host; the answer never rejects. */
export function hostRequest(name: string, payload: Payload = null): Promise<HostAnswer> {
  return new Promise((resolve) => {
    NativeCommunication.communicate(
      name,
      asText(payload),
      (...values) => resolve({ ok: true, values }),
      (error) => resolve({ ok: false, error }),
    );
  });
}

/** Tells the host something without waiting for a word back. */
export function tellHost(name: string, payload: Payload = null) {
  NativeCommunication.communicate(name, asText(payload), null, null);
}
