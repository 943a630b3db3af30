import type { Device } from '../devices';
import type { AppFunction, Engine } from '../Engine';
import type { PhoneRecord } from '../PhoneRecord';

const nothing = () => {};

/** The native modules of the packages beside React Native and Expo. */
export function packageModules(
  { window, insets }: Device,
  record: PhoneRecord,
  engine: Engine,
  storage: Map<string, string>,
) {
  const RNCAsyncStorage = {
    multiGet: (keys: string[], callback: AppFunction) =>
      callback(null, engine.copy(keys.map((key) => [key, storage.get(key) ?? null]))),
    multiSet(pairs: [string, string][], callback: AppFunction) {
      for (const [key, value] of pairs) storage.set(key, value);
      callback(null);
    },
    multiRemove(keys: string[], callback: AppFunction) {
      for (const key of keys) storage.delete(key);
      callback(null);
    },
    getAllKeys: (callback: AppFunction) => callback(null, engine.copy([...storage.keys()])),
    clear(callback: AppFunction) {
      storage.clear();
      callback(null);
    },
  };

  const folders = {
    DocumentDir: '/data/documents',
    LegacyDownloadDir: '/downloads',
    CacheDir: '/data/cache',
  };
  const known: Record<string, unknown> = { ...folders, getConstants: () => folders };
  const ReactNativeBlobUtil = new Proxy(known, {
    get: (_, name) =>
      known[String(name)] ??
      ((...values: unknown[]) => {
        record.calls.push({ name: `file ${String(name)}`, value: values.slice(0, 3) });
        const callback = values.findLast((value) => typeof value === 'function') as AppFunction;
        if (name === 'exists') callback(false, false);
        // No file is there at once.
        if (name === 'fetchBlob')
          setTimeout(() =>
            engine.guard(() => callback(null, 'path', `${folders.LegacyDownloadDir}/file`, {})),
          );
      }),
  });

  return {
    RNCAsyncStorage,
    ReactNativeBlobUtil,
    RNCSafeAreaContext: {
      getConstants: () => ({ initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...window } } }),
    },
    RNCWebViewModule: { isFileUploadSupported: async () => true, shouldStartLoadWithLockIdentifier: nothing },
    RNSModule: {},
    RNSVGSvgViewModule: { toDataURL: nothing },
    RNSVGRenderableModule: {},
  };
}
