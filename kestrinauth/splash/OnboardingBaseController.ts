import type { LoginReport } from '../AuthStackScreenProps';
import { TaxonomyEvents } from '../analytics/TaxonomyEvents';
import { ApiWrapper } from '../api/ApiWrapper';
import type { CheckLoginResponse } from '../CheckLoginResponse';
import {
  type AB_PATHS,
  LocationSwitchType,
  LoginMedium,
  LoginRegType,
  SOURCE_SCREEN,
} from '../constants/enums';
import { LoginConstants } from '../constants/LoginConstants';
import { deviceFacts } from '../device/deviceFacts';
import { checkLocation } from '../flow/checkLocation';
import { Flow, type FlowContext } from '../flow/Flow';
import { hostAnswer } from '../flow/hostAnswer';
import { loginExchange } from '../flow/loginExchange';
import { RNKestrinAuth } from '../native/RNKestrinAuth';
import { Facebook } from '../social/Facebook';
import { keyValueStore } from '../storage/keyValueStore';
import { secureStore } from '../storage/secureStore';
import { forgetAutoLogin } from '../utils/autoLoginStore';
import { asText, type JsonRecord } from '../utils/json';
import { LoginReg } from '../utils/LoginReg';
import { fixedUserAgent } from '../utils/userAgent';
import { readCredentials } from './readCredentials';

const { AsyncKeys, Screen } = LoginConstants;

const FILL_TIME = 400;
const TICK = 16;
const HOST_PATIENCE = 5_000;
const LAST_RETRY = 3;

const initialState = {
  progressPercentage: 0,
  isAutoLoginUp: false,
  checkLoginResponse: null as CheckLoginResponse | null,
  errorTitle: '',
  errorMessage: '',
  errorDialogVisible: false,
  retryCount: 0,
  isValidForAutoLogin: false,
  userName: '',
  password: '',
  isZKImageAvailable: false,
  autoLoginDataFetchCompleted: false,
  relogin: false,
};

type AppOpenState = typeof initialState;

/** Takes a user with a living or renewable session straight to the lobby, and everybody else to the login screens. */
export class OnboardingBaseController extends Flow<AppOpenState> {
  private abexperimentPath: AB_PATHS = 'PATHB';
  private progressTimer: ReturnType<typeof setInterval> | undefined;
  private logoutTimer: ReturnType<typeof setTimeout> | undefined;
  // Set before the work that each of them guards: several redraws may come before it has any effect.
  private isInitialized = false;
  private isRouted = false;
  private isNavigationDone = false;
  private isCheckedLogin = false;
  private ssidCaptured = false;

  constructor(context: FlowContext) {
    super(context, initialState);
  }

  setPath(path: AB_PATHS) {
    this.abexperimentPath = path;
  }

  override mount() {
    super.mount();
    void this.isAutoLoginRequired();
    this.updateProgressInterval(TICK);
    this.decidePath();
  }

  override unmount() {
    super.unmount();
    clearInterval(this.progressTimer);
    clearTimeout(this.logoutTimer);
  }

  protected override setState(change: Partial<AppOpenState>) {
    super.setState(change);
    this.decidePath();
    this.redirectToLobbyAfterAutoLogin();
  }

  private updateProgressInterval(period: number) {
    clearInterval(this.progressTimer);
    const start = Date.now();
    this.progressTimer = setInterval(() => {
      const progressPercentage = Math.min(100, Math.ceil(((Date.now() - start) * 100) / FILL_TIME));
      if (progressPercentage >= 100) clearInterval(this.progressTimer);
      this.setState({ progressPercentage });
    }, period);
  }

  private async isAutoLoginRequired() {
    const found = await this.whileShown(readCredentials(this.host));
    this.setState({ ...found, autoLoginDataFetchCompleted: true });
  }

  /** Runs after every change of the state and of the host's values. */
  decidePath() {
    const { hasLoggedOutOnce, isLoaded } = this.host;
    if (hasLoggedOutOnce) {
      this.initializeBaseComponent();
      if (!this.ssidCaptured) void this.checkLoginToSetSSID();
      void this.navigateToLoginReg();
      return;
    }
    if (!isLoaded || !this.state.autoLoginDataFetchCompleted) return;
    this.initializeBaseComponent();
    if (!this.state.isValidForAutoLogin) {
      if (this.state.progressPercentage > 98) void this.navigateToLoginReg();
    } else if (!this.isCheckedLogin) {
      this.isCheckedLogin = true;
      void this.checkLogin();
    }
  }

