import type { LoginEventDefinition } from '../analytics/LoginEventDefinition';
import { TaxonomyEvents } from '../analytics/TaxonomyEvents';
import { ApiWrapper } from '../api/ApiWrapper';
import type { WrappedOperation } from '../api/LoginApi';
import { isFailureRecord, type LoginReply, type RequestFailure } from '../api/LoginReply';
import { LoginSubStatus, OTPScreenViewType } from '../constants/enums';
import { LoginConstants } from '../constants/LoginConstants';
import { deviceFacts } from '../device/deviceFacts';
import { receiveReply } from '../flow/loginExchange';
import { asRecord, asText, type JsonRecord } from '../utils/json';
import { LoginReg } from '../utils/LoginReg';
import { HandOverFlow } from './HandOverFlow';
import { DEFAULT_ERROR, EventStatus } from './SecondStepFlow';

const { OTP, LoginReg: LoginRegEvents, APPLOAD } = TaxonomyEvents;
const { Api } = LoginConstants;
const { TWO_FAC_AUTH_REQUIRED } = Api.LOGIN_API_ERROR_CODE;

type WrappedVerify = {
  operation: WrappedOperation;
  body: JsonRecord;
  succeeds: (body: JsonRecord) => boolean;
  isRegisterRequest: boolean;
  statusEvent: LoginEventDefinition;
};

/** The requests of the second step: the code of a mobile login, a second factor, and a code or password by name. */
export abstract class VerifyFlow extends HandOverFlow {
  protected async verifyOTPV3() {
    const { mobileNumber: mobile, isLogin, otp, reasonCode, challenge, uniqueIdentifier } = this.state;
    this.verifyStarted();
    this.track(OTP.CLICK_ON_VERIFY_OTP);
    const received = await this.receive(
      ApiWrapper.Api.send('verifyOTPV3', {
        mobile,
        isLogin,
        otp,
        nae: this.host.naeData,
        keepMeSignedIn: true,
        ...(isLogin ? { reasonCode, challenge } : { uniqueIdentifier }),
      }),
      ({ ErrorCode, success }) => !ErrorCode && success === true,
    );
    if (received.kind === 'downtime') return;
    if (received.kind === 'lost') return this.requestLost(received.failure);
    if (received.kind === 'accepted') {
      this.track(OTP.OTP_VERIFICATION_STATUS, { status: EventStatus.isSucess });
      return this.parseSuccess(received.reply);
    }
    const { ErrorCode, ErrorMessage } = received.reply.data;
    if (!ErrorCode) return this.errorOccurred();
    const error = { error_code: ErrorCode, error_message: ErrorMessage };
    if (isLogin) this.track(LoginRegEvents.LOGIN_FAILED, error);
    else {
      const { inviteCode: bafInviteCode } = this.state;
      this.trackAsPackage(LoginRegEvents.REGISTRATION_FAILED, { bafInviteCode, ...error });
    }
    const failure = { status: EventStatus.isFailure, errorMsg: ErrorMessage, errorCode: ErrorCode };
    this.track(OTP.TWOFA_VERIFICATION_STATUS, failure);
    this.track(OTP.OTP_VERIFICATION_STATUS, failure);
    this.verifyEnded(asText(ErrorMessage) || DEFAULT_ERROR);
  }

  protected verifyOTP() {
    const { otp, transactionId, currentViewType } = this.state;
    this.verifyStarted();
    this.track(OTP.CLICK_ON_VERIFY_OTP);
    if (currentViewType === OTPScreenViewType.TwoFA) {
      return this.verifyWrapped({
        operation: 'verifyOTP2FAV2',
        body: { verificationText: otp, deviceId: deviceFacts().deviceId, authType: Api.OTP_AUTH_TYPE },
        succeeds: ({ success }) => Boolean(success),
        isRegisterRequest: false,
        statusEvent: OTP.TWOFA_VERIFICATION_STATUS,
      });
    }
    return this.verifyWrapped({
      operation: 'verifyOTP',
      body: { otp, journeyId: 'VPX', journeyType: 2, ...(transactionId ? { transactionId } : {}) },
      succeeds: ({ status, errorCode }) => !errorCode && Boolean(status),
      isRegisterRequest: true,
      statusEvent: OTP.OTP_VERIFICATION_STATUS,
    });
  }

