/*
 * Takes an email, username or mobile number through the first login step. A press checks and
 * cleans the identifier, asks for the location, and sends both to the service; an accepted reply
 * opens the code screen with the challenge it brought. Refused and lost replies end in failed,
 * with the most telling message at hand.
 */
import { TaxonomyEvents } from '../analytics/TaxonomyEvents';
import { ApiWrapper } from '../api/ApiWrapper';
import type { RequestFailure } from '../api/LoginReply';
import { AB_PATHS, INPUTS, LoginMedium, OTPScreenViewType, SOURCE_SCREEN } from '../constants/enums';
import { LoginConstants } from '../constants/LoginConstants';
import { deviceFacts } from '../device/deviceFacts';
import { receiveReply } from '../flow/loginExchange';
import { Filters } from '../utils/Filters';
import { asRecord, asText, type JsonRecord } from '../utils/json';
import { LoginReg } from '../utils/LoginReg';
import { loginIdError } from './inputErrors';
import { LoginBaseController, SOMETHING_WRONG } from './LoginBaseController';
import { statusMessage } from './refusalMessages';

const { LoginReg: Events, APPLOAD } = TaxonomyEvents;

/** The main road: one identifier, and the service says what the next step asks for. */
export class EmailLoginController extends LoginBaseController {
  /**
   * More than a check: on success it clears the error, starts the loading state and replaces the
   * typed name by its cleaned form, as 09812345678 becomes 9812345678.
   */
  private isFormValidV2() {
    const { userName } = this.state;
    if (this.isInputInvalid(INPUTS.userNameV2, loginIdError(userName))) return false;
    this.setState({
      errorText: '',
      errorField: null,
      isLoading: true,
      userName: Filters.loginIdOf(userName),
    });
    return true;
  }

  loginUserV2Step1() {
    // Tested only here at the top. The first call of isFormValidV2 below may already set
    // isLoading, and a test after it would block the user's own press.
    if (this.state.isLoading) return;
    const isMobile = LoginReg.isValidMobileNumber(this.state.userName);
    // Anything but a number is checked here already, and once more below: an invalid one is reported twice.
    const loginType = isMobile ? 'mobile' : this.isFormValidV2() ? 'email_or_username' : 'NA';
    this.track(Events.CLICK_ON_LOGIN_BUTTON, { loginType, ...this.device, initiation_point: this.initPoint });
    this.track(APPLOAD.APP_LOAD_SUBMIT_BUTTON_CLICK, { hardware_id: deviceFacts().deviceId });
    // The state is read after the check, so the cleaned name is sent. It travels on as an
    // argument, and later typing can't change whose step follows.
    if (this.isFormValidV2()) void this.makeApiCallV2(this.state.userName);
  }

  private async makeApiCallV2(userName: string) {
    const { valid, geoLocState } = await this.locationValidation();
    if (!valid) return;
    const body = { loginid: userName, ...this.commonBody(geoLocState) };
    const received = await this.whileShown(
      receiveReply(ApiWrapper.Api.send('loginV2Step1', body), {
        host: this.host,
        // Any truthy value counts here, while the mobile number step accepts just 1, '1' and true.
        accepts: ({ success }) => Boolean(success),
      }),
    );
    if (received.kind === 'accepted') {
      return this.navigateToStep2Login(asRecord(received.reply.data.data), userName);
    }
    if (received.kind === 'refused') {
      const { ErrorCode: error_code, ErrorMessage } = received.reply.data;
      return this.failed(asText(ErrorMessage) || SOMETHING_WRONG, { error_code, error_message: undefined });
    }
    if (received.kind === 'lost') this.parseOtherErrorMessage(received.failure);
  }

  private parseOtherErrorMessage({ status, reply }: RequestFailure) {
    // A text for the status goes before the service's own: a 401 reads as a missing account, while
    // a 429 shows the ErrorMessage of the reply.
    const message = statusMessage(status) ?? asText(reply?.data.ErrorMessage);
    // Without a reply the general text is shown, even if the status has a message.
    if (message && reply) return this.failed(message, { error_code: reply.data.ErrorCode });
    return this.failed(SOMETHING_WRONG);
  }

  private navigateToStep2Login(data: JsonRecord, userName: string) {
    const { transactionId: otpTransactionId, reasonCode, challenge, userInput } = data;
    // Without this, the guard in loginUserV2Step1 would turn away the next press.
    this.setState({ isLoading: false });
    this.context.navigate(LoginConstants.Screen.TWOFA_SCREEN, {
      userName,
      password: '',
      isChecked: true,
      response: { mobile: '', otpTransactionId, reasonCode, challenge, userInput },
      SSID: '',
      viewType: OTPScreenViewType.TwoFA,
      sourceScreen: SOURCE_SCREEN.LOGIN_WITH_EMAIL,
      loginMedium: LoginMedium.NormalV2,
      abexperimentPath: AB_PATHS.PATHC,
    });
  }
}
