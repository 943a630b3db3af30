import { TaxonomyEvents } from '../analytics/TaxonomyEvents';
import { ApiWrapper } from '../api/ApiWrapper';
import type { CheckLoginResponse } from '../CheckLoginResponse';
import {
  AB_PATHS,
  INPUTS,
  LoginMedium,
  LoginRegType,
  OTPScreenViewType,
  SOURCE_SCREEN,
} from '../constants/enums';
import { LoginConstants } from '../constants/LoginConstants';
import { checkSession } from '../flow/checkSession';
import { enterLobby } from '../flow/enterLobby';
import { loginExchange } from '../flow/loginExchange';
import { asRecord, asText, type JsonRecord } from '../utils/json';
import { LoginReg } from '../utils/LoginReg';
import { passwordError, userNameError } from './inputErrors';
import { LoginBaseController, SOMETHING_WRONG } from './LoginBaseController';
import { formLoginMessage } from './refusalMessages';

const { LoginReg: Events } = TaxonomyEvents;
const { CODE_TWO_FAC_AUTH_REQUIRED } = LoginConstants.Error.LOGIN_ERROR_CODE;

/** What was sent; the fields may be changed while the service thinks. */
type Sent = { userName: string; password: string; isChecked: boolean };

/** The older road: the user name of the last login and its password. */
export class PasswordLoginController extends LoginBaseController {
  loginUser() {
    if (this.state.isLoading) return;
    const { userName, password, isChecked } = this.state;
    this.track(Events.CLICK_ON_LOGIN_BUTTON, this.device);
    if (this.isInputInvalid(INPUTS.userName, userNameError(userName))) return;
    if (this.isInputInvalid(INPUTS.password, passwordError(password))) return;
    this.setState({ errorText: '', errorField: null, isLoading: true });
    void this.makeApiCallV1({ userName, password, isChecked });
  }

  private async makeApiCallV1(sent: Sent) {
    const { valid, geoLocState } = await this.locationValidation();
    if (!valid) return;
    const body = { j_username: sent.userName, j_password: sent.password, ...this.commonBody(geoLocState) };
    const needsSecondFactor = (reply: JsonRecord) =>
      asRecord(reply.error).ErrorCode === CODE_TWO_FAC_AUTH_REQUIRED;
    const exchange = await this.whileShown(
      loginExchange(ApiWrapper.Api.send('login', body), {
        host: this.host,
        accepts: (reply) => reply.success === 'true' || needsSecondFactor(reply),
        keepSignedIn: sent.isChecked,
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
    if (data.success !== 'true') return this.navigateToTwoFA(sent, asRecord(data.error), SSID);
    this.track(Events.LOGIN_SUCCESS, { ...this.device, SSID });
    return this.checkLogin(sent);
  }

  private navigateToTwoFA(sent: Sent, response: JsonRecord, SSID: string) {
    this.setState({ isLoading: false });
    this.context.navigate(LoginConstants.Screen.TWOFA_SCREEN, {
      ...sent,
      response,
      SSID,
      viewType: OTPScreenViewType.TwoFA,
      sourceScreen: SOURCE_SCREEN.LOGIN_SCREEN,
      loginMedium: LoginMedium.Normal,
      abexperimentPath: AB_PATHS.PATHC,
    });
  }

  private async checkLogin(sent: Sent) {
    const exchange = await this.whileShown(checkSession(this.host, sent.isChecked));
    if (exchange.kind === 'downtime') return;
    if (exchange.kind !== 'accepted') return this.setState({ errorText: SOMETHING_WRONG, isLoading: false });
    return this.completeLogin(sent, exchange.reply.data as CheckLoginResponse);
  }

  private async completeLogin({ userName, password, isChecked }: Sent, session: CheckLoginResponse) {
    const { ssid, user_id: userId } = session;
    void LoginReg.setDataForAutoLogin(userName, userId, password, isChecked, LoginMedium.Normal);
    this.host.sendLoginRegSucessEvent({ ssid, userId, loginRegType: LoginRegType.TQ_LOGIN });
    await this.whileShown(enterLobby(this.host, session));
    this.setState({ errorText: SOMETHING_WRONG, isLoading: false });
  }
}