  private initializeBaseComponent() {
    if (this.isInitialized) return;
    this.isInitialized = true;
    const { hostName, altHostName, propUA } = this.host;
    const nothing = () => {};
    RNKestrinAuth.communicate('BASE_URL', JSON.stringify({ hostName, altHostName }), nothing, nothing);
    ApiWrapper.registerApp({ hostName, altHostName, userAgent: propUA || fixedUserAgent() });
    this.track(TaxonomyEvents.LoginReg.SPLASH_SCREEN_LOADED, { device_id: deviceFacts().deviceId });
  }

  /** The host takes the cookies of a check even when nobody is logged in. */
  private async checkLoginToSetSSID() {
    this.ssidCaptured = true;
    try {
      const reply = await ApiWrapper.Api.checkLogin(this.host.setUserInfo);
      const cookies = LoginReg.getCookieHeader(reply);
      if (cookies) this.host.syncCookies(cookies, true, () => {});
    } catch {
      // The login screens work without it.
    }
  }

  private async navigateToLoginReg() {
    if (this.isRouted) return;
    this.isRouted = true;
    this.track(TaxonomyEvents.APPLOAD.APP_LOAD_LOGIN_REG, { hardware_id: deviceFacts().deviceId });
    const hasLoggedInOnce = await keyValueStore.getItem(AsyncKeys.IS_LOGGED_IN_ONCE);
    const userName = await this.whileShown(keyValueStore.getItem(AsyncKeys.USER_NAME));
    const parentScreen = Screen.ONBOARDING_SCREEN;
    if (!hasLoggedInOnce) {
      const { isZKImageAvailable } = this.state;
      this.context.navigate(Screen.LANDING_SCREEN, { isZKImageAvailable, parentScreen });
    } else if (LoginReg.isValidMobileNumber(userName ?? '')) {
      this.context.navigate(Screen.LOGIN_WITH_PHONE_SCREEN, { parentScreen });
    } else {
      this.context.navigate(Screen.LOGIN_WITH_EMAIL, { parentScreen });
    }
  }

  private async checkLogin() {
    const count = this.state.retryCount;
    const hardware_id = deviceFacts().deviceId;
    const exchange = await this.whileShown(
      loginExchange(ApiWrapper.Api.checkLogin(this.host.setUserInfo), {
        host: this.host,
        accepts: (body) => body.loggedIn === true && !body.errorCode,
        keepSignedIn: true,
        onAccepted: ({ data }) =>
          this.track(TaxonomyEvents.APPLOAD.APP_LOAD_CHECK_LOGIN_SUCCESS, {
            hardware_id,
            userId: data.userId,
          }),
      }),
    );
    if (exchange.kind === 'downtime') return;
    if (exchange.kind === 'accepted') return this.sessionFound(exchange.reply.data as CheckLoginResponse);
    if (exchange.kind !== 'refused' || exchange.reply.data.loggedIn === true || count > LAST_RETRY) {
      return this.redirectToLogin();
    }
    this.setState({ retryCount: count + 1 });
    await this.whileShown(hostAnswer<void>((done) => this.host.getNAEData(done), HOST_PATIENCE));
    await this.retryLogin();
  }

  private sessionFound(checkLoginResponse: CheckLoginResponse) {
    const { ssid, user_id: userId } = checkLoginResponse;
    const report: LoginReport = { ssid, userId, loginRegType: LoginRegType.TQ_LOGIN };
    if (this.state.relogin) this.host.sendLoginRegSucessEvent(report);
    else this.host.storeDataForAttribution(report);
    this.setState({ isAutoLoginUp: true, checkLoginResponse });
  }

