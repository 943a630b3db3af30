import { reloadAppAsync } from 'expo';

type Handler = (error: unknown, isFatal: boolean) => void;

/** Uncaught errors go to the handler alone: nothing is shown, and the script runs on. */
export function onScriptError(handler: Handler): () => void {
  const former = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal = false) => handler(error, isFatal));
  return () => ErrorUtils.setGlobalHandler(former);
}

export const restartApp = () => void reloadAppAsync();
