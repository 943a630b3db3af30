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

type Way = 'message' | 'call';

export const EventStatus = { isSucess: 1, isFailure: 0 };
export const { DEFAULT_ERROR } = LoginConstants.Msg;

/** What is typed, the countdown, and codes that are sent again. */
export abstract class SecondStepFlow extends Flow<SecondStepState> {
  private interval: ReturnType<typeof setInterval> | undefined;
  private isVerifying = false;
  /** The code that has opened a session; the service takes none twice. */
  protected usedOtp: string | null = null;
  /** A call may be asked for while a message is on its way, but neither of them twice. */
  private readonly sending = new Set<Way>();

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
    this.setState({ newMobileNumber: Filters.typedMobileNumber(text) });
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
    this.usedOtp = null;
    this.setState({ requestInProgress: true, errorText: '' });
  }

  protected verifyEnded(errorText = this.state.errorText) {
    this.isVerifying = false;
    this.setState({ requestInProgress: this.sending.size > 0, errorText });
  }

  private sendingStarted(way: Way) {
    this.sending.add(way);
    this.setState({ requestInProgress: true, errorText: '' });
  }

  /** A code by call may be asked for while a verify runs: its answer must not free the submit control. */
  private sendingEnded(way: Way) {
    this.sending.delete(way);
    this.setState({ requestInProgress: this.isVerifying || this.sending.size > 0 });
  }

  protected readonly resetOTPTimer = () => {
    clearInterval(this.interval);
    const seconds = this.host.OTPTimeout || DEFAULT_TIMEOUT;
    const end = Date.now() + seconds * 1000;
    this.setState({ timeLeft: seconds });
    this.interval = setInterval(() => {
      // Whoever looks for the code in another app stops the ticks, but not the wait.
      const left = Math.round((end - Date.now()) / 1000);
      const timeLeft = Math.max(0, Math.min(this.state.timeLeft - 1, left));
      if (timeLeft === 0) clearInterval(this.interval);
      this.setState({ timeLeft });
    }, 1000);
  };

  private sendingFailed(errorText: string) {
    clearInterval(this.interval);
    this.setState({ timeLeft: 0, errorText });
    return false;
  }

  /** What was typed before the request belongs to the old code; what came since may be the new one. */
  private codeSent(transactionId: string, oldOtp: string) {
    const { otp } = this.state;
    this.usedOtp = null;
    this.setState({ otp: otp === oldOtp ? '' : otp, errorText: '', transactionId });
    this.resetOTPTimer();
  }

  resendOTP(onCall = false) {
    if (!onCall) {
      OtpVerify.unregisterReceiver();
      OtpVerify.registerReceiver();
    }
    return this.resendOTPRequestV2(onCall);
  }

  /** The view of a changed number has done its work once a code went there, unless the user gave it up meanwhile. */
  async changeMobileNumber() {
    const { newMobileNumber: mobileNumber } = this.state;
    OtpVerify.registerReceiver();
    this.track(OTP.SAVE_GET_OTP_CLICKED);
    const isSent = await this.resendOTPRequestV2(false, mobileNumber);
    if (!isSent || this.state.currentViewType !== OTPScreenViewType.changeMobileNumber) return;
    this.setState({ currentViewType: OTPScreenViewType.verifyMobileNumber, mobileNumber });
  }

  /** Answers whether a code is on its way. */
  private async resendOTPRequestV2(otpOnCall: boolean, changedNumber?: string): Promise<boolean> {
    const { loginSubStatus, mobileNumber, transactionId, otp } = this.state;
    const way = otpOnCall ? 'call' : 'message';
    if (this.sending.has(way)) return false;
    this.sendingStarted(way);
    if (!changedNumber) {
      const clicked = otpOnCall ? OTP.GET_OTP_ON_CALL_CLICKED : OTP.RESEND_OTP_CLICKED;
      this.track(clicked, { status: EventStatus.isFailure });
    }
    const answer = await this.whileShown(
      ApiWrapper.Api.ask('resendOTPv2', {
        otpOnCall,
        otpType: subStatusRule(loginSubStatus).otpType,
        mobile: changedNumber ?? mobileNumber,
        ...(transactionId ? { transactionId } : {}),
      }),
    );
    if (!isFailureRecord(answer) && LoginReg.isDowntime(answer)) {
      this.host.showDowntimeWebView();
      return false;
    }
    this.sendingEnded(way);
    if (isFailureRecord(answer)) return this.sendingFailed(answer.ErrorMessage);
    const { errorCode, errorMessage, transactionId: next } = answer.data;
    if (errorCode) return this.sendingFailed(asText(errorMessage) || DEFAULT_ERROR);
    this.codeSent(asText(next), otp);
    this.track(OTP.OTP_SENT, { status: EventStatus.isFailure });
    return true;
  }
}
