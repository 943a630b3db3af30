import { TaxonomyEvents } from '../analytics/TaxonomyEvents';
import { ApiWrapper } from '../api/ApiWrapper';
import type { RequestFailure } from '../api/LoginReply';
import type { CheckLoginResponse } from '../CheckLoginResponse';
import {
  AB_PATHS,
  INPUTS,
  LocationSwitchType,
  LoginMedium,
  LoginRegType,
  OTPScreenViewType,
  SOURCE_SCREEN,
} from '../constants/enums';
import { LoginConstants } from '../constants/LoginConstants';
import { deviceFacts } from '../device/deviceFacts';
import { checkLocation } from '../flow/checkLocation';
import { checkSession } from '../flow/checkSession';
import { Flow, type FlowContext, type RouteParams } from '../flow/Flow';
import { loginExchange, receiveReply } from '../flow/loginExchange';
import { keyValueStore } from '../storage/keyValueStore';
import { Filters } from '../utils/Filters';
import { asRecord, asText, type JsonRecord } from '../utils/json';
import { LoginReg } from '../utils/LoginReg';
import { loginIdError, passwordError, userNameError } from './inputErrors';
import { formLoginMessage, statusMessage } from './refusalMessages';

const { LoginReg: Events, APPLOAD } = TaxonomyEvents;
const { Screen, AsyncKeys } = LoginConstants;
const { CODE_TWO_FAC_AUTH_REQUIRED } = LoginConstants.Error.LOGIN_ERROR_CODE;
const SOMETHING_WRONG = 'Something went wrong';

const initialState = {
  userName: '',
  password: '',
  isChecked: true,
  isLoading: false,
  errorText: '',
  errorField: null as INPUTS | null,
  isPasswordVisible: false,
  showWebView: false,
  uri: '',
};

export type LoginIdState = typeof initialState;

/** Login by e-mail address, user name or number, and by user name and password. */
export class LoginBaseController extends Flow<LoginIdState> {
  private readonly initPoint: string;

  constructor(
    context: FlowContext,
    private readonly params: RouteParams,
  ) {
    super(context, initialState);
    this.initPoint = LoginReg.getInitPointStringForLoginRegScreen(params.initPoint);
  }

  override mount() {
    super.mount();
    this.host.getNAEData();
    this.host.showResetPassword();
    this.track(Events.LOGIN_SCREEN_LOADED, { ...this.device, initiation_point: this.initPoint });
    void this.getUserName();
  }

  private get device() {
    return { device_id: deviceFacts().deviceId };
  }

  private async getUserName() {
    const isBack = this.params.parentScreen === Screen.TWOFA_SCREEN;
    const known = isBack
      ? asText(this.params.userName)
      : await this.whileShown(keyValueStore.getItem(AsyncKeys.USER_NAME));
    if (known && !this.state.userName) this.setState({ userName: known });
  }

  setUserName(text: string) {
    this.setState({ userName: Filters.filterLoginUser(text) });
  }

  clearUserName() {
    this.setState({ userName: '', errorField: INPUTS.None });
  }

  setPassword(password: string) {
    this.setState({ password });
  }

  toggleChecked() {
    this.setState({ isChecked: !this.state.isChecked });
  }

  togglePassword() {
    this.setState({ isPasswordVisible: !this.state.isPasswordVisible });
  }

  userNameFocused() {
    const source_screen = 'LOGIN_SCREEN';
    this.track(Events.USER_NAME_CLICKED, { ...this.device, source_screen, initiation_point: this.initPoint });
  }

  openMobileLogin() {
    this.track(Events.NEW_USER_REGISTER, { ...this.device, source_screen: 'LOGIN_SCREEN' });
    this.context.navigate(Screen.REGISTER_SCREEN);
  }

  openRoute(route: string) {
    this.context.navigate(route);
  }

  showForgotPassword() {
    this.setState({ showWebView: true, uri: `${this.host.altHostName}/player/forgot-password.html` });
  }

  closeWebView() {
    this.setState({ showWebView: false });
  }

  private failed(errorText: string, event: JsonRecord = {}) {
    this.track(Events.LOGIN_FAILED, {
      ...this.device,
      error_message: errorText,
      source_screen: 'LOGIN_SCREEN',
      ...event,
    });
    this.setState({ errorText, isLoading: false });
  }

  /** Shows why an input cannot be used; answers whether there was a reason. */
  private isInputInvalid(errorField: INPUTS, message: string | null) {
    if (!message) return false;
    this.failed(message);
    this.setState({ errorField });
    return true;
  }

  private isFormValidV2() {
    const { userName } = this.state;
    if (this.isInputInvalid(INPUTS.userNameV2, loginIdError(userName))) return false;
    this.setState({
      errorText: '',
      errorField: null,
      isLoading: true,
      userName: Filters.filterMobileNumber(userName) || userName,
    });
    return true;
  }

  /** The main road. Answers false when the identifier was refused. */
  loginUserV2Step1(sourceScreen: string): boolean {
    if (this.state.isLoading) return true;
    const isMobile = LoginReg.isValidMobileNumber(this.state.userName);
    // What is no number is checked for its kind already, and a refusal is counted there as well.
    const loginType = isMobile ? 'mobile' : this.isFormValidV2() ? 'email_or_username' : 'NA';
    this.track(Events.CLICK_ON_LOGIN_BUTTON, { loginType, ...this.device, initiation_point: this.initPoint });
    this.track(APPLOAD.APP_LOAD_SUBMIT_BUTTON_CLICK, { hardware_id: deviceFacts().deviceId });
    if (!this.isFormValidV2()) return false;
    void this.makeApiCallV2(sourceScreen);
    return true;
  }

