import { LOG_MODULES, Logger } from '@/core/logger';
import { URL_NOT_FOUND_IN_CONFIG_EXCEPTION } from '@/core/urls/UrlRegistry';
import { reportCrash } from './crashReports';
import { hostModules } from './native/hostModules';
import { onScriptError, restartApp } from './scriptErrors';

const KNOWN_ERRORS: readonly [string, string, string][] = [
  ['INVALID_STATE_ERR', 'WEBSOCKET>>>', 'INVALID_STATE_ERR'],
  [URL_NOT_FOUND_IN_CONFIG_EXCEPTION, 'ZOOKEEPER>>>', 'INVALID URL CONFIGURATION SENT'],
];

/** A script error ends only the callback that raised it; after a native crash the client starts anew. */
export function setUpExceptionHandlers(): () => void {
  const logger = Logger(LOG_MODULES.EXCEPTION);
  const stopErrors = onScriptError((error, isFatal) => {
    try {
      const message = error instanceof Error ? error.message : String(error);
      const known = KNOWN_ERRORS.find(([start]) => message.startsWith(start));
      if (known) logger.trace(known[1], known[2]);
      reportCrash(error, isFatal);
    } catch {
      // A failure in here must not raise the next error.
    }
  });
  const stopCrashes = hostModules.subscribe('NativeException', restartApp);
  return () => {
    stopErrors();
    stopCrashes();
  };
}
