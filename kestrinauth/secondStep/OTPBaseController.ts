/*
 * Turns what the user does on the second step into requests, events and navigation. A code that
 * was typed and one read from an SMS both end in submit(), which uses the current view, the used
 * code and the sub status to pick the request inherited from VerifyFlow. The SMS path gets there
 * through a short timer, which an edit, a press or leaving the screen cancels. The remaining
 * actions report an event, change the view or hand over to another screen.
 */
import { Linking } from 'react-native';
import { TaxonomyEvents } from '../analytics/TaxonomyEvents';
import { LoginSubStatus, OTPScreenViewType } from '../constants/enums';
import { LoginConstants } from '../constants/LoginConstants';
import { holdBackKey } from '../native/phone';
import { EventStatus } from './SecondStepFlow';
import { subStatusRule } from './subStatuses';
import { VerifyFlow } from './VerifyFlow';

const { OTP, LoginReg: LoginRegEvents } = TaxonomyEvents;
const { Screen, Config } = LoginConstants;

/**
 * The views that hold a code. In any other view submit() sends the password step.
 */
const otpViews: readonly number[] = [
  OTPScreenViewType.TwoFA,
  OTPScreenViewType.verifyMobileNumber,
  OTPScreenViewType.verifyMobileNumberTP1,
];
export const isOtpView = (view: OTPScreenViewType) => otpViews.includes(view);

export const SHORTEST_PASSWORD = 6;

/** Long enough to see the code, and to press the button before the client does. */
const AUTO_SUBMIT_DELAY = 700;

/** The second step of every login: a code or a password, and what follows from the answer. */
export class OTPBaseController extends VerifyFlow {
  /**
   * Set by mount() and called by unmount(); without that the back key would stay held after the
   * screen is gone.
   */
  private releaseBackKey: (() => void) | undefined;
  private autoSubmit: ReturnType<typeof setTimeout> | undefined;

  override mount() {
    super.mount();
    this.releaseBackKey = holdBackKey();
    this.sendOnLoadTaxonomyEvent();
  }

  override unmount() {
    super.unmount();
    // Otherwise a code that is waiting would still go out after the user left.
    clearTimeout(this.autoSubmit);
    this.releaseBackKey?.();
  }

  /** A code that is still being changed doesn't go out by itself. */
  override setOTP(text: string) {
    clearTimeout(this.autoSubmit);
    super.setOTP(text);
  }

  private sendOnLoadTaxonomyEvent() {
    switch (this.state.loginSubStatus) {
      case LoginSubStatus.TWOFA_ACTUAL_SCREEN:
        return this.track(OTP.TWOFA_SCREEN_SHOWN);
      case LoginSubStatus.TWOFA_PWD_ONLY_SCREEN:
        return this.track(OTP.LOGIN_WITH_PASSWORD_SHOWN, { screen: 'twofa' });
      default:
        return this.track(OTP.VERIFY_OTP_SHOWN);
    }
  }

  sendOTPClickEvent() {
    this.track(OTP.CLICK_ON_ENTER_OTP);
  }

  sendPasswordClickEvent() {
    this.track(OTP.PASSWORD_CLICKED);
  }

  /** Sends what the current view holds. One press is one request. */
  submit() {
    // A press replaces the automatic send. If the timer stayed, a code that is refused quickly
    // would go out again.
    clearTimeout(this.autoSubmit);
    // A press during a verify is dropped, not queued.
    if (this.isBusyVerifying) return;
    const { currentViewType, loginSubStatus, otp } = this.state;
    // Checked before the used code, because a code left in the state has no meaning in the
    // password view.
    if (!isOtpView(currentViewType)) return this.loginV2Step2();
    // This code has already opened a session, so only the way in is tried again. usedOtp is null
    // until then and equals no text.
    if (otp === this.usedOtp) return this.enterAgain();
    // The rule holds the name of a method, and calling it on this keeps the instance bound.
    return this[subStatusRule(loginSubStatus).submit]();
  }

  /** A code that came from the SMS goes out by itself. */
  submitAutoRead() {
    clearTimeout(this.autoSubmit);
    this.autoSubmit = setTimeout(() => {
      // The user may have switched to the password within the delay, and submit() would then send
      // the password step.
      if (!isOtpView(this.state.currentViewType)) return;
      this.track(OTP.CLICK_ON_VERIFY_OTP_AUTO);
      void this.submit();
    }, AUTO_SUBMIT_DELAY);
  }

  submitPassword() {
    if (this.isBusyVerifying || this.state.password.length < SHORTEST_PASSWORD) return;
    this.track(OTP.PASSWORD_SUBMIT_CLICK, { screen: 'password' });
    return this.submit();
  }

  /** Back to the first step, which shows the number or the name again. */
  changeMobileOrEmailTp1(screen: string) {
    const { mobileNumber, userName, inviteCode, email, social } = this.state;
    const { sociaLlinkViewType, challenge, hideEmailField } = this.state;
    this.track(OTP.CLICK_ON_CHANGE_NUMBER);
    // The typed code and password are not passed on.
    this.context.navigate(screen, {
      parentScreen: Screen.TWOFA_SCREEN,
      mobileNumber,
      userName,
      inviteCode,
      isZKImageAvailable: false,
      email,
      social,
      sociaLlinkViewType,
      challenge,
      hideEmailField,
    });
  }

  goBack() {
    this.track(OTP.GO_BACK_BTN_CLICK);
    this.context.navigate(Screen.LOGIN_WITH_EMAIL);
  }

  switchToOther() {
    const isPassword = this.state.currentViewType === OTPScreenViewType.Password;
    // The event names the view that is being left, not the one that opens.
    this.track(OTP.OTP_PASSWORD_SWITCH, { screen: isPassword ? 'password' : 'otp' });
    if (!isPassword) this.track(OTP.LOGIN_WITH_PASSWORD_SHOWN, { screen: 'otp' });
    this.changeViewType(isPassword ? OTPScreenViewType.TwoFA : OTPScreenViewType.Password);
  }

  cancelChangeNumber() {
    this.track(OTP.CANCEL_CHANGE_NUMBER_CLICKED);
    // Leaving this view also tells a changeMobileNumber() that is still waiting not to take over
    // the new number.
    this.changeViewType(OTPScreenViewType.verifyMobileNumber);
    this.setState({ newMobileNumber: '' });
  }

  /**
   * Takes the visibility from before the tap.
   */
  passwordToggled(wasShown: boolean) {
    this.track(OTP.CLICK_ON_EYE_ICON, { activeStatus: wasShown });
  }

  showForgotPasswordWebview() {
    this.track(LoginRegEvents.FORGOT_PASSWORD_CLICK);
    this.setState({ showWebView: true, uri: `${this.host.altHostName}/player/forgot-password.html` });
  }

  closeWebView() {
    this.setState({ showWebView: false });
  }

  openSupportEmail() {
    this.track(OTP.SUPPORT_LINK_CLICK, { status: EventStatus.isFailure });
    // openURL rejects when it cannot open the link. The catch keeps that from becoming an
    // unhandled rejection, and the user sees nothing.
    Linking.openURL(`mailto:${Config.SUPPORT_EMAIL}`).catch(() => {});
  }
}