  private async verifyWrapped(step: WrappedVerify) {
    const { operation, body, succeeds, isRegisterRequest, statusEvent } = step;
    const answer = await this.whileShown(ApiWrapper.Api.ask(operation, body));
    const fail = (errorMsg: string, errorCode: unknown) => {
      this.track(statusEvent, { status: EventStatus.isFailure, errorMsg, errorCode });
      this.verifyEnded(errorMsg || DEFAULT_ERROR);
    };
    if (isFailureRecord(answer)) return fail(answer.ErrorMessage, answer.ErrorCode);
    if (LoginReg.isDowntime(answer)) return this.host.showDowntimeWebView();
    if (succeeds(answer.data)) {
      this.track(statusEvent, { status: EventStatus.isSucess });
      this.setState({ isRegisterRequest });
      return this.loginSuccess(answer);
    }
    const { errorCode, errorMessage } = answer.data;
    if (errorCode) return fail(asText(errorMessage), errorCode);
    this.errorOccurred();
    this.track(OTP.OTP_VERIFICATION_STATUS, { status: EventStatus.isFailure });
  }

  /** The second request of a login by e-mail or user name: a code or a password. */
  protected async loginV2Step2() {
    const { loginSubStatus, challenge, isChecked, password, otp, currentViewType } = this.state;
    const isActualStep = loginSubStatus === LoginSubStatus.TWOFA_ACTUAL_SCREEN;
    const isPassword = currentViewType === OTPScreenViewType.Password;
    this.verifyStarted();
    this.trackAsPackage(APPLOAD.APP_LOAD_VERIFY_OTP, { hardware_id: deviceFacts().deviceId });
    this.track(OTP.CLICK_ON_VERIFY_OTP);
    const received = await this.receive(
      ApiWrapper.Api.send('loginV2Step2', {
        reasonCode: isActualStep ? LoginSubStatus.TWOFA_PWD_ONLY_SCREEN : loginSubStatus,
        challenge,
        ...deviceFacts(),
        nae: this.host.naeData,
        keepMeSignedIn: isChecked,
        otp: isPassword ? '' : otp,
        passwd: isPassword ? password : '',
      }),
      ({ ErrorCode, success }) => !ErrorCode && Boolean(success),
    );
    if (received.kind === 'downtime') return;
    if (received.kind === 'lost') return this.requestLost(received.failure);
    const isRight = received.kind === 'accepted' || received.reply.data.ErrorCode === TWO_FAC_AUTH_REQUIRED;
    // The password is kept for later logins, and the field may have been changed since.
    if (isPassword && isRight) this.setState({ password });
    if (received.kind === 'accepted') return this.stepAccepted(received.reply, !isPassword);
    return this.stepRefused(received.reply.data, !isPassword);
  }

  private stepAccepted(reply: LoginReply, isOtp: boolean) {
    if (isOtp) {
      this.trackAsPackage(APPLOAD.APP_LOAD_CHECK_OTP_SUCCESS, { hardware_id: deviceFacts().deviceId });
      this.track(OTP.OTP_VERIFICATION_STATUS, { status: EventStatus.isSucess });
    }
    this.setState({ isRegisterRequest: false, credential: asText(reply.data.challenge) });
    return this.loginSuccess(reply);
  }

  private stepRefused({ ErrorCode, ErrorMessage, error }: JsonRecord, isOtp: boolean) {
    if (!ErrorCode) return this.errorOccurred();
    const errorEvent = { errorMsg: ErrorMessage, errorCode: ErrorCode };
    if (ErrorCode === TWO_FAC_AUTH_REQUIRED) return this.secondFactorNeeded(asRecord(error), errorEvent);
    if (this.state.loginSubStatus === LoginSubStatus.TWOFA_PWD_ONLY_SCREEN) {
      this.track(OTP.TWOFA_FIRST_FACTOR_STATUS, { status: EventStatus.isSucess, ...errorEvent });
    }
    if (isOtp) this.track(OTP.OTP_VERIFICATION_STATUS, { status: EventStatus.isFailure, ...errorEvent });
    this.track(LoginRegEvents.LOGIN_FAILED, { error_code: ErrorCode, error_message: ErrorMessage });
    this.verifyEnded(asText(ErrorMessage) || DEFAULT_ERROR);
  }

  private secondFactorNeeded({ mobile }: JsonRecord, errorEvent: JsonRecord) {
    const isFromPassword = this.state.loginSubStatus === LoginSubStatus.TWOFA_PWD_ONLY_SCREEN;
    this.resetOTPTimer();
    this.setState({
      loginSubStatus: LoginSubStatus.TWOFA_ACTUAL_SCREEN,
      currentViewType: OTPScreenViewType.TwoFA,
      mobileNumber: asText(mobile),
      otp: '',
    });
    this.track(OTP.TWOFA_FIRST_FACTOR_STATUS, { status: EventStatus.isFailure, ...errorEvent });
    if (isFromPassword) this.track(OTP.TWOFA_SCREEN_SHOWN);
    this.verifyEnded();
  }

  private receive(request: Promise<LoginReply>, accepts: (body: JsonRecord) => boolean) {
    return this.whileShown(receiveReply(request, { host: this.host, accepts }));
  }

  private requestLost({ reply }: RequestFailure) {
    this.verifyEnded(asText(reply?.data.ErrorMessage) || 'Something went wrong');
  }
}
