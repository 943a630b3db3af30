/*
 * Builds the object through which the app reaches Expo's native side. The base classes are
 * evaluated first, inside the app's engine, since the modules and file classes below are made from
 * them. Each module is an instance of `NativeModule` with plain functions laid over it. Secrets
 * and files live in the maps of the given `Memory`, so they last as long as the caller keeps
 * those, while the loaded fonts belong to one call of `createExpo`. What the app does to the phone
 * goes into the record, as do the names of modules it asks for in vain.
 */
import { createHash, randomBytes, randomFillSync, randomUUID } from 'node:crypto';
import type { Device } from '../devices';
import type { Engine } from '../Engine';
import type { PhoneRecord } from '../PhoneRecord';
import type { Memory } from '../startPhone';

// Written in the app's own world: Expo's packages extend these classes.
const foundations = `(() => {
  class EventEmitter {
    addListener(name, handler) {
      this.handlers ??= new Map();
      this.handlers.set(name, (this.handlers.get(name) ?? new Set()).add(handler));
      return { remove: () => this.removeListener(name, handler) };
    }
    removeListener(name, handler) { this.handlers?.get(name)?.delete(handler); }
    removeAllListeners(name) { this.handlers?.delete(name); }
    listenerCount(name) { return this.handlers?.get(name)?.size ?? 0; }
    emit(name, ...values) { for (const handler of [...(this.handlers?.get(name) ?? [])]) handler(...values); }
    startObserving() {}
    stopObserving() {}
  }
  class NativeModule extends EventEmitter {}
  class SharedObject extends EventEmitter { release() {} }
  class SharedRef extends SharedObject {}
  return { EventEmitter, NativeModule, SharedObject, SharedRef };
})()`;

/**
 * Types what the script text above returns. The methods aren't declared here, so TypeScript sees
 * instances as bare objects.
 */
type Foundations = Record<'EventEmitter' | 'NativeModule' | 'SharedObject' | 'SharedRef', new () => object>;

const imageProperties = [
  'source',
  'placeholder',
  'contentFit',
  'placeholderContentFit',
  'contentPosition',
  'transition',
  'blurRadius',
  'tintColor',
  'priority',
  'cachePolicy',
  'recyclingKey',
  'allowDownscaling',
  'autoplay',
  'nativeViewRef',
  'borderRadius',
  'responsivePolicy',
  'decodeFormat',
  'draggable',
  'accessible',
  'accessibilityLabel',
  'focusable',
];

/** Of each native view: the properties that reach it, and its events. */
const views: Record<string, { properties: string[]; events: string[] }> = {
  ExpoBlur: { properties: ['tint', 'intensity'], events: [] },
  ExpoImage: {
    properties: imageProperties,
    events: ['onLoadStart', 'onProgress', 'onError', 'onLoad', 'onDisplay'],
  },
  ExpoLinearGradient: {
    properties: ['colors', 'startPoint', 'endPoint', 'locations', 'borderRadii', 'dither'],
    events: [],
  },
};

