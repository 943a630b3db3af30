import { TaxonomyEvents } from '../analytics/TaxonomyEvents';
import { ApiWrapper } from '../api/ApiWrapper';
import { callOffLogin } from '../api/postLogin';
import { deviceFacts } from '../device/deviceFacts';
import { enterLobby } from '../flow/enterLobby';
import type { FlowContext } from '../flow/Flow';
import { RNKestrinAuth } from '../native/RNKestrinAuth';
import { LoginReg } from '../utils/LoginReg';
import { fixedUserAgent } from '../utils/userAgent';
import { readCredentials } from './readCredentials';
import { initialAppOpenState, SessionRenewalFlow } from './SessionRenewalFlow';

const FILL_TIME = 400;
const TICK = 33;

/** Takes a user with a living or renewable session straight to the lobby, and everybody else to the login screens. */
export class OnboardingBaseController extends SessionRenewalFlow {
  private progressTimer: ReturnType<typeof setInterval> | undefined;
  // Set before the work that each of them guards: several redraws may come before it has any effect.
  private isInitialized = false;
  private isNavigationDone = false;
  private isCheckedLogin = false;
  private ssidCaptured = false;

  constructor(context: FlowContext) {
    super(context, initialAppOpenState);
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
  }

  protected override stateChanged() {
    if (this.state.isAutoLoginUp && this.state.progressPercentage < 100) return this.fillBar();
    this.decidePath();
    void this.redirectToLobbyAfterAutoLogin();
  }

  private updateProgressInterval(period: number) {
    clearInterval(this.progressTimer);
    const start = performance.now();
    this.progressTimer = setInterval(() => {
      const progressPercentage = Math.min(100, Math.ceil(((performance.now() - start) * 100) / FILL_TIME));
      if (progressPercentage >= 100) clearInterval(this.progressTimer);
      this.setState({ progressPercentage });
    }, period);
  }

  /** A user whose session is found doesn't wait for the bar. */
  private fillBar() {
    clearInterval(this.progressTimer);
    this.setState({ progressPercentage: 100 });
  }

  /** The bar runs again, so that the press shows. */
  tryAgain() {
    if (!this.state.isUnanswered) return;
    this.setState({ isUnanswered: false, retryCount: 0, progressPercentage: 0 });
    this.updateProgressInterval(TICK);
    void this.checkLogin();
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
    // The host has begun a logout, which a renewal must not undo.
    if (!isLoaded && this.isCheckedLogin) callOffLogin();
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

  private async redirectToLobbyAfterAutoLogin() {
    const { isAutoLoginUp, progressPercentage, checkLoginResponse } = this.state;
    if (!isAutoLoginUp || !checkLoginResponse || progressPercentage <= 99 || this.isNavigationDone) return;
    this.isNavigationDone = true;
    const { userId } = checkLoginResponse;
    const hardware_id = deviceFacts().deviceId;
    this.track(TaxonomyEvents.APPLOAD.APP_LOAD_AUTO_LOGIN_SUCCESS, { hardware_id, userId });
    await this.whileShown(enterLobby(this.host, checkLoginResponse));
    this.context.showToast('Something went wrong...');
    await this.navigateToLoginReg();
  }
}
