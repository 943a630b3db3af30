/*
 * Runs the step that turns a mobile number into a request for a code. Mounting fills in what is
 * already known, such as an invite code of the install or an earlier number, without getting in
 * the way of typing. A press on the button checks the number, then the user's location, and only
 * then asks the service; an accepted reply opens the code screen, and a refused or lost one ends
 * in an error text. The state's isLoading flag keeps a second request from starting meanwhile.
 */
import { TaxonomyEvents } from '../analytics/TaxonomyEvents';
import { ApiWrapper } from '../api/ApiWrapper';
import {
  INPUTS,
  LocationSwitchType,
  LoginMedium,
  LoginSubStatus,
  OTPScreenViewType,
} from '../constants/enums';
import { LoginConstants } from '../constants/LoginConstants';
import { deviceFacts } from '../device/deviceFacts';
import { checkLocation } from '../flow/checkLocation';
import { Flow, type FlowContext, type RouteParams } from '../flow/Flow';
import { receiveReply } from '../flow/loginExchange';
import { onPreLoginEvent } from '../native/phone';
import { keyValueStore } from '../storage/keyValueStore';
import { Filters } from '../utils/Filters';
import { asRecord, asText, type JsonRecord, parseRecord } from '../utils/json';
import { LoginReg, referralCode } from '../utils/LoginReg';
import { isInviteCode, validateInviteCode } from './inviteCode';
import { mobileNumberError } from './mobileNumberError';

const { LoginReg: Events } = TaxonomyEvents;
const { Screen, Keys, AsyncKeys } = LoginConstants;

/**
 * In errorField, null means no error is tied to a field, and -1 means that the service refused
 * with a message about none of the known fields.
 */
const initialState = {
  mobileNo: '',
  email: '',
  errorText: '',
  errorField: null as INPUTS | -1 | null,
  isLoading: false,
  isMobileFocused: false,
  inviteCode: '',
  inviteCodeValidated: false,
};

/** Asks for a mobile number and has a code sent to it; the service decides between login and registration. */
export class RegistrationBaseController extends Flow<typeof initialState> {
  private stopListening: (() => void) | undefined;

  constructor(
    context: FlowContext,
    private readonly params: RouteParams,
    private readonly focusField: () => void,
  ) {
    super(context, initialState);
  }

  /**
   * The invite code and the stored number are fetched side by side and not awaited, so the form
   * can be used at once and both must cope with input made meanwhile.
   */
  override mount() {
    super.mount();
    this.stopListening = onPreLoginEvent((text) => this.eventHandler(text));
    this.host.getNAEData();
    this.host.showResetPassword();
    this.track(Events.LOAD_REGISTER_SCREEN, { device_id: deviceFacts().deviceId });
    const code = referralCode(this.host.naeData);
    if (code) void this.takeInviteCode(code);
    void this.fillMobileNumber();
  }

  override unmount() {
    super.unmount();
    this.stopListening?.();
  }

  /** The account that the user picked from the phone's own list. */
  private eventHandler(eventText: string) {
    const { key, payload } = parseRecord(eventText);
    const picked = asText(payload);
    if (key === Keys.PICKER.GOOGLE_EMAIL_SELECTOR) this.setState({ email: picked });
    // The phone names its numbers with the country code, which already stands before the field.
    if (key === Keys.PICKER.GOOGLE_PHONE_SELECTOR) {
      // When the filter finds no usable number, the picked text is shown unfiltered, so the user
      // can mend it.
      this.setState({ mobileNo: Filters.filterMobileNumber(picked) || picked });
    }
  }

  /** Shows the number that the user came back to change, else the one of the last login. */
  private async fillMobileNumber() {
    const isBack = this.params.parentScreen === Screen.TWOFA_SCREEN;
    // A number brought back from the code screen wins even when it is empty or invalid; the store
    // is not asked in that case.
    const known = isBack
      ? asText(this.params.mobileNumber)
      : await this.whileShown(keyValueStore.getItem(AsyncKeys.USER_NAME));
    // Looked up after the wait, because the user may have typed, picked a number or entered the
    // field while the store was being read.
    const isUntouched = this.state.mobileNo === '' && !this.state.isMobileFocused;
    if (known && isUntouched && LoginReg.isValidMobileNumber(known)) this.setState({ mobileNo: known });
  }

  setMobileNo(text: string) {
    this.setState({ mobileNo: Filters.typedMobileNumber(text) });
  }

  mobileFocused() {
    this.host.showGoogleSelector(Keys.PICKER.GOOGLE_PHONE_SELECTOR);
    this.setState({ isMobileFocused: true });
    this.track(Events.MOBILE_CLICKED, {
      device_id: deviceFacts().deviceId,
      source_screen: 'REGISTER_SCREEN',
    });
  }

  openEmailLogin() {
    this.track(Events.EXISTING_USER_LOGIN, {
      device_id: deviceFacts().deviceId,
      source_screen: 'REGISTER_SCREEN',
    });
    this.context.navigate(Screen.LOGIN_WITH_EMAIL, { initPoint: Screen.LOGIN_WITH_PHONE_SCREEN });
  }

  continueWithMobile() {
    // registerUserV3 sets isLoading before its first wait, so a quick second press already stops
    // here.
    if (this.state.isLoading) return;
    this.track(Events.LOGIN_REGISTER_USING_MOBILE_CLICKED, { device_id: deviceFacts().deviceId });
    // The number is passed by value, which ties the rest of the request to what was checked here.
    if (this.isFormValidV2()) void this.registerUserV3(this.state.mobileNo);
  }

