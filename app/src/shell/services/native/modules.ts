/** What the native host app offers. Callbacks are called at most once; payloads and replies are JSON text. */
export type Reply = (...values: unknown[]) => void;
/**
 * `null` says that no answer is wanted, as `tellHost` does.
 */
type MaybeReply = Reply | null;

interface NativeCommunicationModule {
  /**
   * The general request by name. Objects have to be turned into JSON text before they get here,
   * which `hostRequest` and `tellHost` do; callers that need an answer are better off with
   * `hostRequest`, which wraps both callbacks in a promise.
   */
  communicate(name: string, payload: string | null, onSuccess: MaybeReply, onError: MaybeReply): void;
  /** Android takes the permission request first, iOS the two callbacks alone. */
  validateGeoLocation(...args: unknown[]): void;
  refreshHMSData(): void;
  /**
   * Called on iOS once the general channel has its listener; calling it earlier could lose events.
   */
  signalListenStart(): void;
  getConfigData(onConfig: Reply, onError: Reply): void;
  sendAppUpdateData(callback: Reply): void;
  /**
   * Not every host has this method, so a caller must check for it first.
   */
  startDownload?(callback: Reply): void;
  shouldShowSwitchTOTQ(callback: Reply): void;
  getUnitySoDownloadStatus(callback: Reply): void;
  updateToolTipFlags(name: string): void;
  showAppRatingsDialog(appStoreUrl: string): void;
  openSettings(errorCode: number | string): void;
  setAddCashInProgressFlag(flag: number): void;
  sendSMS(address: string): void;
  getUserContacts(onOk: Reply, onFail: Reply): void;
  fetchContacts(onOk: Reply, onFail: Reply): void;
  getAddressBookConsentStatus(onOk: Reply, onFail: Reply): void;
  setAddressBookConsentStatus(status: string, onOk: Reply, onFail: Reply): void;
  /**
   * Answers with a promise, unlike the callback methods around it, so a failure arrives as a
   * rejection.
   */
  parseCookies(cookies: unknown, keepSignedIn: boolean): Promise<unknown>;
  getNAEData(): Promise<string>;
  setUserInfo(userJson: string): void;
  showResetPassword(): void;
  handleAppleIDSignInOnPress(first: unknown, second: unknown): void;
  doLogout(logoutUrl: string, onOk: Reply, onFail: Reply): void;
  switchToTQApp(journeyJson: string, onOk: Reply, onFail: Reply): void;
  handleDeeplink(linkJson: string): void;
}

/**
 * Reached as `ZudNativeCommunication`. Settings and payment data go in as text.
 */
interface PaymentModule {
  createUpiPresenters(): void;
  getSDKSupportedApps(gateway: string, callback: Reply): void;
  initJusPaySDK(settingsJson: string, callback: Reply): void;
  initiatePayment(paymentData: string, paymentType: string, gateway: string, callback: Reply): void;
  initiateJuspayPayment(data: string, callback: Reply): void;
  /**
   * Returns its text directly, so the caller waits for the host in the middle of its own code.
   */
  getGatewayCapabilities(): string;
  cancelPayment(gateway: string): void;
}

/**
 * Has its own `communicate` with the same signature, but `hostRequest` and `tellHost` go to
 * `NativeCommunication` and never here.
 */
interface CarromModule {
  getConfigData(onConfig: Reply, onError: Reply): void;
  communicate(name: string, payload: string | null, onSuccess: MaybeReply, onError: MaybeReply): void;
  setLaunchData(launchJson: string): void;
  launchCarrom(): void;
  log(text: string): void;
}

/**
 * Both sides have to use the same names; a misspelt channel would simply stay silent, so the type
 * lists them.
 */
type HostChannel =
  | 'NativeToJSHandler'
  | 'NativeToJSHandlerForCarrom'
  | 'preLoginEvent'
  /** The host caught a crash of its own. */
  | 'NativeException';

/**
 * The contract that the native and the browser `hostModules` both fulfil; a change here has to be
 * made in both.
 */
export interface HostModules {
  NativeCommunication: NativeCommunicationModule;
  ZudNativeCommunication: PaymentModule;
  CarromReactNativeBridge: CarromModule;
  /** Events of the host on one channel; returns the way to stop listening. */
  subscribe(channel: HostChannel, handler: (eventText: string) => void): () => void;
}
