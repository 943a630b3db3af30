/*
 * Answers the calls of several packages' native modules with plain maps and a record, so that
 * their JavaScript runs without a device. Stored keys and saved files live in the two maps the
 * caller passes in, so their content lasts as long as those maps do. Previews, and file methods
 * that have no entry of their own, leave a trace in record.calls. Delayed callbacks run inside
 * engine.guard.
 */
import type { Device } from '../devices';
import type { AppFunction, Engine } from '../Engine';
import type { PhoneRecord } from '../PhoneRecord';

const nothing = () => {};

/** The native modules of the packages beside React Native and Expo. */
export function packageModules(
  { platform, window, insets }: Device,
  record: PhoneRecord,
  engine: Engine,
  storage: Map<string, string>,
  files: Map<string, string>,
) {
  const RNCAsyncStorage = {
    // A key that is not stored comes back paired with null, so the answer has one pair for each
    // key, in the order asked.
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

  const isIPhone = platform === 'ios';
  const folders = {
    DocumentDir: '/data/documents',
    LegacyDownloadDir: isIPhone ? '' : '/downloads',
    CacheDir: '/data/cache',
  };
  /** An iPhone's: they write to a path, not to an address, and show only what is there. */
  const ownFiles = {
    fetchBlob(...values: [{ path: string }, string, string, string, object, unknown, AppFunction]) {
      const [{ path }, , , url, , , callback] = values;
      if (path.startsWith('/')) files.set(encodeURI(`file://${path}`), url);
      setTimeout(() => engine.guard(() => callback(null, 'path', path, { status: 200 })));
    },
    async presentPreview(address: string) {
      if (!files.has(encodeURI(address))) throw new Error('document is not supported');
      record.calls.push({ name: 'preview', value: address });
    },
  };
  const known: Record<string, unknown> = {
    ...folders,
    ...(isIPhone && ownFiles),
    getConstants: () => folders,
  };
  // A name missing from known yields a function that records its call, so a method without an
  // entry does not fail.
  const ReactNativeBlobUtil = new Proxy(known, {
    get: (_, name) =>
      known[String(name)] ??
      ((...values: unknown[]) => {
        record.calls.push({ name: `file ${String(name)}`, value: values.slice(0, 3) });
        // The callback's place differs between methods, so the last function given is taken. It is
        // undefined when there is none, and only exists and fetchBlob call it.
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
