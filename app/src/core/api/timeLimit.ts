/** A request that never answers must not hold its screen for ever: after so long its reply counts as lost. */
export const TIME_LIMIT = 30_000;

/** Aborts a request when its time is over. Android's own limit covers only the connecting. */
export async function withinLimit<Reply>(limit: number, send: (signal: AbortSignal) => Promise<Reply>) {
  const clock = new AbortController();
  const timer = setTimeout(() => clock.abort(), limit);
  try {
    return await send(clock.signal);
  } finally {
    clearTimeout(timer);
  }
}
