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
import { Flow } from '../flow/Flow';
import { hostAnswer } from '../flow/hostAnswer';
import { type Exchange, loginExchange } from '../flow/loginExchange';
import { Facebook } from '../social/Facebook';
import { keyValueStore } from '../storage/keyValueStore';
import { secureStore } from '../storage/secureStore';
import { forgetAutoLogin, forgetLoginOfOthers } from '../utils/autoLoginStore';
import { asText, type JsonRecord } from '../utils/json';
import { LoginReg } from '../utils/LoginReg';

const { AsyncKeys, Screen } = LoginConstants;

const HOST_PATIENCE = 5_000;
const LAST_RETRY = 3;

export const initialAppOpenState = {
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
  autoLoginDataFetchCompleted: false,
  relogin: false,
  /** The service didn't answer: nothing is decided, and the user may try again. */
  isUnanswered: false,
};

/** Checks the stored session, renews it by the kind of the last login, and knows the way out when that fails. */
export abstract class SessionRenewalFlow extends Flow<typeof initialAppOpenState> {
  private abexperimentPath: AB_PATHS = 'PATHB';
  private logoutTimer: ReturnType<typeof setTimeout> | undefined;
  private isRouted = false;

  setPath(path: AB_PATHS) {
    this.abexperimentPath = path;
  }

  override unmount() {
    super.unmount();
    clearTimeout(this.logoutTimer);
  }

  protected async checkLogin() {
    const count = this.state.retryCount;
    const hardware_id = deviceFacts().deviceId;
    const exchange = await this.whileShown(
      loginExchange(ApiWrapper.Api.checkLogin(this.host.setUserInfo), {
        host: this.host,
        accepts: (body) => body.loggedIn === true && !body.errorCode,
        keepSignedIn: true,
        onSession: ({ data }) =>
          this.track(TaxonomyEvents.APPLOAD.APP_LOAD_CHECK_LOGIN_SUCCESS, {
            hardware_id,
            userId: data.userId,
          }),
      }),
    );
    if (exchange.kind === 'downtime') return;
    if (exchange.kind === 'accepted') return this.sessionFound(exchange.reply.data as CheckLoginResponse);
    if (exchange.kind !== 'refused' || exchange.reply.data.loggedIn === true || count > LAST_RETRY) {
      return this.renewalFailed(exchange);
    }
    this.setState({ retryCount: count + 1 });
    await this.whileShown(hostAnswer<void>((done) => this.host.getNAEData(done), HOST_PATIENCE));
    await this.retryLogin();
  }

  /** Only a refusal ends the session and forgets the login. */
  private renewalFailed(exchange: Exchange) {
    if (exchange.kind === 'lost' && !exchange.failure.isRefusal) return this.setState({ isUnanswered: true });
    if (exchange.kind !== 'withoutSession') return this.redirectToLogin();
    this.context.showToast('Something went wrong...');
    return this.navigateToLoginReg();
  }

  private sessionFound(checkLoginResponse: CheckLoginResponse) {
    const { ssid, user_id: userId } = checkLoginResponse;
    const report: LoginReport = { ssid, userId, loginRegType: LoginRegType.TQ_LOGIN };
    void forgetLoginOfOthers(userId);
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
          (answer) => this.whileShown(answer),
        )
          .loginWithFacebook()
          .catch(() => this.setState({ isUnanswered: true }));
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
    this.context.showToast(location.message);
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
    return this.renewalFailed(exchange);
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
    const refusal = exchange.kind === 'refused' ? asText(exchange.reply.data.ErrorMessage) : '';
    if (refusal) this.context.showToast(refusal);
    if (exchange.kind === 'refused' || exchange.kind === 'lost') return this.renewalFailed(exchange);
    await this.keepChallenge(asText(exchange.reply.data.challenge));
    if (exchange.kind === 'withoutSession') return this.renewalFailed(exchange);
    this.setState({ relogin: true });
    return this.checkLogin();
  }

  /** The old challenge is used up; without a new one it stays the best there is. */
  private async keepChallenge(challenge: string) {
    if (!challenge) return;
    await secureStore.setItem(AsyncKeys.PASSWORD, challenge);
    this.setState({ password: challenge });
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

  /** Once a showing, however often it is asked for. */
  protected async navigateToLoginReg() {
    if (this.isRouted) return;
    this.isRouted = true;
    this.track(TaxonomyEvents.APPLOAD.APP_LOAD_LOGIN_REG, { hardware_id: deviceFacts().deviceId });
    const hasLoggedInOnce = await keyValueStore.getItem(AsyncKeys.IS_LOGGED_IN_ONCE);
    const userName = await this.whileShown(keyValueStore.getItem(AsyncKeys.USER_NAME));
    const parentScreen = Screen.ONBOARDING_SCREEN;
    if (!hasLoggedInOnce) {
      this.context.navigate(Screen.LANDING_SCREEN, { isZKImageAvailable: false, parentScreen });
    } else if (LoginReg.isValidMobileNumber(userName ?? '')) {
      this.context.navigate(Screen.LOGIN_WITH_PHONE_SCREEN, { parentScreen });
    } else {
      this.context.navigate(Screen.LOGIN_WITH_EMAIL, { parentScreen });
    }
  }
}
