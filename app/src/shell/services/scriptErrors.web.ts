/**
 * Routes a browser page's uncaught errors and unhandled promise rejections to one handler, as
 * non-fatal, until the returned function removes both listeners.
 */
type Handler = (error: unknown, isFatal: boolean) => void;

export function onScriptError(handler: Handler): () => void {
  // Some error events carry no error object; then the message text stands in.
  const onError = (event: ErrorEvent) => handler(event.error ?? event.message, false);
  const onRejection = (event: PromiseRejectionEvent) => handler(event.reason, false);
  window.addEventListener('error', onError);
  window.addEventListener('unhandledrejection', onRejection);
  return () => {
    window.removeEventListener('error', onError);
    window.removeEventListener('unhandledrejection', onRejection);
  };
}

export const restartApp = () => window.location.reload();
