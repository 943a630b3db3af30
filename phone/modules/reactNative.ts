/*
 * Builds the table of native modules that React Native's own JavaScript asks for, with fixed
 * answers for one device. Modules that both platforms share are in common, and those of a single
 * platform are in only; the result is both merged. Actions that a person would notice, such as
 * alerts, toasts, shares and opened links, go to the record through noted, while many other
 * methods do nothing. App code that is called back later from a timer or microtask runs inside
 * engine.guard.
 */
import { dependencies } from '../../package.json';
import type { Device } from '../devices';
import type { AppFunction, Engine } from '../Engine';
import type { PhoneRecord } from '../PhoneRecord';

/**
 * The dependency must be pinned to plain numbers: 1.2.3 gives 1, 2 and 3, but a range such as
 * ^1.2.3 would make major NaN.
 */
const [major, minor, patch] = dependencies['react-native'].split('.').map(Number);
const reactNativeVersion = { major, minor, patch, prerelease: null };

/**
 * A stack may be absent, in which case reportException records the message alone.
 */
type Exception = { message: string; stack?: { methodName: string; lineNumber: number }[] };

const nothing = () => {};
/**
 * React Native's event emitter expects these two methods of a module that sends events. Both do
 * nothing, so no event ever comes from a module through them.
 */
const events = { addListener: nothing, removeListeners: nothing };
/**
 * Makes a native method that calls back at once, within the call itself, with a value fixed when
 * the table is built. The callback must be the method's first argument.
 */
const says = (value: unknown) => (callback: AppFunction) => callback(value);

