import { LoginMedium, OTPScreenViewType } from '../constants/enums';
import type { RouteParams } from '../flow/Flow';
import { asRecord, asText } from '../utils/json';
import { subStatusRule } from './subStatuses';

const asNumber = (value: unknown) => (Number.isFinite(Number(value)) ? Number(value) : 0);

/** A mobile registration names no reason, and then the first reply's own doesn't count. */
const subStatusOf = ({ loginSubStatus }: RouteParams, reasonCode: unknown) =>
  asNumber(loginSubStatus === undefined ? reasonCode : loginSubStatus);

/** Where the step stands when its screen opens: the opener's parameters and the first step's reply. */
export function secondStepState(params: RouteParams) {
  const response = asRecord(params.response);
  const loginSubStatus = subStatusOf(params, response.reasonCode);
  const viewType = asNumber(params.viewType) as OTPScreenViewType;
  return {
    currentViewType: subStatusRule(loginSubStatus).opensPassword ? OTPScreenViewType.Password : viewType,
    loginSubStatus,
    otp: '',
    /** As typed, here or in the first step. */
    password: asText(params.password),
    /** What the service gave for the next logins, when the step was accepted. */
    credential: '',
    mobileNumber: asText(params.mobile),
    newMobileNumber: '',
    userName: asText(params.userName),
    userInput: asNumber(response.userInput),
    transactionId: asText(response.otpTransactionId),
    challenge: asText(response.challenge) || asText(params.challenge),
    reasonCode: response.reasonCode,
    uniqueIdentifier: response.uniqueIdentifier ?? asRecord(response.data).uniqueIdentifier,
    isLogin: response.isLogin === true,
    isChecked: params.isChecked as boolean | undefined,
    sourceScreen: asText(params.sourceScreen),
    loginMedium: (params.loginMedium ?? LoginMedium.NormalV3) as LoginMedium,
    displayName: asText(params.displayName),
    SSID: asText(params.SSID),
    isRegister: params.isRegister === true,
    inviteCode: asText(params.refCode),
    email: params.email,
    social: params.social,
    sociaLlinkViewType: params.sociaLlinkViewType,
    hideEmailField: params.hideEmailField,
    errorText: '',
    requestInProgress: false,
    timeLeft: 0,
    isRegisterRequest: false,
    showWebView: false,
    uri: '',
  };
}

export type SecondStepState = ReturnType<typeof secondStepState>;
