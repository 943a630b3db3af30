import { NativeCommunication } from './NativeCommunication';

export type HostAnswer = { ok: true; values: unknown[] } | { ok: false; error: unknown };

/** One named request to the host. An object payload travels as JSON text; the answer never rejects. */
export function hostRequest(name: string, payload: object | string | null = null): Promise<HostAnswer> {
  const text = typeof payload === 'object' && payload !== null ? JSON.stringify(payload) : payload;
  return new Promise((resolve) => {
    NativeCommunication.communicate(
      name,
      text,
      (...values) => resolve({ ok: true, values }),
      (error) => resolve({ ok: false, error }),
    );
  });
}

/** Tells the host something without waiting for a word back. */
export function tellHost(name: string, payload: object | string | null = null) {
  const text = typeof payload === 'object' && payload !== null ? JSON.stringify(payload) : payload;
  NativeCommunication.communicate(name, text, null, null);
}