  /**
   * Returns true after clearing the old error, or false after showing the new one. A malformed
   * number is reported as two INVALID_MOBILE events, one with the device and one with the reason,
   * while an empty one gives a single EMPTY_MOBILE with both.
   */
  private isFormValidV2() {
    const { mobileNo, inviteCode: bafInviteCode } = this.state;
    const error_message = mobileNumberError(mobileNo);
    if (!error_message) {
      this.setState({ errorText: '', errorField: null });
      return true;
    }
    const hardware_id = deviceFacts().deviceId;
    const refusal = { bafInviteCode, error_message, error_code: null };
    if (mobileNo) {
      this.track(Events.INVALID_MOBILE, { hardware_id });
      this.track(Events.INVALID_MOBILE, refusal);
    } else this.track(Events.EMPTY_MOBILE, { hardware_id, ...refusal });
    this.focusField();
    this.setState({ errorText: error_message, errorField: INPUTS.mobileNo });
    this.track(Events.REGISTRATION_FAILED, refusal);
    return false;
  }

  /** The number may be changed meanwhile; the code belongs to the one that was sent. */
  private async registerUserV3(mobile: string) {
    this.setState({ isLoading: true });
    // The location comes first because its state is part of the request body; a refused location
    // ends the attempt before anything is sent.
    const location = await this.whileShown(checkLocation(this.host, LocationSwitchType.REGISTER));
    if (!location.valid) return this.setState({ errorText: location.message, isLoading: false });
    const received = await this.whileShown(
      receiveReply(ApiWrapper.Api.send('regLoginV3', this.requestBody(mobile, location.geoLocState)), {
        host: this.host,
        // Only these three values mean success. A text such as 'true' is sorted as refused, even
        // though the request itself went through.
        accepts: ({ success }) => success === 1 || success === '1' || success === true,
      }),
    );
    if (received.kind === 'accepted') return this.handleV3Success(mobile, asRecord(received.reply.data.data));
    if (received.kind === 'refused') return this.parseErrorCodeV2(received.reply.data);
    // By now receiveReply has told the host to show its downtime page, so no error text is added.
    if (received.kind === 'downtime') return;
    // A lost request may still carry a reply, for example one with an error status. Its message is
    // used when there is one, else the general text.
    const { reply } = received.failure;
    return reply?.data.ErrorMessage ? this.parseErrorCodeV2(reply.data) : this.errorOccurred();
  }

  private requestBody(mobile: string, geoLocState: string): JsonRecord {
    const { email, inviteCode, inviteCodeValidated } = this.state;
    // The code goes along only once the service has accepted it, and in upper case, as it was
    // checked. A request sent before that check ends has no refCode.
    const refCode = inviteCodeValidated ? { refCode: inviteCode.toUpperCase() } : {};
    return { email, mobile, geoLocState, state: geoLocState, nae: this.host.naeData, ...refCode };
  }

  private handleV3Success(mobile: string, response: JsonRecord) {
    // Strictly true: a 1 or 'true' here would be treated as a registration.
    const isLogin = response.isLogin === true;
    if (isLogin) this.track(Events.DIRECTED_TO_LOGIN, { device_id: deviceFacts().deviceId });
    this.context.navigate(Screen.TWOFA_SCREEN, {
      response,
      mobile,
      loginMedium: LoginMedium.NormalV3,
      viewType: OTPScreenViewType.verifyMobileNumberTP1,
      sourceScreen: Screen.LOGIN_WITH_PHONE_SCREEN,
      refCode: this.state.inviteCode,
      loginSubStatus: isLogin ? LoginSubStatus.MANDATORY_MOBILE_VERIFICATION : null,
      otpTransactionId: response.otpTransactionId,
    });
  }

  private parseErrorCodeV2({ ErrorCode, ErrorMessage }: JsonRecord) {
    const { inviteCode: bafInviteCode } = this.state;
    const message = asText(ErrorMessage);
    this.track(Events.REGISTRATION_FAILED, {
      bafInviteCode,
      error_message: ErrorMessage,
      error_code: ErrorCode,
    });
    if (!message) return this.errorOccurred();
    const isAboutMobile = /mobile|Mobile/.test(message);
    // 'Email' is tested first, so a message that names both Email and mobile points to the email
    // field. 'Bad mobile' gives INPUTS.mobileNo, and 'Too many tries' gives -1.
    const errorField = message.includes('Email') ? INPUTS.email : isAboutMobile ? INPUTS.mobileNo : -1;
    // The focus moves only for the mobile number, the one field that focusField can reach.
    if (errorField === INPUTS.mobileNo) this.focusField();
    this.setState({ errorText: message, errorField, isLoading: false });
  }

  private errorOccurred() {
    this.setState({ errorText: 'Something went wrong', isLoading: false });
  }

  private async takeInviteCode(code: string) {
    if (!isInviteCode(code)) return;
    // Kept before the check, since the code screen receives the code whatever the check says.
    this.setState({ inviteCode: code });
    // Codes of one to seven characters pass isInviteCode but are never sent for checking, so they
    // stay unvalidated and out of the request body.
    if (code.length !== 8 || !this.host.isLoaded) return;
    const refusal = await this.whileShown(validateInviteCode(code));
    const source_screen = 'REGISTER_SCREEN';
    if (refusal) this.track(TaxonomyEvents.BAF.INVITE_CODE_ERROR_SHOWN, { source_screen, ...refusal });
    else this.track(TaxonomyEvents.BAF.INVITE_CODE_VERIFIED, { source_screen });
    // A null refusal means accepted.
    this.setState({ inviteCodeValidated: !refusal });
  }
}