  private async locationValidation() {
    const location = await this.whileShown(checkLocation(this.host, LocationSwitchType.LOGIN));
    if (!location.valid) this.setState({ errorText: location.message, isLoading: false });
    return location;
  }

  private commonBody(geoLocState: string): JsonRecord {
    return { geoLocState, captchaToken: '', ...deviceFacts(), nae: this.host.naeData };
  }

  private async makeApiCallV2(sourceScreen: string) {
    const { valid, geoLocState } = await this.locationValidation();
    if (!valid) return;
    const body = { loginid: this.state.userName, ...this.commonBody(geoLocState) };
    const received = await this.whileShown(
      receiveReply(ApiWrapper.Api.send('loginV2Step1', body), {
        host: this.host,
        accepts: ({ success }) => Boolean(success),
      }),
    );
    if (received.kind === 'accepted') {
      return this.navigateToStep2Login(asRecord(received.reply.data.data), sourceScreen);
    }
    if (received.kind === 'refused') {
      const { ErrorCode: error_code, ErrorMessage } = received.reply.data;
      return this.failed(asText(ErrorMessage) || SOMETHING_WRONG, { error_code, error_message: undefined });
    }
    if (received.kind === 'lost') this.parseOtherErrorMessage(received.failure);
  }

  private parseOtherErrorMessage({ status, reply }: RequestFailure) {
    const message = statusMessage(status);
    if (message && reply) return this.failed(message, { error_code: reply.data.ErrorCode });
    return this.failed(SOMETHING_WRONG);
  }

  private navigateToStep2Login(data: JsonRecord, sourceScreen: string) {
    const { userName, password, isChecked } = this.state;
    const { transactionId: otpTransactionId, reasonCode, challenge, userInput } = data;
    this.setState({ isLoading: false });
    this.context.navigate(Screen.TWOFA_SCREEN, {
      userName,
      password,
      isChecked: sourceScreen === SOURCE_SCREEN.LOGIN_WITH_EMAIL || isChecked,
      response: { mobile: '', otpTransactionId, reasonCode, challenge, userInput },
      SSID: '',
      viewType: OTPScreenViewType.TwoFA,
      sourceScreen,
      loginMedium: LoginMedium.NormalV2,
      abexperimentPath: AB_PATHS.PATHC,
    });
  }

  /** The older road, by user name and password. Answers false when the password was refused. */
  loginUser(): boolean {
    if (this.state.isLoading) return true;
    const { userName, password } = this.state;
    this.track(Events.CLICK_ON_LOGIN_BUTTON, this.device);
    if (this.isInputInvalid(INPUTS.userName, userNameError(userName))) return false;
    if (this.isInputInvalid(INPUTS.password, passwordError(password))) return false;
    this.setState({ errorText: '', errorField: null, isLoading: true });
    void this.makeApiCallV1();
    return true;
  }

  private async makeApiCallV1() {
    const { valid, geoLocState } = await this.locationValidation();
    if (!valid) return;
    const { userName, password, isChecked } = this.state;
    const body = { j_username: userName, j_password: password, ...this.commonBody(geoLocState) };
    const needsSecondFactor = (reply: JsonRecord) =>
      asRecord(reply.error).ErrorCode === CODE_TWO_FAC_AUTH_REQUIRED;
    const exchange = await this.whileShown(
      loginExchange(ApiWrapper.Api.send('login', body), {
        host: this.host,
        accepts: (reply) => reply.success === 'true' || needsSecondFactor(reply),
        keepSignedIn: isChecked,
      }),
    );
    if (exchange.kind === 'downtime') return;
    if (exchange.kind === 'refused') {
      const { ErrorCode: error_code, reason: error_message } = asRecord(exchange.reply.data.error);
      return this.failed(formLoginMessage(asText(error_message)), { error_code, error_message });
    }
    if (exchange.kind !== 'accepted') return this.failed(SOMETHING_WRONG);
    const SSID = LoginReg.extractSSIDFromResponse(exchange.reply);
    const { data } = exchange.reply;
    if (data.success !== 'true') return this.navigateToTwoFA(asRecord(data.error), SSID);
    this.track(Events.LOGIN_SUCCESS, { ...this.device, SSID });
    return this.checkLogin();
  }

  private navigateToTwoFA(response: JsonRecord, SSID: string) {
    const { userName, password, isChecked } = this.state;
    this.setState({ isLoading: false });
    this.context.navigate(Screen.TWOFA_SCREEN, {
      userName,
      password,
      isChecked,
      response,
      SSID,
      viewType: OTPScreenViewType.TwoFA,
      sourceScreen: SOURCE_SCREEN.LOGIN_SCREEN,
      loginMedium: LoginMedium.Normal,
      abexperimentPath: AB_PATHS.PATHC,
    });
  }

  private async checkLogin() {
    const exchange = await this.whileShown(checkSession(this.host, this.state.isChecked));
    if (exchange.kind === 'downtime') return;
    if (exchange.kind !== 'accepted') return this.setState({ errorText: SOMETHING_WRONG, isLoading: false });
    this.completeLogin(exchange.reply.data as CheckLoginResponse);
  }

  private completeLogin(session: CheckLoginResponse) {
    const { userName, password, isChecked } = this.state;
    const { ssid, user_id: userId } = session;
    void LoginReg.setDataForAutoLogin(userName, userId, password, isChecked, LoginMedium.Normal);
    this.host.sendLoginRegSucessEvent({ ssid, userId, loginRegType: LoginRegType.TQ_LOGIN });
    this.host.navigateToLobby(session);
  }
}
