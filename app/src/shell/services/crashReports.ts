type Settings = { url: string; release: string; dist: string; environment?: string; sampleRate: number };

let settings: Settings | null = null;
let records: Record<string, unknown> = {};

/** Until this is called, reported errors go nowhere. */
export function startCrashReports(next: Settings) {
  settings = next;
}

/** What every report says about the phone and its user. */
export function describeCrashes(next: Record<string, unknown>) {
  records = next;
}

/** An address may carry the project's key before its host, where a request may not. */
const ADDRESS = /^(https?:\/\/)(?:([^/@]+)@)?(.+)$/;

export function reportCrash(error: unknown, isFatal: boolean) {
  const [, scheme, key, rest] = ADDRESS.exec(settings?.url ?? '') ?? [];
  if (!settings || !scheme || Math.random() >= settings.sampleRate) return;
  const { release, dist, environment } = settings;
  const { message, stack } = error instanceof Error ? error : { message: String(error), stack: undefined };
  fetch(`${scheme}${rest}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ...(key && { 'X-Report-Key': key }) },
    body: JSON.stringify({ message, stack, isFatal, release, dist, environment, ...records }),
  }).catch(() => {});
}
