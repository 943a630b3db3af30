import type { Answers } from './SimulatedHost';

/** The stand-in service answers on the page's own origin. */
export const serviceUrl = () => window.location.origin;

const playsIPhone = () => new URLSearchParams(window.location.search).get('platform') === 'ios';

const userAgent = () =>
  playsIPhone()
    ? 'Mozilla/5.0 (iPhone; CPU iPhone OS 18_2 like Mac OS X) AppleWebKit/605.1.15 Lumbrel/1.0.0'
    : 'Mozilla/5.0 (Linux; Android 15; Mobile) AppleWebKit/537.36 Lumbrel/1.0.0';

const contacts = [
  { name: 'Asha', number: '9000000001' },
  { name: 'Dev', number: '9000000002' },
  { name: 'Meera', number: '9000000003' },
];

/** How a phone answers whose user allows everything, entered from its own icon and not from a sibling app. */
export const usualAnswers: Answers = {
  DECIDE_SWITCH: () => ({ ok: [false, false, userAgent(), '', '', `${serviceUrl()}/`] }),
  IS_VALID_LOCATION: { ok: ['KA'] },
  GET_NATIVE_AUTH: { ok: ['', '', false, false] },
  PROCESS_DEEP_LINK: { ok: ['', '', ''] },
  GET_LAT_LONG: { ok: [JSON.stringify({ pinCode: '560001' })] },
  LAUNCH_VENDOR_JOURNEYS: { ok: [''] },
  LAUNCH_VENDOR_APP: { ok: [JSON.stringify({ showAlert: false })] },
  validateGeoLocation: { ok: [JSON.stringify({ state: 'KA' })] },
  getConfigData: { fail: 'no configuration kept' },
  sendAppUpdateData: { ok: [JSON.stringify({ updateAvailable: false })] },
  startDownload: { ok: [] },
  shouldShowSwitchTOTQ: { ok: [JSON.stringify({ SO_FILE_STATUS: true })] },
  getUnitySoDownloadStatus: { ok: [JSON.stringify({ DOWNLOAD_STATUS_UNITY_SO: true })] },
  getUserContacts: { ok: [JSON.stringify(contacts)] },
  fetchContacts: { ok: [JSON.stringify(contacts)] },
  getAddressBookConsentStatus: { ok: ['false'] },
  setAddressBookConsentStatus: { ok: [] },
  parseCookies: { ok: [true] },
  getNAEData: { ok: [JSON.stringify({ utmParams: {}, reqQueryParams: {}, refCode: '' })] },
  carromConfig: { fail: 'no configuration kept' },
  getSDKSupportedApps: { ok: [JSON.stringify([]), false] },
  initJusPaySDK: { ok: [JSON.stringify([]), false] },
  initiatePayment: { ok: [true, 'order-1', '', JSON.stringify({ amount: 0, firstDepositor: false })] },
  initiateJuspayPayment: { ok: [true, 'order-1', '', JSON.stringify({ amount: 0, firstDepositor: false })] },
};
