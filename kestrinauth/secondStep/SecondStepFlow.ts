import { LayoutAnimation } from 'react-native';
import type { LoginEventDefinition, LoginEventParams } from '../analytics/LoginEventDefinition';
import { TaxonomyEvents } from '../analytics/TaxonomyEvents';
import { ApiWrapper } from '../api/ApiWrapper';
import { isFailureRecord } from '../api/LoginReply';
import { OTPScreenViewType } from '../constants/enums';
import { LoginConstants } from '../constants/LoginConstants';
import { deviceFacts } from '../device/deviceFacts';
import { Flow, type FlowContext, type RouteParams } from '../flow/Flow';
import { OtpVerify } from '../otp/OtpVerify';
import { Filters } from '../utils/Filters';
import { asText } from '../utils/json';
import { LoginReg } from '../utils/LoginReg';
import { type SecondStepState, secondStepState } from './secondStepState';
import { subStatusRule } from './subStatuses';

const { OTP, LoginReg: LoginRegEvents } = TaxonomyEvents;
const DEFAULT_TIMEOUT = 60;

export const EventStatus = { isSucess: 1, isFailure: 0 };
export const { DEFAULT_ERROR } = LoginConstants.Msg;

/** What is typed, the countdown, and codes that are sent again. */
export abstract class SecondStepFlow extends Flow<SecondStepState> {
  private interval: ReturnType<typeof setInterval> | undefined;
  private isVerifying = false;
  private isSending = false;

  constructor(context: FlowContext, params: RouteParams) {
    super(context, secondStepState(params));
  }

  override mount() {
    super.mount();
    this.host.getNAEData();
    this.resetOTPTimer();
  }

  override unmount() {
    super.unmount();
    clearInterval(this.interval);
  }

  setOTP(text: string) {
    this.setState({ otp: Filters.filterNumeric(text) });
  }

  setPassword(password: string) {
    this.setState({ password });
  }

  setNewMobileNumber(text: string) {
    this.setState({ newMobileNumber: Filters.filterNumeric(text) });
  }

  changeViewType(currentViewType: OTPScreenViewType) {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    this.setState({ currentViewType, errorText: '' });
  }

  /** The events of this step name it, and belong to the session that the first step began. */
  protected override track(event: LoginEventDefinition, params: LoginEventParams = {}) {
    const { loginSubStatus, SSID, sourceScreen: source_screen } = this.state;
    const source_form = loginSubStatus || undefined;
    const session: LoginEventParams = {};
    if (params.SSID || SSID) session.ssid = params.SSID || SSID;
    if (params.userId) session.userId = params.userId;
    const common = { device_id: deviceFacts().deviceId, source_screen, source_form };
    this.host.Taxonomy?.queue(event, { ...common, ...params }, session);
  }

  protected trackAsPackage(event: LoginEventDefinition, params: LoginEventParams) {
    super.track(event, params);
  }

  protected errorOccurred() {
    const errorText = 'Something went wrong';
    this.track(LoginRegEvents.LOGIN_FAILED, { error_message: errorText });
    this.verifyEnded(errorText);
  }

  protected get isBusyVerifying() {
    return this.isVerifying;
  }

  protected verifyStarted() {
    this.isVerifying = true;
    this.setState({ requestInProgress: true, errorText: '' });
  }

  protected verifyEnded(errorText = this.state.errorText) {
    this.isVerifying = false;
    this.setState({ requestInProgress: this.isSending, errorText });
  }

  private sendingStarted() {
    this.isSending = true;
    this.setState({ requestInProgress: true, errorText: '' });
  }

  /** A code by call may be asked for while a verify runs: its answer must not free the submit control. */
  private sendingEnded() {
    this.isSending = false;
    this.setState({ requestInProgress: this.isVerifying });
  }

  protected readonly resetOTPTimer = () => {
    clearInterval(this.interval);
    this.setState({ timeLeft: this.host.OTPTimeout || DEFAULT_TIMEOUT });
    this.interval = setInterval(() => {
      const timeLeft = Math.max(0, this.state.timeLeft - 1);
      if (timeLeft === 0) clearInterval(this.interval);
      this.setState({ timeLeft });
    }, 1000);
  };

  private sendingFailed(errorText: string) {
    clearInterval(this.interval);
    this.setState({ timeLeft: 0, errorText });
  }

  /** A code came: the view of a changed number has done its work. */
  private codeSent(transactionId: string) {
    const { currentViewType, newMobileNumber } = this.state;
    if (currentViewType === OTPScreenViewType.changeMobileNumber) {
      this.setState({
        currentViewType: OTPScreenViewType.verifyMobileNumber,
        mobileNumber: newMobileNumber,
      });
    }
    this.setState({ otp: '', transactionId });
    this.resetOTPTimer();
  }

  resendOTP(onCall = false) {
    if (!onCall) {
      OtpVerify.unregisterReceiver();
      OtpVerify.registerReceiver();
    }
    return this.resendOTPRequestV2(onCall, false);
  }

  changeMobileNumber() {
    OtpVerify.registerReceiver();
    this.track(OTP.SAVE_GET_OTP_CLICKED);
    return this.resendOTPRequestV2(false, true);
  }

  private async resendOTPRequestV2(otpOnCall: boolean, isChange: boolean) {
    const { loginSubStatus, mobileNumber, newMobileNumber, transactionId } = this.state;
    if (this.isSending) return;
    this.sendingStarted();
    if (!isChange) {
      const clicked = otpOnCall ? OTP.GET_OTP_ON_CALL_CLICKED : OTP.RESEND_OTP_CLICKED;
      this.track(clicked, { status: EventStatus.isFailure });
    }
    const answer = await this.whileShown(
      ApiWrapper.Api.ask('resendOTPv2', {
        otpOnCall,
        otpType: subStatusRule(loginSubStatus).otpType,
        mobile: isChange ? newMobileNumber : mobileNumber,
        ...(transactionId ? { transactionId } : {}),
      }),
    );
    if (!isFailureRecord(answer) && LoginReg.isDowntime(answer)) return this.host.showDowntimeWebView();
    this.sendingEnded();
    if (isFailureRecord(answer)) return this.sendingFailed(answer.ErrorMessage);
    const { errorCode, errorMessage, transactionId: next } = answer.data;
    if (errorCode) return this.sendingFailed(asText(errorMessage) || DEFAULT_ERROR);
    this.codeSent(asText(next));
    this.track(OTP.OTP_SENT, { status: EventStatus.isFailure });
  }
}
