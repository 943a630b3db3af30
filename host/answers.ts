import { isIOS } from '@/core/platformName';
import { loadEngine, playCarrom } from './carromGame';
import { cover } from './cover';
import { pay } from './payments';
import type { Answer, Answers } from './SimulatedHost';
import { serviceUrl } from './serviceUrl';

const userAgent = () =>
  isIOS()
    ? 'Mozilla/5.0 (iPhone; CPU iPhone OS 18_2 like Mac OS X) AppleWebKit/605.1.15 Lumbrel/1.0.0'
    : 'Mozilla/5.0 (Linux; Android 15; Mobile) AppleWebKit/537.36 Lumbrel/1.0.0';

const contacts = [
  { name: 'Asha', number: '9000000001' },
  { name: 'Dev', number: '9000000002' },
  { name: 'Meera', number: '9000000003' },
];

let hasConsented = false;

async function carromSettings() {
  const reply = await fetch(`${serviceUrl()}/dev/carrom-config.json`);
  return { ok: [await reply.text()] };
}

/** On a phone another app comes up, and the user comes back from it some time. */
const otherApp =
  (name: string, answer: Answer = { ok: [] }) =>
  async () => {
    await cover(name, `On a phone ${name} opens now`, [{ label: 'Come back' }]);
    return answer;
  };

/** The address can name another flavour of the app; an empty one plays the sibling app with the client inside it. */
const hostFlavour = () => new URLSearchParams(window.location.search).get('flavour') ?? 'ftprimary';

/** How a phone answers whose user allows everything, entered from its own icon and not from a sibling app. */
export const usualAnswers: Answers = {
  DECIDE_SWITCH: () => ({ ok: [false, false, userAgent(), '', '', `${serviceUrl()}/`] }),
  IS_VALID_LOCATION: { ok: ['KA'] },
  GET_NATIVE_AUTH: { ok: ['', '', false, false] },
  PROCESS_DEEP_LINK: () => ({ ok: ['', '', hostFlavour()] }),
  GET_LAT_LONG: { ok: [JSON.stringify({ pinCode: '560001' })] },
  LAUNCH_VENDOR_JOURNEYS: { ok: [''] },
  LAUNCH_VENDOR_APP: otherApp('Poker', { ok: [JSON.stringify({ showAlert: false })] }),
  // The client has closed its connections, and only opens them again when it is told that the switch has failed.
  switchToTQApp: otherApp('Tavrelo', { fail: 'the user has come back' }),
  HUB_SWITCH: otherApp('Tavrelo'),
  HUB_NAVIGATE: otherApp('Halvoro'),
  validateGeoLocation: { ok: [JSON.stringify({ state: 'KA' })] },
  getConfigData: { fail: 'no configuration kept' },
  sendAppUpdateData: { ok: [JSON.stringify({ updateAvailable: false })] },
  startDownload: { ok: [] },
  shouldShowSwitchTOTQ: { ok: [JSON.stringify({ SO_FILE_STATUS: true })] },
  getUnitySoDownloadStatus: { ok: [JSON.stringify({ DOWNLOAD_STATUS_UNITY_SO: true })] },
  getUserContacts: { ok: [JSON.stringify(contacts)] },
  fetchContacts: { ok: [JSON.stringify(contacts)] },
  getAddressBookConsentStatus: () => ({ ok: [`${hasConsented}`] }),
  setAddressBookConsentStatus(status) {
    hasConsented = status === 'true';
    return { ok: [] };
  },
  parseCookies: { ok: [true] },
  getNAEData: { ok: [JSON.stringify({ utmParams: {}, reqQueryParams: {}, refCode: '' })] },
  carromConfig: carromSettings,
  setLaunchData: loadEngine,
  launchCarrom: playCarrom,
  getSDKSupportedApps: { ok: [JSON.stringify([]), false] },
  initJusPaySDK: { ok: [JSON.stringify([]), false] },
  initiatePayment: pay,
  initiateJuspayPayment: pay,
  handleAppleIDSignInOnPress: {
    ok: [{ user: 'apple-1001', identityToken: 'apple-token-1001', email: 'asha@lumbrel.example' }],
  },
};