/** `global.expo` with the native modules of the Expo packages. */
export function createExpo(
  { platform, insets }: Device,
  record: PhoneRecord,
  engine: Engine,
  { secrets, files }: Memory,
) {
  const { EventEmitter, NativeModule, SharedObject, SharedRef }: Foundations = engine.evaluate(
    foundations,
    'expo.js',
  );
  // Each module gets an instance of its own, and with it its own listeners. A method given here
  // hides one of the same name from the emitter.
  const module = (methods: object) => Object.assign(new NativeModule(), methods);
  // Can be taken off the record because it is an arrow function in a field, which keeps its
  // `this`.
  const { noted } = record;
  // Turns a name such as "SHA-256" into Node's "sha256". The answer is in hex.
  const digest = (algorithm: string, text: string) =>
    createHash(algorithm.replace('-', '').toLowerCase()).update(text).digest('hex');
  const fonts = new Set<string>();

  // Holds nothing but its address; the text is in `files`. Two objects with the same `uri` are
  // therefore the same file, and a change through one is seen through the other.
  class FileSystemFile extends SharedObject {
    uri: string;
    constructor(place: string | { uri: string }) {
      super();
      this.uri = typeof place === 'string' ? place : place.uri;
    }
    get exists() {
      // Asks for the key and not for the text, so a file that was created but never written to
      // exists.
      return files.has(this.uri);
    }
    validatePath() {}
    info() {
      return { exists: this.exists };
    }
    create() {
      // A file that is already there loses its text.
      files.set(this.uri, '');
    }
    write(text: string) {
      files.set(this.uri, text);
    }
    textSync() {
      // A file that isn't there gives undefined and doesn't throw, unlike `delete`.
      return files.get(this.uri);
    }
    async text() {
      return files.get(this.uri);
    }
    delete() {
      // `Map.delete` answers false when there was nothing to delete, so one call both removes the
      // file and finds out whether it existed.
      if (!files.delete(this.uri)) throw new Error(`There is no ${this.uri}`);
    }
    moveSync(target: FileSystemFile) {
      // The text has to be copied before its old key goes. Whatever the target held is replaced,
      // and a source that doesn't exist leaves an empty file there.
      files.set(target.uri, files.get(this.uri) ?? '');
      files.delete(this.uri);
      // The object follows its file; otherwise its next read would look under the deleted key.
      this.uri = target.uri;
    }
    async move(target: FileSystemFile) {
      this.moveSync(target);
    }
  }
  class FileSystemDirectory extends SharedObject {
    constructor(readonly uri: string) {
      super();
    }
    /**
     * Directories aren't kept anywhere: files are stored by their whole address, so no directory
     * has to be created before a file is written in it.
     */
    get exists() {
      return true;
    }
    validatePath() {}
  }

  const modules: Record<string, unknown> = {
    ExpoFontLoader: module({
      getLoadedFonts: () => [...fonts],
      loadAsync: async (name: string) => void fonts.add(name),
      unloadAllAsync: async () => fonts.clear(),
    }),
    ExpoApplication: module({
      applicationId: 'com.lumbrel.app',
      applicationName: 'Lumbrel',
      nativeApplicationVersion: '5.0.1',
      nativeBuildVersion: '501',
      getAndroidId: () => '5ca1ab1e',
      getIosIdForVendorAsync: async () => '5CA1AB1E',
    }),
    ExpoAsset: module({ downloadAsync: async (url: string) => url }),
    ExpoBlur: module({}),
    ExpoClipboard: module({
      getStringAsync: async () => '',
      // `noted` makes a method, which is called at once: the record gets the name `copy` with the
      // text, and the app gets true.
      setStringAsync: async (text: string) => noted('copy', true)(text),
    }),
    ExpoCrypto: module({
      randomUUID: () => randomUUID(),
      getRandomValues: (numbers: Uint8Array) => {
        // The buffer is a window on the app's own memory, so filling it fills the app's array. The
        // offset and the length in bytes keep it to this array's share: four 32-bit numbers are 16
        // bytes. `Buffer.from(numbers)` would fill a copy instead.
        randomFillSync(Buffer.from(numbers.buffer, numbers.byteOffset, numbers.byteLength));
        return numbers;
      },
      getRandomBytes: (length: number) => randomBytes(length),
      getRandomBase64String: (length: number) => randomBytes(length).toString('base64'),
      digestString: digest,
      digestStringAsync: async (algorithm: string, text: string) => digest(algorithm, text),
    }),
    ExpoCryptoAES: module({ EncryptionKey: class {}, SealedData: class {} }),
    ExpoDevice: module(
      platform === 'ios'
        ? { isDevice: true, brand: 'Apple', manufacturer: 'Apple', modelName: 'iPhone 15', osName: 'iOS' }
        : {
            isDevice: true,
            brand: 'google',
            manufacturer: 'Google',
            modelName: 'Pixel 8',
            osName: 'Android',
          },
    ),
    ExpoSecureStore: module({
      // A key that was never set gives null, not undefined.
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      getValueWithKeySync: (key: string) => secrets.get(key) ?? null,
      // The value comes first and the key second, the other way round from `Map.set`.
      setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
      setValueWithKeySync: (value: string, key: string) => void secrets.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
      canUseBiometricAuthentication: () => false,
    }),
    ExpoImage: module({
      Image: class extends SharedRef {},
      prefetch: async () => true,
      clearMemoryCache: async () => true,
      clearDiskCache: async () => true,
      getCachePathAsync: async () => null,
      loadAsync: async () => new SharedRef(),
    }),
    ExpoLinearGradient: module({}),
    ExponentConstants: module({
      manifest: null,
      executionEnvironment: 'bare',
      appOwnership: null,
      statusBarHeight: insets.top,
      systemFonts: [],
    }),
    ExpoFetchModule: module({
      NativeRequest: class extends SharedObject {},
      NativeResponse: class extends SharedObject {},
    }),
    FileSystem: module({
      FileSystemFile,
      FileSystemDirectory,
      FileSystemFileHandle: class {},
      FileSystemUploadTask: class extends SharedObject {},
      FileSystemDownloadTask: class extends SharedObject {},
      FileSystemWatcher: class extends SharedObject {},
      documentDirectory: 'file:///data/documents/',
      cacheDirectory: 'file:///data/cache/',
      bundleDirectory: 'file:///app/',
      info: () => ({ exists: true, isDirectory: true }),
      async downloadFileAsync(url: string, target: FileSystemFile) {
        // Nothing is fetched. The address itself becomes the file's text, so the target exists
        // afterwards and reading it tells where it came from.
        files.set(target.uri, url);
        return target.uri;
      },
    }),
  };

  return {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    modules: new Proxy(modules, {
      get(known, name) {
        // Names that aren't known are noted once each, as `missing` is a set, and the app gets
        // undefined. Symbols, which the language itself may look up, aren't noted.
        if (!(name in known) && typeof name === 'string') record.missing.add(name);
        return known[String(name)];
      },
    }),
    expoModulesCoreVersion: { version: '57' },
    cacheDir: 'file:///data/cache/',
    documentsDir: 'file:///data/documents/',
    uuidv4: () => randomUUID(),
    uuidv5: () => randomUUID(),
    // Only writes the wish down; nothing is restarted here.
    reloadAppAsync: async () => noted('restart the app')(),
    getViewConfig(name: string) {
      // A view that isn't in the table gets a config without properties or events. For one that
      // is, the event `onLoad` becomes `topLoad`, with `onLoad` as its registration name.
      const { properties, events } = views[name] ?? { properties: [], events: [] };
      return {
        validAttributes: Object.fromEntries(properties.map((property) => [property, true])),
        directEventTypes: Object.fromEntries(
          events.map((event) => [event.replace(/^on/, 'top'), { registrationName: event }]),
        ),
      };
    },
  };
}
