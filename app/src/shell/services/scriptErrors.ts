import { reloadAppAsync } from 'expo';

type Handler = (error: unknown, isFatal: boolean) => void;
type Rejections = { allRejections: boolean; onUnhandled: (id: number, reason: unknown) => void };
type Engine = { HermesInternal?: { enablePromiseRejectionTracker?: (options: Rejections) => void } | null };

/** Uncaught errors go to the handler alone: nothing is shown, and the script runs on. */
export function onScriptError(handler: Handler): () => void {
  const former = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal = false) => handler(error, isFatal));
  // In a released app nobody else hears of a promise that has failed.
  const { HermesInternal: engine } = globalThis as Engine;
  engine?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, reason) => handler(reason, false),
  });
  return () => ErrorUtils.setGlobalHandler(former);
}

export const restartApp = () => void reloadAppAsync();