  private async retryLogin() {
    const medium = await this.whileShown(keyValueStore.getItem(AsyncKeys.LOGGED_IN_TYPE));
    switch (medium) {
      case String(LoginMedium.Facebook):
        return new Facebook(
          this.context,
          SOURCE_SCREEN.ONBOARDING_SCREEN,
          (title, message) => this.showErrorDialog(title, message),
          this.abexperimentPath,
        ).loginWithFacebook();
      case String(LoginMedium.Normal):
        return this.renew((geoLocState) => this.loginUser(geoLocState));
      case String(LoginMedium.NormalV2):
      case String(LoginMedium.NormalV3):
        return this.renew((geoLocState) => this.autoLoginUser(geoLocState));
      default:
        return this.redirectToLogin(medium === String(LoginMedium.Apple));
    }
  }

  /** A refused location leaves the stored login alone: the next start, from elsewhere, may succeed. */
  private async renew(login: (geoLocState: string) => Promise<void>) {
    const location = await this.whileShown(checkLocation(this.host, LocationSwitchType.LOGIN));
    if (location.valid) return login(location.geoLocState);
    this.context.showToast(location.message || 'Something went wrong');
    return this.navigateToLoginReg();
  }

  private get commonBody(): JsonRecord {
    return { captchaToken: '', ...deviceFacts(), nae: this.host.naeData };
  }

  private async loginUser(geoLocState: string) {
    const { userName, password } = this.state;
    const body = { j_username: userName, j_password: password, geoLocState, ...this.commonBody };
    const exchange = await this.whileShown(
      loginExchange(ApiWrapper.Api.send('login', body), {
        host: this.host,
        accepts: ({ success }) => success === 'true',
        keepSignedIn: true,
      }),
    );
    if (exchange.kind === 'downtime') return;
    if (exchange.kind === 'accepted') return this.checkLogin();
    return this.redirectToLogin();
  }

  private async autoLoginUser(geoLocState: string) {
    const userId = await keyValueStore.getItem(AsyncKeys.USER_ID);
    const { password: token } = this.state;
    const body = { userId, token, passwd: '', keepMeSignedIn: true, geoLocState, ...this.commonBody };
    const exchange = await this.whileShown(
      loginExchange(ApiWrapper.Api.send('autoLoginV2', body), {
        host: this.host,
        accepts: ({ success }) => Boolean(success),
        keepSignedIn: true,
      }),
    );
    if (exchange.kind === 'downtime') return;
    if (exchange.kind === 'accepted')
      return this.updateAutoLoginSuccess(asText(exchange.reply.data.challenge));
    const refusal = exchange.kind === 'refused' ? asText(exchange.reply.data.ErrorMessage) : '';
    if (refusal) this.context.showToast(refusal);
    return this.redirectToLogin();
  }

  /** The old challenge is used up; without a new one it stays the best there is. */
  private async updateAutoLoginSuccess(challenge: string) {
    if (challenge) await secureStore.setItem(AsyncKeys.PASSWORD, challenge);
    this.setState({ password: challenge || this.state.password, relogin: true });
    return this.checkLogin();
  }

  private redirectToLobbyAfterAutoLogin() {
    const { isAutoLoginUp, progressPercentage, checkLoginResponse } = this.state;
    if (!isAutoLoginUp || !checkLoginResponse || progressPercentage <= 99 || this.isNavigationDone) return;
    this.isNavigationDone = true;
    const { userId } = checkLoginResponse;
    const hardware_id = deviceFacts().deviceId;
    this.track(TaxonomyEvents.APPLOAD.APP_LOAD_AUTO_LOGIN_SUCCESS, { hardware_id, userId });
    this.host.navigateToLobby(checkLoginResponse);
  }

  /** The way out of every failure. A host that doesn't confirm the logout must not keep the user on the splash. */
  private async redirectToLogin(silent = false) {
    if (!silent) this.context.showToast('Something went wrong...');
    await this.whileShown(forgetAutoLogin());
    this.host.logout();
    this.logoutTimer = setTimeout(() => void this.navigateToLoginReg(), HOST_PATIENCE);
  }

  private showErrorDialog(errorTitle: string, errorMessage: string) {
    this.setState({ errorTitle, errorMessage, errorDialogVisible: true });
  }

  closeDialog() {
    this.setState({ errorDialogVisible: false });
    void this.redirectToLogin();
  }
}
