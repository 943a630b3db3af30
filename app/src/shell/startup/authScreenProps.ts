import type { AuthStackScreenProps } from '@kestrinauth/AuthStackScreenProps';
import { dropEarlyMatches } from '@/core/actions/earlyMatches';
import { isAndroid, isIOS } from '@/core/platformName';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { hostRequest, tellHost } from '@/shell/services/native/hostRequest';
import { NativeCommunication } from '@/shell/services/native/NativeCommunication';
import { parseEvent } from '@/shell/services/native/parseEvent';
import type { StartupController } from './StartupController';
import type { StartupState } from './startupState';

type Callbacks = Omit<
  AuthStackScreenProps,
  | 'isLoaded'
  | 'naeData'
  | 'hostName'
  | 'altHostName'
  | 'lumbrelTermsUrl'
  | 'lumbrelPrivacyUrl'
  | 'hasLoggedOutOnce'
  | 'OTPTimeout'
  | 'isNAEInitialized'
  | 't20Icon'
  | 'vpxLogoUrl'
  | 'isTQLogout'
  | 'propUA'
  | 'loginFBCtaVisiblity'
  | 'VBEexperimentData'
  | 'eventEmitter'
>;

/** The remote switch that belongs to a kind of login: login, registration, social login. */
const locationSwitch = (state: StartupState, type: number) =>
  [state.loginLocationSwitch, state.registrationLocationSwitch, state.facebookLocationSwitch][type];

/** How the login package reaches the host; made once. */
export const authCallbacks = (controller: StartupController): Callbacks => ({
  Taxonomy,
  navigateToLobby: (reply) => void controller.navigateToLobby(reply),
  logout: () => void controller.logout(),
  fetchVBEdata: () => void controller.fetchVBEData(),

  async isLocationValid(type, answer) {
    if (isIOS()) return answer(true, '', '');
    const asked = { locationSwitch: locationSwitch(controller.getState(), type) };
    const reply = await hostRequest('IS_VALID_LOCATION', asked);
    if (reply.ok) answer(true, '', String(reply.values[0] ?? ''));
    else answer(false, String(reply.error ?? ''), '');
  },

  async syncCookies(cookies, keepSignedIn, done) {
    const areStored = await NativeCommunication.parseCookies(cookies, keepSignedIn).catch(() => false);
    if (areStored) done();
  },

  async getNAEData(done) {
    const text = await NativeCommunication.getNAEData().catch(() => null);
    const naeData = parseEvent(text);
    if (naeData) controller.update({ naeData });
    done?.();
  },

  async getNativeAuth(answer) {
    const reply = await hostRequest('GET_NATIVE_AUTH');
    if (!reply.ok) return;
    const [userName, password, facebook, apple = false] = reply.values;
    answer(userName, password, facebook, apple);
  },

  showGoogleSelector(pickerType) {
    if (!isAndroid()) return;
    tellHost('GOOGLE_SELECTOR', pickerType);
    Taxonomy.queue(TaxonomyEvents.LOGINREG.GOOGLE_FIELD_PICKER, { pickerType });
  },

  sendLoginRegSucessEvent(report) {
    dropEarlyMatches();
    tellHost('NAE_LOGIN_REG_SUCCESS', report);
  },

  storeDataForAttribution(report) {
    if (!isIOS()) tellHost('STORE_USER_DATA_FOR_ATTRIBUTION', report);
  },
  setUserInfo(reply) {
    if (isIOS()) NativeCommunication.setUserInfo(JSON.stringify(reply));
  },
  showDowntimeWebView: () => tellHost('DOWNTIME'),
  showResetPassword: () => NativeCommunication.showResetPassword(),
  initApplelogin: (first, second) => NativeCommunication.handleAppleIDSignInOnPress(first, second),
  registerScreenLoaded: () => isIOS() && tellHost('REG_LOGIN_FIRST_LOAD'),
  loginScreenLoaded: () => isIOS() && tellHost('REG_LOGIN_FIRST_LOAD'),
  nativeLogging() {},
});

/**
 * What the login package reads of the start-up's state, at each of its redraws. Until the start has settled it
 * shows its splash.
 */
export const authValues = (state: StartupState, isSettled: boolean) => ({
  isLoaded: state.isLoaded && isSettled,
  naeData: state.naeData,
  hostName: state.hostName,
  altHostName: state.altHostName,
  lumbrelTermsUrl: state.lumbrelTermsUrl,
  lumbrelPrivacyUrl: state.lumbrelPrivacyUrl,
  hasLoggedOutOnce: state.hasLoggedOutOnce && isSettled,
  OTPTimeout: state.OTPTimeout,
  isNAEInitialized: state.isNAEInitialized,
  t20Icon: state.t20IconUrl,
  vpxLogoUrl: state.vpxLogoUrl,
  isTQLogout: state.isTQLogout,
  propUA: state.userAgent,
  loginFBCtaVisiblity: state.loginFBCtaVisiblity,
});