/** The native modules of React Native itself; `src/private/specs_DEPRECATED/modules` in it lists their methods. */
export function reactNativeModules(device: Device, record: PhoneRecord, engine: Engine) {
  const { platform, window, scale } = device;
  // Taken off the record here, noted is called without its object, so it must not depend on this.
  const { noted } = record;
  // Sizes in layout units. Window and screen share this one object, so both report the same size.
  const points = { ...window, scale, fontScale: 1 };
  // The same sizes in physical pixels: a window 400 wide at scale 3 becomes 1200 wide, with a
  // density of 480, as Android counts 160 dots per inch at scale 1.
  const pixels = {
    ...points,
    width: window.width * scale,
    height: window.height * scale,
    densityDpi: 160 * scale,
  };

  const common = {
    SourceCode: {
      getConstants: () => ({
        scriptURL: platform === 'ios' ? 'file:///app/main.jsbundle' : 'assets://index.android.bundle',
      }),
    },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: {
          window: points,
          screen: points,
          windowPhysicalPixels: pixels,
          screenPhysicalPixels: pixels,
        },
        isEdgeToEdge: true,
      }),
    },
    AppState: {
      ...events,
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: says({ app_state: 'active' }),
    },
    ExceptionsManager: {
      reportException({ message, stack = [] }: Exception) {
        // At most eight frames are kept, each on an indented line below the message, so that a
        // deep stack does not swamp the record.
        const frames = stack.slice(0, 8).map(({ methodName, lineNumber }) => `  ${methodName}:${lineNumber}`);
        record.errors.push([message, ...frames].join('\n'));
      },
      dismissRedbox: nothing,
      updateExceptionMessage: nothing,
    },
    NativeMicrotasksCxx: {
      // The host's own microtask queue keeps the order of the actions; the guard is entered only
      // when an action runs, not when it is queued.
      queueMicrotask: (action: () => void) => queueMicrotask(() => engine.guard(action, 'microtask')),
    },
    NativeIdleCallbacksCxx: {
      // The timer becomes a number because JavaScript holds on to a numeric handle. Node lets a
      // timer be turned into its id, and clearTimeout in cancelIdleCallback accepts that id. The
      // action is always told that 40 milliseconds remain, so a loop that waits for the remaining
      // time to run out would not end.
      requestIdleCallback: (action: AppFunction) =>
        Number(
          setTimeout(() => engine.guard(() => action({ didTimeout: false, timeRemaining: () => 40 })), 1),
        ),
      cancelIdleCallback: (id: number) => clearTimeout(id),
    },
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => nothing }),
    I18nManager: {
      getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_IN' }),
      allowRTL: nothing,
      forceRTL: nothing,
      swapLeftAndRightInRTL: nothing,
    },
    StatusBarManager: {
      ...events,
      getConstants: () => ({ HEIGHT: device.insets.top, DEFAULT_BACKGROUND_COLOR: 0 }),
      getHeight: says({ height: device.insets.top }),
      setStyle: noted('status bar style'),
      setHidden: nothing,
      setColor: nothing,
      setTranslucent: nothing,
      setNetworkActivityIndicatorVisible: nothing,
    },
    Appearance: { ...events, getColorScheme: () => 'light', setColorScheme: nothing },
    ImageLoader: {
      getConstants: () => ({}),
      // The two platforms answer in different shapes, a pair on iOS and an object on Android, and
      // the JavaScript of each reads only its own.
      getSize: async () => (platform === 'ios' ? [100, 100] : { width: 100, height: 100 }),
      getSizeWithHeaders: async () => ({ width: 100, height: 100 }),
      prefetchImage: async () => true,
      queryCache: async () => ({}),
      abortRequest: nothing,
    },
    Vibration: { vibrate: nothing, vibrateByPattern: nothing, cancel: nothing },
    Clipboard: { getString: async () => '', setString: noted('copy') },
    KeyboardObserver: events,
    ModalManager: events,
    UIManager: {
      getConstants: () => ({}),
      getConstantsForViewManager: () => null,
      getDefaultEventTypes: () => [],
    },
  };

  // Shared by IntentAndroid and LinkingManager, which differ in name but offer the same methods
  // for links. The null of getInitialURL means that no link started the app.
  const addresses = {
    getInitialURL: async () => null,
    canOpenURL: async () => true,
    // Being async, this gives the caller a promise even if noted returns a plain value, and turns
    // an exception into a rejection.
    openURL: async (url: string) => noted('openURL')(url),
    openSettings: async () => noted('openSettings')(),
  };

  // Functions rather than objects, so that only the modules of the device's own platform are
  // built.
  const only = {
    android: () => ({
      PlatformConstants: {
        getConstants: () => ({
          isTesting: false,
          reactNativeVersion,
          Version: 35,
          Release: '15',
          Serial: 'unknown',
          Fingerprint: 'phone',
          Model: 'Pixel 8',
          Brand: 'google',
          Manufacturer: 'Google',
          uiMode: 'normal',
        }),
        getAndroidID: () => '5ca1ab1e',
      },
      AccessibilityInfo: {
        isReduceMotionEnabled: says(false),
        isTouchExplorationEnabled: says(false),
        isAccessibilityServiceEnabled: says(false),
        isInvertColorsEnabled: says(false),
        isHighTextContrastEnabled: says(false),
        isGrayscaleEnabled: says(false),
        setAccessibilityFocus: nothing,
        announceForAccessibility: nothing,
        // Grants the time asked for unchanged, as no accessibility setting lengthens it.
        getRecommendedTimeoutMillis: (milliseconds: number, callback: AppFunction) => callback(milliseconds),
      },
      DeviceEventManager: { invokeDefaultBackPressHandler: noted('leave the app') },
      SoundManager: { playTouchSound: nothing },
      IntentAndroid: { ...addresses, sendIntent: async () => {} },
      ShareModule: {
        share: async (content: unknown) => noted('share', { action: 'sharedAction' })(content),
      },
      ToastAndroid: {
        getConstants: () => ({ SHORT: 0, LONG: 1, TOP: 1, BOTTOM: 2, CENTER: 3 }),
        show: noted('toast'),
        showWithGravity: noted('toast'),
        showWithGravityAndOffset: noted('toast'),
      },
      DialogManagerAndroid: {
        getConstants: () => ({
          buttonClicked: 'buttonClicked',
          dismissed: 'dismissed',
          buttonPositive: -1,
          buttonNegative: -2,
          buttonNeutral: -3,
        }),
        showAlert: noted('alert'),
      },
      PermissionsAndroid: {
        checkPermission: async () => true,
        requestPermission: async () => 'granted',
        requestMultiplePermissions: async () => ({}),
      },
      HeadlessJsTaskSupport: { notifyTaskFinished: nothing, notifyTaskRetry: async () => false },
    }),
    ios: () => ({
      PlatformConstants: {
        getConstants: () => ({
          isTesting: false,
          reactNativeVersion,
          osVersion: '18.2',
          systemName: 'iOS',
          interfaceIdiom: 'phone',
          forceTouchAvailable: false,
          isMacCatalyst: false,
        }),
      },
      AccessibilityManager: {
        getCurrentBoldTextState: says(false),
        getCurrentGrayscaleState: says(false),
        getCurrentInvertColorsState: says(false),
        getCurrentReduceMotionState: says(false),
        getCurrentDarkerSystemColorsState: says(false),
        getCurrentPrefersCrossFadeTransitionsState: says(false),
        getCurrentReduceTransparencyState: says(false),
        getCurrentVoiceOverState: says(false),
        setAccessibilityContentSizeMultipliers: nothing,
        setAccessibilityFocus: nothing,
        announceForAccessibility: nothing,
        announceForAccessibilityWithOptions: nothing,
      },
      LinkingManager: { ...events, ...addresses },
      SettingsManager: {
        getConstants: () => ({ settings: {} }),
        setValues: nothing,
        deleteValues: nothing,
      },
      AlertManager: { alertWithArgs: noted('alert') },
      ActionSheetManager: {
        getConstants: () => ({}),
        showActionSheetWithOptions: noted('action sheet'),
        // Sharing succeeds at once: the content is recorded first, then onSuccess hears true for
        // completed and null for the chosen activity. The failure callback is never used.
        showShareActionSheetWithOptions(content: unknown, _onFailure: AppFunction, onSuccess: AppFunction) {
          noted('share')(content);
          onSuccess(true, null);
        },
      },
    }),
  };

  // A platform's module would replace a common one of the same name whole, not merge with it.
  return { ...common, ...only[platform]() };
}
